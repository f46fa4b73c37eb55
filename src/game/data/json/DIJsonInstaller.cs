using Autofac;
using Orvanta.Frameworks.Clans;

namespace Orvanta.Core;

/// <summary>Binds JSON together with what it needs to read the members of clans.</summary>
public sealed class DIJsonInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindNew<ClanMember>().As<IClanMember>();
        builder.BindSingle<ClanMemberJsonCreationConverter>();
        builder.BindSingle<IJsonSystem, JsonSystem>();
    }
}
