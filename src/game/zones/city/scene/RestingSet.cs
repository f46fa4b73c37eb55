namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>The half-painted walls on a film set that waits for its next film. They make room for any real scenery.</summary>
sealed class RestingSet : Component, IUpdated
{
    public void Update(float delta)
    {
        var scenery = Object.Parent?.Parent?.Parent?.Find(CityBuildings.Scenery);
        Get<ModelRenderer>()!.IsEnabled = scenery?.GetInChildren<ModelRenderer>() is null;
    }
}
