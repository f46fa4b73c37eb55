namespace Orvanta.Core;

/// <summary>Decides which slots of an inventory take an item. A game may add categories of its own.</summary>
public class ItemCategory(string name) : EnumBaseType(name)
{
    public static readonly ItemCategory NONE = new(nameof(NONE));
    public static readonly ItemCategory WEAPON = new(nameof(WEAPON));
    public static readonly ItemCategory SHIELD = new(nameof(SHIELD));
    public static readonly ItemCategory HEAD = new(nameof(HEAD));
    public static readonly ItemCategory CHEST = new(nameof(CHEST));
    public static readonly ItemCategory FEET = new(nameof(FEET));
    public static readonly ItemCategory ONE_HAND = new(nameof(ONE_HAND));
    public static readonly ItemCategory EQUIPPABLE = new(nameof(EQUIPPABLE));
    public static readonly ItemCategory CONSUMABLE = new(nameof(CONSUMABLE));
    public static readonly ItemCategory CRAFTING = new(nameof(CRAFTING));
    public static readonly ItemCategory FRAGMENTS = new(nameof(FRAGMENTS));

    /// <summary>A slot of this category takes every item.</summary>
    public static readonly ItemCategory ALL = new(nameof(ALL));

    public override EnumBaseType GetDefaultValue() => NONE;
}
