namespace Orvanta.Core;

/// <summary>What an item is for. A game may add types of its own.</summary>
public class ItemType(string name) : EnumBaseType(name)
{
    public static readonly ItemType NONE = new(nameof(NONE));
    public static readonly ItemType ITEM = new(nameof(ITEM));
    public static readonly ItemType CRAFTING = new(nameof(CRAFTING));
    public static readonly ItemType PETFRAGMENT = new(nameof(PETFRAGMENT));
    public static readonly ItemType SLOTITEM = new(nameof(SLOTITEM));
    public static readonly ItemType CHEST = new(nameof(CHEST));

    public override EnumBaseType GetDefaultValue() => NONE;
}
