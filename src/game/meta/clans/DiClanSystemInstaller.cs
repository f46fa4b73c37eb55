using Autofac;
using Orvanta.Core;

namespace Orvanta.Frameworks.Clans;

/// <summary>Binds clans. Their members come with <see cref="DIJsonInstaller"/>, because no reply can be read without them.</summary>
public sealed class DiClanSystemInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindNew<Clan>().As<IClan>();
        builder.BindSingle<ClanWarehouse>();
        builder.BindSingle<ClanSystem>();
    }
}
