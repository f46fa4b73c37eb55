/*
 * Wires up one ready-made currency whose movements go to the message bus and the statistics, and
 * whose record is kept in the preferences. Consumers ask for ICurrencyController.
 */
using Autofac;
using Orvanta.Core;

namespace Orvanta.Currency;

/// <summary>A currency for a game that decides nothing about it.</summary>
public sealed class CurrencyCoreInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<ICurrencyEventListener, CurrencyEventToMessageBus>();
        builder.BindSingle<ICurrencyStatistic, CurrencyStatistic>();
        builder.BindSingle<ICurrencyModelConversor<CurrencyModel, CurrencySaveModel>, CurrencyModelConversor>();
        builder.BindSingle<ICurrencyPersistenceService<CurrencySaveModel>, CurrencyPersistenServiceToPreferences>();
        builder.BindNew<CurrencyController<CurrencySaveModel>>();
        builder.BindSingle<CurrencyCoreAdapter>();
        // A single instance, so that all who resolve the interface share one balance.
        builder.Register(services => services.Resolve<CurrencyCoreAdapter>().CreateCurrencyController()).SingleInstance();
    }
}
