using System.Numerics;
using Orvanta.Kinetra.Look;
using static Orvanta.Kinetra.Look.CityMeasures;

namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>Cars that drive through the town, on every street in turn.</summary>
sealed class CityTraffic(CityPlan plan, ModelCatalogue models)
{
    const float SlowestSpeed = 4.6f, SpeedRange = 1.8f;

    static readonly string[] vehicles =
        ["truck", "car_coral", "studio_cart", "car_mint", "taxi", "camper", "car_blue", "car_cream", "bus", "car_gold"];

    readonly Random random = new(5);

    public void AddAll(SceneObject city)
    {
        var town = plan.town;
        for (var i = 0; i < plan.cars; i++)
        {
            // Two of three drive along the longer streets.
            var goesEast = i % 3 != 2;
            var (first, last) = goesEast ? (town.north, town.south) : (town.west, town.east);
            var street = (first - .5f + i % (last - first + 2)) * (goesEast ? BlockPitchZ : BlockPitchX);
            var (start, end) = goesEast
                ? ((town.west - 1) * BlockPitchX, (town.east + 1) * BlockPitchX)
                : ((town.north - 1) * BlockPitchZ, (town.south + 1) * BlockPitchZ);
            city.Add(new SceneObject("Car")
            {
                new ModelRenderer { Mesh = models.Get(vehicles[i % vehicles.Length]), IsMoving = true },
                new Driver(goesEast, street, start, end, random)
                {
                    Speed = (SlowestSpeed + random.NextSingle() * SpeedRange) * (i % 2 == 0 ? 1 : -1),
                },
            });
        }
    }
}

/// <summary>Keeps to the right, and comes in again at the other end of the town.</summary>
sealed class Driver(bool goesEast, float street, float start, float end, Random random) : Component, IUpdated
{
    const float LaneOffset = 1.5f;

    float way = float.Lerp(start, end, random.NextSingle());

    /// <summary>Metres a second; below 0 for westwards and northwards.</summary>
    public float Speed { get; init; }

    public void Update(float delta)
    {
        way += Speed * delta;
        if (way > end || way < start)
            way = Speed > 0 ? start : end;
        var lane = street + MathF.Sign(Speed) * (goesEast ? LaneOffset : -LaneOffset);
        Transform.LocalPosition = goesEast ? new Vector3(way, StreetLevel, lane) : new Vector3(lane, StreetLevel, way);
        Transform.Yaw = (goesEast ? 90 : 0) + (Speed < 0 ? 180 : 0);
    }
}
