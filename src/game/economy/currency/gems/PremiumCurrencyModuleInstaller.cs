using Autofac;
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Currency;

/// <summary>Binds what pays with gems; who hears of it is the shop's affair.</summary>
public sealed class PremiumCurrencyModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IPremiumCurrencyStatistic, PremiumCurrencyStatistic>();
        builder.BindSingle<IPremiumCurrencyController, GemsController>();
    }
}
