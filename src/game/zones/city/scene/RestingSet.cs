using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>The half-painted walls on a film set that waits for its next film. They make room for any real scenery.</summary>
sealed class RestingSet : Component, IUpdated
{
    /// <summary>Beside the building's other layers, in one of which the walls stand.</summary>
    SceneObject? Scenery => field ??= Object.GetInParents<KinetraZoneView>()?.Object.Find(CityBuildings.Scenery);

    public void Update(float delta) => Get<ModelRenderer>()!.IsEnabled = Scenery?.GetInChildren<ModelRenderer>() is null;
}
