using System.Numerics;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Vehicles;

namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>Turns what a plan says into places of the scene.</summary>
static class SceneParts
{
    public static void Put(this SceneObject part, Spot spot)
    {
        part.Transform.LocalPosition = new Vector3(spot.at[0], spot.at[1], spot.at[2]);
        part.Transform.Yaw = spot.turn;
    }

    public static SceneObject AddPoint(this SceneObject parent, string name, Vector3 position)
    {
        var point = new SceneObject(name);
        point.Transform.LocalPosition = position;
        parent.Add(point);
        return point;
    }

    public static SceneObject AddPoint(this SceneObject parent, string name, Spot spot)
    {
        var point = parent.AddPoint(name, Vector3.Zero);
        point.Put(spot);
        return point;
    }

    /// <param name="parent">What the points are measured from.</param>
    /// <param name="name">That of the road's object.</param>
    /// <param name="points">Meters eastwards and southwards.</param>
    public static RoadView AddRoad(this SceneObject parent, string name, float[][] points)
    {
        var road = parent.AddPoint(name, Vector3.Zero);
        foreach (var point in points)
            road.AddPoint("Node", new Vector3(point[0], CityMeasures.StreetLevel, point[1]));
        return road.Adding(new RoadView());
    }

    /// <summary>Adds a component and hands it back.</summary>
    public static T Adding<T>(this SceneObject part, T component) where T : Component
    {
        part.Add(component);
        return component;
    }
}
