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

/// <summary>Takes what grew on an empty lot out of sight while the first walls rise there.</summary>
sealed class SiteClearing : Component
{
    ModelRenderer? lot;

    protected override void OnEnable()
    {
        lot = Object.Parent?.Parent?.Find(CityBuildings.Exterior)?.GetInChildren<ModelRenderer>(includeInactive: true);
        lot?.IsEnabled = false;
    }

    protected override void OnDisable()
    {
        if (lot is { IsAlive: true })
            lot.IsEnabled = true;
    }
}

/// <summary>The slow to and fro of a crane.</summary>
sealed class SwingingArm : Component, IUpdated
{
    const float Middle = -60, Reach = 55, Pace = .25f;

    public void Update(float delta) => Transform.Yaw = Middle + Reach * MathF.Sin((float)Engine.Time.Now * Pace);
}

/// <summary>The half-painted walls on a film set that waits for its next film. They make room for any real scenery.</summary>
sealed class RestingSet : Component, IUpdated
{
    public void Update(float delta)
    {
        var scenery = Object.Parent?.Parent?.Parent?.Find(CityBuildings.Scenery);
        Get<ModelRenderer>()!.IsEnabled = scenery?.GetInChildren<ModelRenderer>() is null;
    }
}
