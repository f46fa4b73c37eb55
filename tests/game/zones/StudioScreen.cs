/*
 * Puts the studio's buildings and menus on a test screen, with a set of outside services replaced
 * by substitutes that note their calls in Heard. The constructor builds the container through
 * ShellFixture, then loads the designs, fills the purse and draws the header. After that a test
 * makes a building with Build, shows it with Open, acts through Click and Wait, and reads the
 * outcome from TextsOf or HasHeard. Building time passes in Wait, which ticks the zones before it
 * lets the shell catch up.
 */
using Autofac;
using NSubstitute;
using Orvanta.Cities;
using Orvanta.Core;
using Orvanta.Game.Tests.Economy;
using Orvanta.Game.Tests.UI.Shell;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Away;
using Orvanta.Kinetra.Modules.Cities;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.FilmEarnings;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Genres;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.Managers;
using Orvanta.Kinetra.Modules.ResourcesEffects;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.Videos;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;
using Orvanta.Saves;
using Orvanta.Zones;

namespace Orvanta.Game.Tests.Zones;

/// <summary>The studio's real buildings and menus, with builders and a purse, on a screen that is clicked by name.</summary>
sealed class StudioScreen : IDisposable
{
    /// <summary>What buildings and their menus call, and these tests only listen to.</summary>
    static readonly Type[] Surroundings =
    [
        typeof(IAwayService), typeof(IAwayTimeService), typeof(IKinetraPathfindingSystem), typeof(IContactListService),
        typeof(IFilmEarningsSystem), typeof(IFilmResourcesSystem), typeof(IInvestigationSystem), typeof(IKinetraManagerService),
        typeof(IKinetraManagerMultipliersService), typeof(IResourcesEffectsService), typeof(IVideoService),
        typeof(IZoneEmployeesEventsListener), typeof(ICreateAFilmMenu), typeof(IFinishFilmPopupController),
        typeof(IReleasePopupController), typeof(IKinetraSaveService), typeof(ISaveService), typeof(IGenresSystem), typeof(IThematicSystem),
        typeof(IFilmLengthStaticModelsService),
    ];

    readonly ShellFixture shell;

    public StudioScreen()
    {
        // One interface object is shared by the shell and both menu installers, so the menus land
        // on the screen that the shell clicks on.
        var screen = new KinetraInterface();
        shell = new ShellFixture(screen, builder =>
        {
            // Autofac resolves the last registration of a type, so whatever is registered further
            // down takes precedence over these: TestBuildings brings an IThematicSystem of its
            // own. ExternallyOwned keeps the container from disposing the substitutes.
            foreach (var service in Surroundings)
                builder.RegisterInstance(CallLog.Substitute(service, Heard)).As(service).ExternallyOwned();
            builder.RegisterModule<StatisticsGameInstaller>();
            builder.RegisterModule<CurrencyInstaller>();
            builder.RegisterModule<PremiumCurrencyInstaller>();
            builder.RegisterModule(new TestBuildings());
            builder.RegisterModule(new ZoneMenusInstaller(screen));
            builder.RegisterModule(new ResearchMenusInstaller(screen));
            builder.RegisterInstance(new ModelCatalogue());
            builder.BindSingle<UIFilmsAdapter>();
            builder.BindSingle<UIInvestigationsAdapter>();
            builder.BindSingle<UIMarketingAdapter>();
            builder.BindSingle<UIStatsAdapter>();
            builder.BindSingle<UIThematicsAdapter>();
            builder.BindSingle<WelcomeRewardService>();
            builder.RegisterInstance<ICitySystem>(new OpenCity());
        });
        // Returns gets one ready instance, so repeated reads of the save share the same model, and
        // changes made to it stay visible.
        Get<IKinetraSaveService>().GetPersistentModel<GamePersistentModel>().Returns(new GamePersistentModel());
        GameData.LoadBuildings();
        Money.Initialize();
        Money.AddMoney(100_000, "", eCurrencyConcept.HACK);
        // Gems are put on the user model directly, while money goes through the currency service,
        // which is initialised first.
        Get<UserModel>().resources = new() { ["gems"] = new(500) };
        // Comes last, so that the header is drawn from the purse as it was just filled.
        UI.Header.Refresh();
    }

    /// <summary>
    /// Filled by the substitutes. The initializer runs before the constructor's body, so the list
    /// exists when they are created.
    /// </summary>
    public List<string> Heard { get; } = [];

    public GameFixture Game => shell.Game;

    public KinetraUISystem UI => shell.UI;

    public FakeWeb Web => shell.Web;

    public KinetraGameStaticModel GameData => Get<KinetraGameStaticModel>();

    public ICurrencyService Money => Get<ICurrencyService>();

    /// <summary>
    /// These come with the default staff of TestBuildings; a test can add crews here to have more
    /// builders.
    /// </summary>
    public TestBuilders Builders => Get<TestBuilders>();

    public T Get<T>() where T : notnull => shell.Get<T>();

    /// <summary>
    /// Compares beginnings, so a test may leave out the end of an entry.
    /// </summary>
    public bool HasHeard(string call) => Heard.Exists(heard => heard.StartsWith(call, StringComparison.Ordinal));

    /// <summary>All that is written on an object.</summary>
    public string[] TextsOf(string name) => [.. Game.Find(name).GetAllInChildren<Label>().Select(label => label.Text)];

    public void Dispose() => shell.Dispose();

    /// <summary>Makes a building with all its workplaces.</summary>
    /// <param name="staffed">How many of them somebody works at.</param>
    public KinetraZoneController Build(string id, int level, int staffed = 0)
    {
        var building = Create(id, level);
        // Workplaces are taken in the order of the design data. The first ones get level 1 until
        // staffed is used up, the rest level 0: with three workplaces and staffed 2 the levels are
        // 1, 1, 0.
        foreach (var workplace in GameData.zones.Keys.Where(other => other.StartsWith(id + "_BOOTH", StringComparison.Ordinal)))
            building.Hierarchy.Add(Create(workplace, staffed-- > 0 ? 1 : 0));
        return building;
    }

    public void Open(KinetraZoneController zone)
    {
        Get<ZoneMenusService>().Open(zone);
        shell.Wait();
    }

    public void Click(string name) => shell.Click(name);

    public void Wait(float seconds = 0)
    {
        // With the default of 0 no building time passes, and the call just lets the shell catch
        // up.
        Get<IZonesSystem>().Tick(seconds);
        shell.Wait();
    }

    /// <summary>Buildings are painted beside the game's own work.</summary>
    public void WaitForPictures()
    {
        // The list is taken once, so a menu must be open by now, and pictures added later are not
        // waited for.
        var frames = UI.CurrentMenu!.Object.GetAllInChildren<PictureImage>();
        SpinWait.SpinUntil(
            () =>
            {
                // The game has to be stepped while waiting, or finished pictures would not reach
                // their frames. After 30 seconds the wait ends even if some are still missing.
                Game.Step();
                return frames.TrueForAll(frame => frame.Sprite is not null);
            },
            TimeSpan.FromSeconds(30));
    }

    /// <summary>
    /// The same id is passed twice, so a design's id also finds its zone. The level is set on the
    /// model afterwards, past costs and building time.
    /// </summary>
    KinetraZoneController Create(string id, int level)
    {
        var zone = (KinetraZoneController)Get<IZonesSystem>().Create(id, id)!;
        zone.model.level = level;
        return zone;
    }
}
