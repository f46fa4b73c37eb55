using Autofac;
using orvanta.gachaparser;

namespace Orvanta.Core.Gachas;

/// <summary>Binds spins, and the reader of gacha spreadsheets for tools.</summary>
public sealed class DIGachaInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<GachaSpinSystem>();
        builder.BindSingle<ListFeed>();
        builder.BindSingle<GachaParser>();
    }
}
