/*
 * Sets up the zone services on top of EconomyFixture and itself plays the scene and the
 * pathfinding. The constructor registers test buildings, menus and logging substitutes, hands the
 * injector to the lasting scene, and then empties the log. A test writes designs into GameData, or
 * lets Build make a default one, moves time with Zones.Tick or Step, and reads the outcome from
 * the zones or from Heard. Build empties Heard too, so calls that matter must be checked before
 * the next building is made.
 */
using Autofac;
using NSubstitute;
using Orvanta.Core;
using Orvanta.Core.Audio;
using Orvanta.Core.Game.Utils;
using Orvanta.Game.Tests.Economy;
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Cities;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Dialogs;
using Orvanta.Kinetra.Modules.EconomyBalance;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.Managers;
using Orvanta.Kinetra.Modules.Tutorials;
using Orvanta.Kinetra.Modules.Upgrades;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;
using Orvanta.Saves;
using Orvanta.Zones;

namespace Orvanta.Game.Tests.Zones;

/// <summary>The zone services without a city: the test writes the designs, and menus are substitutes that log their calls.</summary>
sealed class ZonesFixture : IDisposable, IZonesInSceneService, IKinetraPathfindingSystem
{
    /// <summary>
    /// Owns the container and the studio behind it; disposing it is all that the fixture's own
    /// Dispose has to do.
    /// </summary>
    readonly EconomyFixture economy;

    /// <param name="staff">Those who work there; by default people who only rest and work.</param>
    public ZonesFixture(Module? staff = null)
    {
        // The callback uses Heard, Tutorials and FilmsInProduction while the container is being
        // built. That works because property initializers run before the body of the constructor.
        economy = new EconomyFixture(builder =>
        {
            builder.RegisterModule(new TestBuildings(staff));
            builder.BindSingle<IBuildMenuController, TestMenu>();
            builder.BindSingle<IZoneMenuController, TestMenu>();
            builder.BindSingle<IImprovementTierMenuController, TestMenu>();
            builder.BindSingle<TestLoadingPopup>();
            // The container resolves this very object as scene and pathfinder. Without
            // ExternallyOwned it would dispose the fixture as well, whose Dispose leads back to
            // the container.
            builder.RegisterInstance(this).AsImplementedInterfaces().ExternallyOwned();
            builder.RegisterInstance(Tutorials);
            builder.RegisterInstance(Substitute.For<ITutorialsService>());
            builder.RegisterInstance(StudioFilms.SystemWith(FilmsInProduction));
            Listen<IBuildersHeaderWidget>();
            Listen<IInvestigationsMenuController>();
            Listen<IInvestigationSystem>();
            Listen<IKinetraMainMenu>();
            Listen<IKinetraSaveService>();
            Listen<IDialogEventService>();
            Listen<IReleasePopupController>();
            Listen<IFinishFilmPopupController>();
            Listen<ISoundService>();
            Listen<IEconomyBalanceService>();
            Listen<IInProcessWidgetsPool>();
            Listen<IFilmResourcesSystem>();
            Listen<IResourceTokenWidgetsService>();
            Listen<IContactListService>();
            Listen<IKinetraManagerMultipliersService>();
            Listen<IAssetProvider>();
            Listen<IColorLibrary>();
            Listen<IZoneEmployeesEventsListener>();

            // The substitutes share one list, so calls to different services stand in the order
            // they were made, as texts such as "EconomyBalanceService.AddExternalIncome PHOTO 5".
            void Listen<T>() where T : class => builder.RegisterInstance(CallLog.Substitute<T>(Heard));
        });
        // Needs the finished container, so it can't move into the callback above.
        Get<Scenes>().Lasting.Injector = Get<IInjector>();
        GameData = Get<KinetraGameStaticModel>();
        // Drops what the services called while they were set up; a test starts with an empty log.
        Heard.Clear();
    }

    /// <summary>
    /// The substitutes hold on to this list, so it is cleared and never replaced.
    /// </summary>
    public List<string> Heard { get; } = [];

    public KinetraGameStaticModel GameData { get; }

    public IZonesSystem Zones => Get<IZonesSystem>();

    public TestBuilders Builders => Get<TestBuilders>();

    public ICurrencyService Money => economy.Money;

    /// <summary>
    /// Returned as it stands by FindZoneViewsInScene, so a test adds the views that the scene is to
    /// contain.
    /// </summary>
    public List<IZoneView> Views { get; } = [];

    /// <summary>
    /// Part of the pathfinding that the fixture plays: the zone services can switch it, Rebuild
    /// obeys it, and tests check that it ends up true.
    /// </summary>
    public bool MustScanOnZoneBuilt { get; set; } = true;

    public ITutorialHelper Tutorials { get; } = Substitute.For<ITutorialHelper>();

    public Dictionary<int, FilmController> FilmsInProduction { get; } = [];

    public FakeWeb Web => economy.Studio.Web;

    public T Get<T>() where T : notnull => economy.Studio.Get<T>();

    public void Dispose() => economy.Dispose();

    /// <summary>A building with three levels of ten seconds each, for 100, 200 and 300.</summary>
    public KinetraZoneStaticModel Design(string id, eKinetraZoneType type = eKinetraZoneType.HEADQUARTERS) =>
        GameData.zones[id] = new KinetraZoneStaticModel
        {
            id = id, zoneType = type.ToString(), maxLevel = 3, buildDuration = [10], moneyCost = [100, 200, 300],
        };

    /// <summary>Puts a building into the city, made from the design of the same name.</summary>
    public KinetraZoneController Build(string id, int level = 0, KinetraZoneController? parent = null, TestZoneView? view = null)
    {
        // A design that the test wrote earlier is kept, so special values must be set before the
        // first Build of that id.
        if (!GameData.zones.ContainsKey(id))
            Design(id);
        // The number is fixed, so building the same design twice asks for the same zone id again.
        var zone = (KinetraZoneController)Zones.Create(id + "_1", id)!;
        // The level goes straight into the model, without cost, builder or waiting. Level and
        // parent are set before the view is bound, so that the view meets the zone in its final
        // state.
        zone.model.level = level;
        parent?.Hierarchy.Add(zone);
        zone.BindView(view ?? new TestZoneView());
        // Leaves out the calls of the setup, so that tests count just what happens after the
        // building stands.
        Heard.Clear();
        return zone;
    }

    /// <summary>An improvement tier of one upgrade, which sells two levels for 10 each.</summary>
    public void AddTier(string id, string upgradeId, params float[] bonusValue)
    {
        // Written under its id, so a second call with the same id replaces the tier. The upgrade
        // may reach level 2 in a design's first tier and 4 in its second; bonusValue comes from
        // the caller, its first entry belonging to level 0.
        GameData.improvementTiers[id] = new UpgradeTierStaticModel { id = id, upgrades = [upgradeId] };
        GameData.upgrades[upgradeId] = new UpgradeStaticModel
        {
            id = upgradeId, maxLevel = 4, maxLevelPerTier = [2, 4], levelUpCost = [10], bonusValue = bonusValue,
            systemTypeRaw = "CURRENCY", subsystemTypeRaw = "LONG_TERM", resourceTypeRaw = "MONEY", scopeTypeRaw = "LOCAL",
        };
    }

    public void Earn(double money) => Money.AddMoney(money, "", eCurrencyConcept.HACK);

    /// <summary>Lets frames pass, in which the server answers and menus move.</summary>
    public void Step(float seconds = 0.1f) => economy.Studio.Play(() => Zones.Tick(seconds));

    IReadOnlyList<IZoneView> IZonesInSceneService.FindZoneViewsInScene() => Views;

    void Orvanta.Cities.ICityPathfindingSystem.Rebuild()
    {
        // No ways are computed here. The log entry marks a scan that would have run, so a call
        // made while the flag is false leaves no trace.
        if (MustScanOnZoneBuilt)
            Heard.Add("ways found");
    }
}
