/*
 * Builds every zone of a city plan from the real content, with no interface, so that tests can
 * check the shipped numbers. The constructor does all the work: it loads the building data, reads
 * the city model, the income interval and the plan, creates each planned zone with its workplaces,
 * and then fills in the statistics. The result lives in the zones fixture, which this class owns
 * and disposes of.
 */
using Newtonsoft.Json.Linq;
using Orvanta.Core;
using Orvanta.Game.Tests.Zones;
using Orvanta.Kinetra.Modules.Cities;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Game.Tests.City;

/// <summary>The real design data with a new player's buildings, without an interface.</summary>
sealed class DesignedStudio : IDisposable
{
    public DesignedStudio()
    {
        Studio.GameData.LoadBuildings();
        City = DesignData.Read<KinetraCityStaticModel>("cities")["CITY_01"];
        var wages = JObject.Parse(File.ReadAllText(Path.Combine(DesignData.ContentFolder, "settings", "wages.json")));
        SecondsBetweenIncomes = (int)wages["wagesTickTime"]!;
        Plan = ContentFile.Read<CityPlan>(Path.Combine(DesignData.ContentFolder, "cities", "CITY_01.json"));
        foreach (var zone in Plan.zones)
            Build(zone);
        // Runs as a second pass, when all zones exist and the workplaces are attached to their
        // buildings.
        foreach (var zone in Zones)
            Studio.Get<KinetraStatisticsService>().SetZoneStatistics(zone);
    }

    public ZonesFixture Studio { get; } = new();

    public CityPlan Plan { get; }

    public KinetraCityStaticModel City { get; }

    public int SecondsBetweenIncomes { get; }

    public List<KinetraZoneController> Zones => Studio.Zones.Find<KinetraZoneController>(_ => true);

    public void Dispose() => Studio.Dispose();

    void Build(ZonePlan zone)
    {
        var building = Build(zone.id, zone.template ?? zone.id, zone.level);
        foreach (var (number, id) in (zone.workplaces ?? []).Index())
        {
            // The first `staffed` workplaces get level 1 and the rest level 0: with three
            // workplaces and staffed 2, the levels are 1, 1, 0.
            var workplace = Build(id, id, number < zone.staffed ? 1 : 0);
            building.Hierarchy.Add(workplace);
        }
    }

    KinetraZoneController Build(string id, string template, int level)
    {
        var zone = (KinetraZoneController)Studio.Zones.Create(id, template)!;
        zone.model.level = level;
        zone.BindView(new TestZoneView());
        return zone;
    }
}
