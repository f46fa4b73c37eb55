/*
 * Gathers in one Autofac module what the studio's buildings need: designs, bonuses, upgrades,
 * zones, staff and timed jobs. The game's own installers supply the behaviour, while substitutes
 * stand in for widgets, pools and thematic services. The module is its own IZoneSettings as well,
 * so the zones take their build speed from here.
 */
using Autofac;
using NSubstitute;
using Orvanta.Core;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.Upgrades;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.TimedJobs;
using Orvanta.Zones;

namespace Orvanta.Game.Tests.Zones;

/// <summary>The studio's real buildings with their improvements, built at the pace of the clock.</summary>
/// <param name="staff">Those who work there; by default people who only rest and work.</param>
sealed class TestBuildings(Module? staff = null) : Module, IZoneSettings
{
    /// <summary>
    /// A single factor of 1 leaves building times as the designs give them.
    /// </summary>
    float[] IZoneSettings.BuildSpeedFactors => [1];

    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<KinetraGameStaticModel>();
        builder.RegisterModule<BonusGameInstaller>();
        builder.RegisterModule<UpgradeGameInstaller>();
        builder.RegisterModule<UpgradeModuleInstaller>();
        builder.RegisterModule<KinetraZonesGameInstaller>();
        builder.RegisterModule<ZonesModuleInstaller>();
        // A test that needs other workers passes its own module; it then has to bring the builders
        // too, which TestStaffInstaller otherwise registers.
        builder.RegisterModule(staff ?? new TestStaffInstaller());
        builder.RegisterModule<TimedJobsModuleInstaller>();
        builder.RegisterModule<TimedJobsGameDefaultInstaller>();
        builder.RegisterInstance(Substitute.For<ITimedJobViewsPool>());
        builder.BindSingle<IZoneBuildJobViewsPool, ZoneBuildJobViewsDefaultPool>();
        builder.RegisterInstance(Substitute.For<IThematicSystem>());
        builder.RegisterInstance(Substitute.For<IThematicSetsPrefabsService>());
        builder.RegisterInstance(Substitute.For<ILocalReadyWidgetsPool>());
        builder.RegisterInstance(Substitute.For<IFilmInProcessWidgetsPool>());
        builder.RegisterInstance(Substitute.For<IResourceTokenWidgetsService>());
        // Registered as this very object, so the explicit interface property above is what the
        // zones read.
        builder.RegisterInstance<IZoneSettings>(this);
    }
}
