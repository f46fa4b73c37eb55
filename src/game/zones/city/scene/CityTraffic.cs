using System.Numerics;
using Orvanta.Kinetra.Look;
using static Orvanta.Kinetra.Look.CityMeasures;

namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>Cars that drive through the town and its surroundings, on every street both ways, and the tour bus among them.</summary>
public sealed class CityTraffic(CityPlan plan, ModelCatalogue models)
{
    const float SlowestSpeed = 4.6f, SpeedRange = 1.8f;

    /// <summary>Blocks that cars drive on beyond the town, until nobody can see them any more.</summary>
    const int ColumnsBeyond = 1, RowsBeyond = 3;

    static readonly string[] vehicles =
        ["truck", "car_coral", "studio_cart", "car_mint", "taxi", "camper", "car_blue", "car_cream", "car_gold"];

    readonly Random random = new(5);
    readonly List<Driver> drivers = [];

    readonly Lane[] lanes = [.. Lanes(plan.town)];

    int carsMade;

    /// <summary>The tour bus has it to itself: it stops there for minutes, and nobody overtakes.</summary>
    Lane BusLane => lanes.First(lane => lane.Has(plan.roads.visitorsEntry[^1]));

    public void AddAll(SceneObject city)
    {
        var open = lanes.Except([BusLane]).ToArray();
        for (var i = 0; i < open.Length; i++)
            Fill(open[i], (plan.cars + open.Length - 1 - i) / open.Length, city);
    }

    /// <summary>Lets the tour bus drive on from where it stands, by the rules that all cars keep.</summary>
    /// <param name="to">A place in its lane.</param>
    public void DriveBus(SceneObject bus, Vector3 to, float speed, Action whenArrived)
    {
        var driver = bus.Get<Driver>()
            ?? bus.Adding(new Driver(BusLane, 0, speed, reach: bus.GetInChildren<ModelRenderer>()!.Mesh!.Max.Z, drivers));
        driver.DriveTo(to, whenArrived);
    }

    /// <summary>All cars begin beside a block, so that none stands on a crossing.</summary>
    void Fill(Lane lane, int cars, SceneObject city)
    {
        var first = random.Next(lane.Blocks);
        for (var i = 0; i < cars; i++)
        {
            var start = lane.MiddleOf((first + i * lane.Blocks / cars) % lane.Blocks) + random.NextSingle() * 4;
            var model = models.Get(vehicles[carsMade++ % vehicles.Length]);
            var driver = new Driver(lane, start, SlowestSpeed + random.NextSingle() * SpeedRange, reach: model.Max.Z, drivers);
            city.Add(new SceneObject("Car") { new ModelRenderer { Mesh = model, IsMoving = true }, driver });
        }
    }

    static IEnumerable<Lane> Lanes(Blocks town)
    {
        foreach (var isForward in (bool[])[true, false])
        {
            for (var row = town.north; row <= town.south + 1; row++)
                yield return new Lane(true, isForward, (row - .5f) * BlockPitchZ, town.west - 1, town.east + 1, ColumnsBeyond);
            for (var column = town.west; column <= town.east + 1; column++)
                yield return new Lane(false, isForward, (column - .5f) * BlockPitchX, town.north - 1, town.south + 1, RowsBeyond);
        }
    }
}
