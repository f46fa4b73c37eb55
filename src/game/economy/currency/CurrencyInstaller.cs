/*
 * Registers what the studio's money and idea points need: one listener, one statistics sink, and
 * for each currency its own converter, persistence service and controller type. CurrencyService
 * draws on these registrations.
 */
using Autofac;
using Orvanta.Core;
using Orvanta.Currency;
using Orvanta.Saves;

namespace Orvanta.Kinetra.Modules.Currency;

/// <summary>Binds the studio's purse.</summary>
public sealed class CurrencyInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterModule<PremiumCurrencyModuleInstaller>();
        builder.BindSingle<TransactionLedger>();
        builder.BindSingle<ICurrencyStatistic, CurrencyStatistic>();
        builder.BindSingle<ICurrencyEventListener, CurrencyEventsListener>();
        builder.BindSingle<MoneyPersistenceService>();
        builder.BindSingle<IdeaPointsPersistenceService>();
        builder.BindSingle<CurrencyModelConversor>();
        builder.BindSingle<IdeaPointsModelConversor>();
        // Autofac serves these as the Func factories that CurrencyService takes, and the string
        // passed in becomes the controller's currencyType.
        builder.BindNew<CurrencyController<CurrencySaveModel>>();
        builder.BindNew<CurrencyController<IdeaPointsSaveModel>>();
        builder.BindSingle<CurrencyService>();
        builder.BindSingle<ICurrencyLimitService, CurrencyLimitService>();
    }
}
