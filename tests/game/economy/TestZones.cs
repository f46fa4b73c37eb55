/*
 * Supplies real zone controllers whose level, prerequisites and upgrades a test sets by hand. The
 * installer binds TestZone as the ZoneController and answers template lookups itself, so the zones
 * system creates a TestZone for each Build call. Build then writes the level, and tests fill the
 * zone's lists, which the game's services read through the interfaces.
 */
using Autofac;
using NSubstitute;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Upgrades;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.TimedJobs;
using Orvanta.Zones;

namespace Orvanta.Game.Tests.Economy;

/// <summary>A building with upgrades that a test puts there.</summary>
sealed class TestZone(ZoneModel model) : ZoneController(model), IStudioZone, IZoneUpgrades, IFilmResourceGenerator
{
    /// <summary>The type of its template, if that names a film resource.</summary>
    public eFilmResourceType ResourceType => model.template.zoneType.ToEnumType<eFilmResourceType>();

    /// <summary>
    /// Handed out through IZoneUpgrades as the same list, so upgrades added later are seen at once.
    /// </summary>
    public List<UpgradeController> TierUpgrades { get; } = [];

    /// <summary>
    /// Keyed by the level to be reached. A missing key and an empty setup differ: only the empty
    /// setup can make builders necessary.
    /// </summary>
    public Dictionary<int, PrerequisitesSetup> Prerequisites { get; } = [];

    public UpgradeController? PremiumUpgrade { get; set; }

    IZoneUpgrades IStudioZone.Upgrades => this;

    IReadOnlyList<UpgradeController> IZoneUpgrades.Upgrades => TierUpgrades;

    IReadOnlyDictionary<int, PrerequisitesSetup> IStudioZone.PrerequisitesByLevel => Prerequisites;

    float IFilmResourceGenerator.GetSingleAmountProductionTime() => 1;

    /// <param name="key">System, subsystem, resource and scope, with a space between.</param>
    /// <param name="values">The bonus at each level.</param>
    public UpgradeController AddUpgrade(string key, params float[] values)
    {
        // The key needs four parts, or the reads below fail. "A X X GLOBAL" gives system A,
        // subsystem X, resource X and scope GLOBAL.
        var names = key.Split(' ');
        // The first value belongs to level 0, so 0, 1, 2, 3 makes an upgrade with a maximum level
        // of 3.
        var upgrade = new UpgradeController(model.id, new UpgradeModel(new UpgradeStaticModel
        {
            id = key,
            maxLevel = values.Length - 1,
            systemTypeRaw = names[0],
            subsystemTypeRaw = names[1],
            resourceTypeRaw = names[2],
            scopeTypeRaw = names[3],
            bonusValue = values,
        }), null!);
        TierUpgrades.Add(upgrade);
        return upgrade;
    }
}

/// <summary>Zones without a city around them.</summary>
sealed class TestZonesInstaller : Module, IZoneStaticModelsService, IZonesEventsListenerProxy
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterModule<ZonesGameDefaultInstaller>();
        builder.RegisterModule<ZonesModuleInstaller>();
        builder.RegisterModule<TimedJobsModuleInstaller>();
        builder.RegisterModule<TimedJobsGameDefaultInstaller>();
        builder.RegisterInstance(Substitute.For<ITimedJobViewsPool>());
        builder.BindNew<TestZone>().As<ZoneController>();
        // Any id finds a template, so tests can invent zones freely. Its fifth build duration is
        // 0, which lets a test reach level 5 without building time.
        builder.RegisterInstance<IZoneStaticModelsService>(this);
        builder.RegisterInstance<IZonesEventsListenerProxy>(this);
    }

    /// <summary>A template's id is its type; each level takes ten seconds.</summary>
    ZoneStaticModel IZoneStaticModelsService.FindZoneStaticModel(string id) =>
        new() { id = id, zoneType = id, maxLevel = 5, buildDuration = [10, 10, 10, 10, 0] };

    void IZonesEventsListenerProxy.OnZoneClicked(ZoneController zone) { }

    void IZonesEventsListenerProxy.OnZoneBuildStarted(ZoneController zone) { }

    void IZonesEventsListenerProxy.OnZoneBuildFinished(ZoneController zone) { }
}

static class TestZonesExtensions
{
    /// <summary>
    /// The level goes straight into the model, so no job runs and no requirement is checked. The
    /// cast holds only while TestZone is what the container binds as ZoneController.
    /// </summary>
    public static TestZone Build(this IZonesSystem zones, string id, int level = 1, string type = "HQ", ZoneController? parent = null)
    {
        var zone = (TestZone)zones.Create(id, type)!;
        zone.model.level = level;
        parent?.Hierarchy.Add(zone);
        return zone;
    }
}
