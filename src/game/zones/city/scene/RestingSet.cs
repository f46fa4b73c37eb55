using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>The backdrop of a film set that waits for its next film. It makes room for any real scenery.</summary>
sealed class RestingSet(ModelCatalogue models) : Component, IUpdated
{
    LocalZoneView? Set => field ??= Object.GetInParents<LocalZoneView>();

    public void Update(float delta)
    {
        if (Set is null)
            return;
        var walls = Get<ModelRenderer>()!;
        walls.Mesh ??= models.Get("backdrop", Set.Backdrop);
        walls.IsEnabled = Set.ThematicSetParent.GetInChildren<ModelRenderer>() is null;
    }
}
