/*
 * Registers what the game needs in the scene's container: GameSystem, SavedFeatures, the camera,
 * the walk system and the pools of people directly, the rest through the installers in Features.
 * GameScene creates this module with its required properties set, and Autofac calls Load while it
 * builds the container. Load reads Features once, which creates the installers, and passes them on
 * in list order. The constructor of GameSystem asks for feature services, so a missing
 * registration shows up as an exception when GameSystem is resolved.
 */
using Autofac;
using Autofac.Core;
using Orvanta.Cameras;
using Orvanta.Core;
using Orvanta.Core.Notifications;
using Orvanta.Kinetra.Modules.Actors;
using Orvanta.Kinetra.Modules.Away;
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.Builders;
using Orvanta.Kinetra.Modules.Campaigns;
using Orvanta.Kinetra.Modules.Cities;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Dialogs;
using Orvanta.Kinetra.Modules.Drafts;
using Orvanta.Kinetra.Modules.EconomyBalance;
using Orvanta.Kinetra.Modules.Employees;
using Orvanta.Kinetra.Modules.FilmAnalysis;
using Orvanta.Kinetra.Modules.FilmEarnings;
using Orvanta.Kinetra.Modules.FilmRelease;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.GachaOpening;
using Orvanta.Kinetra.Modules.Genres;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.Managers;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Perks;
using Orvanta.Kinetra.Modules.Pointers;
using Orvanta.Kinetra.Modules.Quests;
using Orvanta.Kinetra.Modules.Relations;
using Orvanta.Kinetra.Modules.Reputation;
using Orvanta.Kinetra.Modules.Review;
using Orvanta.Kinetra.Modules.Shop;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Support;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.TimedJobs;
using Orvanta.Kinetra.Modules.Trends;
using Orvanta.Kinetra.Modules.Tutorials;
using Orvanta.Kinetra.Modules.Upgrades;
using Orvanta.Kinetra.Modules.VideoBoosters;
using Orvanta.Kinetra.Modules.VideoProfits;
using Orvanta.Kinetra.Modules.Videos;
using Orvanta.Kinetra.Modules.Wages;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.Modules.ZoneUsage;
using Orvanta.People;
using Orvanta.Saves;
using Orvanta.TimedJobs;
using Orvanta.Times;
using Orvanta.UnitWalk;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Game;

/// <summary>
/// Runs the installers of all features. No feature overrides another's bindings, so their order decides only which of several
/// <see cref="ITickable"/> or <see cref="IInitializable"/> services comes first.
/// </summary>
public sealed class GameSceneInstaller : Module
{
    /// <summary>
    /// Only the data folder is read here, for the installer of the save core.
    /// </summary>
    public required GameOptions Options { get; init; }

    /// <summary>
    /// Load registers both this object and its CurrentCamera, so the camera must be there before
    /// the container is built.
    /// </summary>
    public required CameraBounds3d CameraBounds3D { get; init; }

    /// <summary>The container of pooled people.</summary>
    public required SceneObject PeoplePoolContainer { get; init; }

    /// <summary>
    /// GameScene makes it with BuilderView.CreateTemplate for a crew of four, and the builders'
    /// installer receives it together with the pool container.
    /// </summary>
    public required Template BuilderViewPrefab { get; init; }

    /// <summary>
    /// Each read creates the installers anew, since this is an expression body and not a stored
    /// array; StudioPeople.Visuals is the one entry not created here. A field initializer wouldn't
    /// do, because some entries take their arguments from the required properties, which are set
    /// only after field initializers have run. A feature may have several entries, as with
    /// WagesModuleInstaller and WagesGameInstaller, and only what stands in the list is registered,
    /// so a new feature must add each of its installers.
    /// </summary>
    IModule[] Features =>
    [
        new StatisticsGameInstaller(),
        new CurrencyInstaller(),
        new PremiumCurrencyInstaller(),
        new SaveCoreInstaller<GamePersistentModel>(Options.DataFolder),
        new SaveGameInstaller(),
        new KinetraPeopleGameInstaller(PeoplePoolContainer),
        StudioPeople.Visuals,
        new PeopleModuleInstaller(),
        new WagesModuleInstaller(),
        new WagesGameInstaller(),
        new EmployeesModuleInstaller(),
        new EmployeesGameInstaller(),
        new MovieWorkersModuleInstaller(),
        new MovieWorkersGameInstaller(),
        new ActorsModuleInstaller(),
        new ActorsGameInstaller(),
        new ThematicGameInstaller(),
        new TimedJobsGameDefaultInstaller(),
        new KinetraTimedJobsInstaller(KinetraTimedJobView.Template),
        new StatsGameInstaller(),
        new CityGameInstaller(),
        new KinetraCityModuleInstaller(),
        new PrefabCollectionLoaderModuleInstaller(),
        new KinetraZonesGameInstaller(),
        new ZonesModuleInstaller(),
        new ReputationModuleInstaller(),
        new ReputationGameInstaller(),
        new TimeGameInstaller(),
        new SceneFinderModuleInstaller(),
        new RelationsGameInstaller(),
        new FilmResourcesModuleInstaller(),
        new FilmResourcesGameInstaller(),
        new DraftModuleInstaller(),
        new DraftGameInstaller(),
        new FilmsModuleInstaller(),
        new FilmsGameInstaller(),
        new InvestigationsModuleInstaller(),
        new InvestigationsGameInstaller(),
        new ContactListModuleInstaller(),
        new ContactListGameInstaller(),
        new UpgradeModuleInstaller(),
        new UpgradeGameInstaller(),
        new TrendsGameInstaller(),
        new FilmReleaseModuleInstaller(),
        new FilmReleaseGameInstaller(),
        new BonusInstaller(),
        new BonusGameInstaller(),
        new BonusModuleInstaller(),
        new GenresGameInstaller(),
        new FilmEarningsModulesInstaller(),
        new FilmEarningsGameInstaller(),
        new EconomyBalanceModuleInstaller(),
        new EconomyBalanceGameInstaller(),
        new BuildersModuleInstaller(),
        new BuildersGameInstaller(PeoplePoolContainer, BuilderViewPrefab),
        new SelectModuleInstaller(),
        new SelectGameInstaller(),
        new InputModuleInstaller(),
        new FilmAnalysisModuleInstaller(),
        new FilmAnalysisGameInstaller(),
        new VideoBoosterModuleInstaller(),
        new VideoBoosterGameInstaller(),
        new CampaignsModuleInstaller(),
        new CampaignsGameInstaller(),
        new ActorAnimationsModuleInstaller(),
        new ActorAnimationsGameInstaller(),
        new ManagersModuleInstaller(),
        new ManagersGameInstaller(),
        new QuestsInstaller(),
        new QuestsModuleInstaller(),
        new QuestsGameInstaller(),
        new ExpressionsModuleInstaller(),
        new PerksCalculatorModuleInstaller(),
        new TutorialGameInstaller(),
        new DialogGameInstaller(),
        new AwayModuleInstaller(),
        new AwayGameInstaller(),
        new VideoModuleInstaller(),
        new VideoGameInstaller(),
        new KinetraSaveModuleInstaller(),
        new ZoneUsageModuleInstaller(),
        new PointerServiceModuleInstaller(),
        new PurchasesGameInstaller(),
        new ShopModuleInstaller(),
        new ShopGameInstaller(),
        new GachaOpeningModuleInstaller(),
        new SupportCoreInstaller(),
        new FilmLengthGameInstaller(),
        new FilmLengthModuleInstaller(),
        new ReviewModuleInstaller(),
        new ReviewGameInstaller(),
        new VideoProfitsModuleInstaller(),
        new VideoProfitsGameInstaller(),
        new NotificationsGameInstaller(),
    ];

    protected override void Load(ContainerBuilder builder)
    {
        // The scene object and the tasks must get the same GameSystem, because its flags
        // IsInitialized and IsGameplayRunning decide what Update and SaveGame do.
        builder.BindSingle<GameSystem>();
        builder.BindSingle<SavedFeatures>();
        builder.BindInstance(CameraBounds3D);
        // CurrentCamera is read here, during Load, so a camera that is set there later doesn't
        // reach those who ask the container for one.
        builder.BindInstance(CameraBounds3D.CurrentCamera);
        builder.BindSingle<UnitWalkSystem>();
        // StudioPeople.Register has run by now: GameScene calls it before it opens the container.
        builder.RegisterInstance(StudioPeople.Pools);
        // Autofac only notes each module here and calls its Load after this method has returned,
        // in the order of the list. An exception in a feature's Load therefore surfaces while the
        // container is being built, not in this loop.
        foreach (var feature in Features)
            builder.RegisterModule(feature);
    }
}
