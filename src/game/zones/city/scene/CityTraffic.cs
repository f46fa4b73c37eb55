using Orvanta.Kinetra.Look;
using static Orvanta.Kinetra.Look.CityMeasures;

namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>Cars that drive through the town and its surroundings, on every street in both directions.</summary>
sealed class CityTraffic(CityPlan plan, ModelCatalogue models)
{
    const float SlowestSpeed = 4.6f, SpeedRange = 1.8f;

    /// <summary>Blocks that cars drive on beyond the town, until nobody can see them any more.</summary>
    const int ColumnsBeyond = 1, RowsBeyond = 3;

    static readonly string[] vehicles =
        ["truck", "car_coral", "studio_cart", "car_mint", "taxi", "camper", "car_blue", "car_cream", "bus", "car_gold"];

    readonly Random random = new(5);
    readonly List<Driver> drivers = [];

    public void AddAll(SceneObject city)
    {
        var lanes = Lanes().ToArray();
        for (var i = 0; i < lanes.Length; i++)
            Fill(lanes[i], (plan.cars + lanes.Length - 1 - i) / lanes.Length, city);
    }

    /// <summary>All cars begin beside a block, so that none stands on a crossing.</summary>
    void Fill(Lane lane, int cars, SceneObject city)
    {
        var first = random.Next(lane.Blocks);
        for (var i = 0; i < cars; i++)
        {
            var start = lane.MiddleOf((first + i * lane.Blocks / cars) % lane.Blocks) + random.NextSingle() * 4;
            var model = models.Get(vehicles[drivers.Count % vehicles.Length]);
            var driver = new Driver(lane, start, SlowestSpeed + random.NextSingle() * SpeedRange, reach: model.Max.Z, drivers);
            city.Add(new SceneObject("Car") { new ModelRenderer { Mesh = model, IsMoving = true }, driver });
            lane.Cars.Add(driver);
            drivers.Add(driver);
        }
    }

    IEnumerable<Lane> Lanes()
    {
        var town = plan.town;
        foreach (var isForward in (bool[])[true, false])
        {
            for (var row = town.north; row <= town.south + 1; row++)
                yield return new Lane(true, isForward, (row - .5f) * BlockPitchZ, town.west - 1, town.east + 1, ColumnsBeyond);
            for (var column = town.west; column <= town.east + 1; column++)
                yield return new Lane(false, isForward, (column - .5f) * BlockPitchX, town.north - 1, town.south + 1, RowsBeyond);
        }
    }
}
