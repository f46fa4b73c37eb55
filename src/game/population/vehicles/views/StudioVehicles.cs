/*
 * Holds the fixed data from which vehicles are made, and the factories that build them. Pools
 * gives each type a Template, whose factory assembles a VehicleView, a state machine and a door
 * point; the visible body is built apart from these by CreateBody. Type, speed, door and graph
 * reach the factory through Setup.
 */
using System.Numerics;
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.StateMachines;
using static Orvanta.Kinetra.Modules.Vehicles.eVehicleType;

namespace Orvanta.Kinetra.Modules.Vehicles;

/// <summary>The studio's motor pool: how each type of vehicle looks, how fast it goes, and where its door is.</summary>
static class StudioVehicles
{
    /// <summary>The body sinks on its springs and comes up again.</summary>
    public const string RockAnimation = "rock";

    /// <summary>
    /// Rock follows half a sine wave: at 0 s the offset is 0, at .25 s it is -.09, and at .5 s it
    /// is back to 0, so the change to idle makes no jump.
    /// </summary>
    const float RockSeconds = .5f, RockDepth = .09f;

    /// <summary>Doors open to the curb, where people stand higher than the wheels.</summary>
    static readonly Vector3 carDoor = new(-1.7f, -CityMeasures.StreetLevel, 0), busDoor = new(-2.2f, -CityMeasures.StreetLevel, 2.9f);

    public static IReadOnlyDictionary<eVehicleType, (string Model, int Level)[]> Bodies { get; } =
        new Dictionary<eVehicleType, (string, int)[]>
        {
            [VEHICLE_TIER_1] = [("star_car", 1), ("star_car", 2)],
            [VEHICLE_TIER_2] = [("star_car", 3), ("star_car", 4)],
            [VEHICLE_TIER_3] = [("star_car", 5)],
            [VISITOR_VEHICLE] = [("bus", 1)],
        };

    /// <summary>
    /// Static initializers run in the order of the text, so this must stay below carDoor and
    /// busDoor; above them it would read both as zero vectors.
    /// </summary>
    public static KinetraVehicleViewsPool.Settings Pools { get; } = new()
    {
        poolsSetup =
        [
            Setup(VEHICLE_TIER_1, speed: 7, carDoor, VehicleMachines.Car),
            Setup(VEHICLE_TIER_2, speed: 9, carDoor, VehicleMachines.Car),
            Setup(VEHICLE_TIER_3, speed: 6, carDoor, VehicleMachines.Car),
            Setup(VISITOR_VEHICLE, speed: 6, busDoor, VehicleMachines.Bus),
        ],
    };

    public static SceneObject CreateBody(Mesh mesh) => new()
    {
        new ModelRenderer { Mesh = mesh, IsMoving = true },
        new Animator(new AnimatorState("idle"), new AnimatorState(RockAnimation, RockSeconds, Next: "idle") { Apply = Rock }),
        new AnimationFinishedInformer(RockAnimation),
    };

    static void Rock(Animator body, float time) =>
        body.Transform.LocalPosition = new Vector3(0, -RockDepth * MathF.Sin(MathF.PI * time / RockSeconds), 0);

    static KinetraVehicleViewsPool.VehicleSetup Setup(eVehicleType type, float speed, Vector3 door, StateMachineGraph graph) =>
        new(type, new Template(type.ToString(), () =>
        {
            // Made inside the factory, so that each vehicle has its own door, view and machine,
            // while the graph is shared.
            var doorPoint = new SceneObject("Door") { Transform = { LocalPosition = door } };
            var view = new VehicleView { type = type, Speed = speed, DoorPoint = doorPoint.Transform };
            return new SceneObject { view, new Fsm(graph), doorPoint };
        }), initialAmount: 1);
}
