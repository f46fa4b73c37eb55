using Orvanta.Kinetra.Look;
using static Orvanta.Kinetra.Look.CityMeasures;

namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>Cars that drive through the town, on every street in both directions.</summary>
sealed class CityTraffic(CityPlan plan, ModelCatalogue models)
{
    const float SlowestSpeed = 4.6f, SpeedRange = 1.8f;

    static readonly string[] vehicles =
        ["truck", "car_coral", "studio_cart", "car_mint", "taxi", "camper", "car_blue", "car_cream", "bus", "car_gold"];

    readonly Random random = new(5);

    public void AddAll(SceneObject city)
    {
        var lanes = Lanes().ToArray();
        var drivers = new List<Driver>();
        for (var i = 0; i < plan.cars; i++)
        {
            var lane = lanes[i % lanes.Length];
            var all = (plan.cars - i % lanes.Length + lanes.Length - 1) / lanes.Length;
            var way = lane.Length * (lane.Cars.Count + .7f * random.NextSingle()) / all;
            var driver = new Driver(lane, way, SlowestSpeed + random.NextSingle() * SpeedRange, drivers);
            drivers.Add(driver);
            lane.Cars.Add(driver);
            city.Add(new SceneObject("Car")
            {
                new ModelRenderer { Mesh = models.Get(vehicles[i % vehicles.Length]), IsMoving = true },
                driver,
            });
        }
    }

    IEnumerable<Lane> Lanes()
    {
        var town = plan.town;
        foreach (var isForward in (bool[])[true, false])
        {
            for (var row = town.north; row <= town.south + 1; row++)
                yield return new Lane(true, isForward, (row - .5f) * BlockPitchZ, town.west - 1, town.east + 1);
            for (var column = town.west; column <= town.east + 1; column++)
                yield return new Lane(false, isForward, (column - .5f) * BlockPitchX, town.north - 1, town.south + 1);
        }
    }
}
