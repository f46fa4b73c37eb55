using Autofac;
using Autofac.Core;
using Orvanta.Cameras;
using Orvanta.Core;
using Orvanta.Kinetra.Modules;
using Orvanta.Kinetra.Modules.Away;
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.Builders;
using Orvanta.Kinetra.Modules.Cities;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.EconomyBalance;
using Orvanta.Kinetra.Modules.Employees;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Review;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.TimedJobs;
using Orvanta.Kinetra.Modules.Upgrades;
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

/// <summary>Puts the studio together from its features. Their order is fixed: later ones bind some things anew.</summary>
public sealed class GameSceneInstaller : Module
{
    public required GameOptions Options { get; init; }

    public required CameraBounds3d CameraBounds3D { get; init; }

    /// <summary>Where the figures of people wait for their turn.</summary>
    public required SceneObject PeoplePoolContainer { get; init; }

    public required Template BuilderViewPrefab { get; init; }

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
        new TimedJobsGameDefaultInstaller(),
        new KinetraTimedJobsInstaller(KinetraTimedJobView.Template),
        new CityGameInstaller(),
        new KinetraCityModuleInstaller(),
        new PrefabCollectionLoaderModuleInstaller(),
        new KinetraZonesGameInstaller(),
        new ZonesModuleInstaller(),
        new TimeGameInstaller(),
        new SceneFinderModuleInstaller(),
        new UpgradeModuleInstaller(),
        new UpgradeGameInstaller(),
        new BonusGameInstaller(),
        new EconomyBalanceModuleInstaller(),
        new EconomyBalanceGameInstaller(),
        new BuildersModuleInstaller(),
        new BuildersGameInstaller(PeoplePoolContainer, BuilderViewPrefab),
        new SelectModuleInstaller(),
        new SelectGameInstaller(),
        new InputModuleInstaller(),
        new AwayModuleInstaller(),
        new AwayGameInstaller(),
        new KinetraSaveModuleInstaller(),
        new ZoneUsageModuleInstaller(),
        new ReviewGameInstaller(),
    ];

    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<GameSystem>();
        builder.BindInstance(CameraBounds3D);
        builder.BindInstance(CameraBounds3D.CurrentCamera);
        builder.BindSingle<UnitWalkSystem>();
        builder.RegisterInstance(StudioPeople.Pools);
        builder.BindSingle<NoFilms>();
        builder.BindSingle<NoBoosts>();
        foreach (var feature in Features)
            builder.RegisterModule(feature);
    }
}
