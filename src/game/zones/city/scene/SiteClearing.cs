namespace Orvanta.Kinetra.Modules.Cities;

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
