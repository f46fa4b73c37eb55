/*
 * Builds a studio with currency, statistics and gem prices, and gives it substitutes for
 * investigations and saves. The fixture registers itself under its listener, widget and statistics
 * interfaces, so what the services announce ends up as text in Heard, in the order of arrival.
 * Tests reach the services through Studio, Money and Statistics, and set gems and city through the
 * properties here. The constructor has to register first, then prepare the persistent model, and
 * then initialize the money.
 */
using Autofac;
using NSubstitute;
using Orvanta.Cities;
using Orvanta.Core;
using Orvanta.Currency;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.UI;
using Orvanta.Saves;

namespace Orvanta.Game.Tests.Economy;

/// <summary>The economy services without an interface; research costs 100.</summary>
sealed class EconomyFixture : IDisposable,
    ICurrencyEventListener, IKinetraHeaderWidget, ICreateAFilmMenu, IPremiumCurrencyEventsListener,
    IStatisticsPersistentDataService
{
    /// <summary>
    /// Shared with the container, so a city set during a test is seen by services that have already
    /// been created.
    /// </summary>
    readonly OpenCity city = new();

    /// <summary>
    /// The optional services are registered last and so override those of the fixture when they
    /// offer the same type.
    /// </summary>
    public EconomyFixture(Action<ContainerBuilder>? services = null)
    {
        var laboratory = Substitute.For<IInvestigationsService>();
        laboratory.GetAllInvestigationsIdeaPointsPrice().Returns(100);
        Studio = new TestStudio(services: builder =>
        {
            builder.RegisterModule<StatisticsGameInstaller>();
            builder.RegisterModule<CurrencyInstaller>();
            builder.BindSingle<TimeToPremiumCurrencyService>();
            builder.RegisterInstance<ICitySystem>(city);
            builder.RegisterInstance(laboratory);
            builder.RegisterInstance(Substitute.For<IKinetraSaveService>());
            // Disposing the studio must not lead back into Dispose of this fixture, which is what
            // disposes the studio.
            builder.RegisterInstance(this).AsImplementedInterfaces().ExternallyOwned();
            services?.Invoke(builder);
        });
        // Stands before Initialize, so that an empty model is there for whoever asks the save
        // service during it.
        Studio.Get<IKinetraSaveService>().GetPersistentModel<GamePersistentModel>().Returns(new GamePersistentModel());
        Money.Initialize();
        Gems = 10;
    }

    public TestStudio Studio { get; }

    public ICurrencyService Money => Studio.Get<ICurrencyService>();

    public IStatisticsSystem Statistics => Studio.Get<IStatisticsSystem>();

    /// <summary>
    /// Replaces the user's whole resources, so others than gems are gone afterwards.
    /// </summary>
    public int Gems { set => Studio.User.resources = new() { ["gems"] = new(value) }; }

    /// <summary>The recorded movements, gem payments and interface updates.</summary>
    public List<string> Heard { get; } = [];

    public CityController? CurrentLoadedCity { set => city.CurrentLoadedCity = value; }

    /// <summary>
    /// Keeps the statistics saved last in memory and hands the same object out at the next load.
    /// </summary>
    public StatisticsSaveModel SavedStatistics { get; private set; } = new();

    public bool IsVisible => false;

    public void Dispose() => Studio.Dispose();

    /// <summary>
    /// The three formats are for gains, losses and zero: 12.5 gives +12.5, -20 gives -20 and 0
    /// gives +0, with at most two decimals. An empty tag would leave a blank at the end, which
    /// TrimEnd removes.
    /// </summary>
    void ICurrencyEventListener.OnAmountAdded(double delta, double total, string currencyType, string tag) =>
        Heard.Add($"{currencyType} {delta:+0.##;-0.##;+0} = {total:0.##} {tag}".TrimEnd());

    /// <summary>
    /// The delta of a spending comes without a sign: 2.5 spent of 12.5 reads as spent 2.5 = 10.
    /// </summary>
    void ICurrencyEventListener.OnAmountSpent(double delta, double total, string currencyType, string tag) =>
        Heard.Add($"{currencyType} spent {delta:0.##} = {total:0.##} {tag}".TrimEnd());

    void IPremiumCurrencyEventsListener.OnGemsSpent(int delta, int total, string currencyType) =>
        Heard.Add($"{currencyType} spent {delta} = {total}");

    void IPremiumCurrencyEventsListener.OnGemsSpentError(int total, string currencyType) =>
        Heard.Add($"{currencyType} refused = {total}");

    void IPremiumCurrencyEventsListener.OnGemsOutcomeUnknown() => Heard.Add("outcome unknown");

    bool IKinetraHeaderWidget.IsInSight => true;

    void IKinetraHeaderWidget.Refresh() { }

    void IKinetraHeaderWidget.RefreshEconomyBalance() => Heard.Add("balance shown");

    void IKinetraHeaderWidget.RefreshGems() => Heard.Add("gems shown");

    void ICreateAFilmMenu.Refresh() { }

    StatisticsSaveModel IStatisticsPersistentDataService.LoadStatisticsPersistenceData() => SavedStatistics;

    void IStatisticsPersistentDataService.SaveStatisticsPersistentData(StatisticsSaveModel saveModel) => SavedStatistics = saveModel;
}
