/*
 * Puts 30 cars on the streets by arithmetic on their index, without random numbers, and moves
 * them. AddAll gives each car a SampleDriver with a fixed street and speed, whose Update then
 * advances the car's own position along that street.
 */
using System.Numerics;
using static Orvanta.Kinetra.Look.CityMeasures;

namespace Orvanta.Kinetra.Look;

/// <summary>Cars that drive up and down the streets.</summary>
sealed class SampleTraffic(SceneObject lot, ModelCatalogue models)
{
    const int Count = 30;

    static readonly string[] vehicles = ["truck", "car_coral", "studio_cart", "car_mint", "taxi", "camper", "car_blue"];

    public void AddAll()
    {
        for (var i = 0; i < Count; i++)
        {
            var goesEast = i % 3 != 2;
            // Streets lie at half pitches, between the blocks. Car 0 gets -2.5 pitches and car 3
            // gets .5; the remainders 2 and 5 don't occur here, as goesEast is false for them.
            var street = goesEast ? (i % 6 - 2.5f) * BlockPitchZ : (i % 4 - 1.5f) * BlockPitchX;
            lot.Add(new SceneObject("Car")
            {
                new ModelRenderer { Mesh = models.Get(vehicles[i % vehicles.Length]), IsMoving = true },
                new SampleDriver(goesEast, street, i % 2 == 0 ? 5.5f : -5.5f, i * 37.7f % 200 - 100),
            });
        }
    }
}

/// <summary>Keeps to the right, and begins again at the other end of town.</summary>
sealed class SampleDriver(bool goesEast, float street, float speed, float way) : Component, IUpdated
{
    const float TownEnd = 110, LaneOffset = 1.5f;

    public void Update(float delta)
    {
        // Wraps within -110 to 110: 109 plus 2 becomes -109.
        way = MathF.IEEERemainder(way + speed * delta, TownEnd * 2);
        var lane = street + MathF.Sign(speed) * (goesEast ? LaneOffset : -LaneOffset);
        Transform.LocalPosition = goesEast ? new Vector3(way, StreetLevel, lane) : new Vector3(lane, StreetLevel, way);
        Transform.Yaw = (goesEast ? 90 : 0) + (speed < 0 ? 180 : 0);
    }
}
