namespace Orvanta.Core.InApp;

/// <summary>A product that is bought with real money. A resource named "-" is an empty slot.</summary>
public class InAppStaticModel
{
    public const string Unused = "-";

    public string id = "";

    /// <summary>Shown when the store gives no price.</summary>
    public int pseudoprice;

    /// <summary>The kind of product in reports.</summary>
    public string code = "";

    /// <summary>The store's own id of the product.</summary>
    public string sku = "";

    public string resource1 = Unused;
    public int amount1;
    public string resource2 = Unused;
    public int amount2;
    public string resource3 = Unused;
    public int amount3;
    public string gacha = "";
    public string event_name = "";
    public bool show_in_shop;

    /// <summary>Resources that the product fills up completely.</summary>
    public string[] fill_warehouses = [];

    public int GetResourcesCount()
    {
        if (resource3 != Unused)
            return 3;
        if (resource2 != Unused)
            return 2;
        return resource1 != Unused ? 1 : 0;
    }

    public string? GetResourceType(int index) => index switch { 0 => resource1, 1 => resource2, 2 => resource3, _ => null };

    public int GetResourceAmount(int index) => index switch { 0 => amount1, 1 => amount2, 2 => amount3, _ => 0 };

    /// <summary>The slots up to the last one that is used.</summary>
    public IEnumerable<(string Resource, int Amount)> GetResources() =>
        Enumerable.Range(0, GetResourcesCount()).Select(index => (GetResourceType(index)!, GetResourceAmount(index)));

    public bool IsWarehouseFilled(string name) => fill_warehouses.Contains(name);
}

/// <summary>A product of the film studio's shop: it may bring managers and drafts.</summary>
public sealed class KinetraInAppStaticModel : InAppStaticModel
{
    public string[] managers = [];
    public string[] drafts = [];
}

public static class InAppLookup
{
    /// <summary>The product that the store knows by this id.</summary>
    public static InAppStaticModel? FindInAppBySku(this IGameStaticModel design, string sku) =>
        design.InApps.Select(design.GetInApp).FirstOrDefault(inApp => inApp?.sku == sku);
}
