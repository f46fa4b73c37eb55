using System.Numerics;

namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>Turns what a plan says into places of the scene.</summary>
static class SceneParts
{
    public static void Put(this SceneObject part, Spot spot)
    {
        part.Transform.LocalPosition = new Vector3(spot.at[0], spot.at[1], spot.at[2]);
        part.Transform.Yaw = spot.turn;
    }

    public static SceneObject Point(string name, Vector3 position)
    {
        var point = new SceneObject(name);
        point.Transform.LocalPosition = position;
        return point;
    }
}
