namespace Orvanta.Core;

/// <summary>An item that the player owns, together with its kind.</summary>
public sealed class Item(ItemStaticModel template, ItemDynamicModel data) : IModel
{
    public ItemStaticModel Template { get; } = template;

    public ItemDynamicModel Data { get; } = data;

    public string Id
    {
        get => Data.id;
        set => Data.id = value;
    }
}
