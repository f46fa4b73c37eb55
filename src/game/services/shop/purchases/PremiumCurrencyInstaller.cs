using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Currency;

/// <summary>Binds what the studio makes of gems: what they can hurry, and who hears of payments.</summary>
public sealed class PremiumCurrencyInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<PremiumCurrencyEventsListener>();
        builder.BindSingle<IPremiumCurrencyStatistic, PremiumCurrencyStatistic>();
        builder.BindSingle<TimeToPremiumCurrencyService>();
    }
}
