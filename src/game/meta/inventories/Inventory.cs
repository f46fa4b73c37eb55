namespace Orvanta.Core;

/// <summary>An inventory that the player owns, together with its kind.</summary>
public sealed class Inventory(InventoryStaticModel template, InventoryDynamicModel data) : IModel
{
    public InventoryStaticModel Template { get; } = template;

    public InventoryDynamicModel Data { get; } = data;

    public string Id
    {
        get => Data.id;
        set => Data.id = value;
    }
}
