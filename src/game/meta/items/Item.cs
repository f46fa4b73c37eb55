/*
 * Joins an item's design data with the player's record and derives its type, categories and stat
 * modifiers from them. The constructor hands both to Init, which stores them before it parses
 * anything, because the modifiers are read from the record. Id and quantity pass straight through
 * to that record, whereas the derived values are snapshots: Init renews all of them, Refresh just
 * the modifiers.
 */
using System.Diagnostics.CodeAnalysis;
using Orvanta.RPG.Stats;

namespace Orvanta.Core;

/// <summary>An item that the player owns, together with its kind. It changes the very record that the player's data hold.</summary>
public class Item : IModel
{
    static readonly StatModifierFactory modifierFactory = new();

    public delegate Item Factory(ItemStaticModel template, ItemDynamicModel data);

    /// <summary>
    /// Init is virtual, so an override runs before the constructor body of its own class.
    /// </summary>
    public Item(ItemStaticModel template, ItemDynamicModel data) => Init(template, data);

    public ItemStaticModel Template { get; set; }

    /// <summary>
    /// Assigning another record leaves Modifiers as they were until Refresh is called.
    /// </summary>
    public ItemDynamicModel Data { get; set; }

    public ItemType Type { get; set; }

    public ItemCategory[] Categories { get; set; }

    /// <summary>What the item does to the stats of whoever wears it.</summary>
    public IReadOnlyList<StatModifier> Modifiers { get; protected set; } = [];

    public string Id
    {
        get => Data.id;
        set => Data.id = value;
    }

    public string TemplateId => Template.id;

    /// <summary>Counts from 1, while the record counts from 0.</summary>
    public int Level => Data.level + 1;

    public int Quantity
    {
        get => Data.quantity;
        set => Data.quantity = value;
    }

    public bool IsStackable => Template.is_stackable;

    public int StackSize => Template.stack_size;

    public string DescriptionKey => Template.definition_key;

    /// <summary>
    /// A record without stats may hold null here; the empty array lets the modifiers be built
    /// without a null check.
    /// </summary>
    public string[] StatsModified => Data.stats_modified ?? [];

    public string[] StatsModifiedValues => Data.stats_modified_values ?? [];

    public string[] StatsStaticModified => Template.StatsModified;

    public string[] StatsStaticModifiedValues => Template.StatsModifiedValues;

    public string[] CraftingMaterials => Template.CraftingMaterials;

    public int[] CraftingAmount => Template.CraftingAmount;

    public string[] CraftingStats => Template.CraftingStats;

    public int[] CraftingStatsAmount => Template.CraftingStatsAmount;

    public string GetCraftingCurrency() => Template.crafting_currency;

    public int GetCraftingCost() => Template.crafting_cost;

    [MemberNotNull(nameof(Template), nameof(Data), nameof(Type), nameof(Categories))]
    public virtual void Init(ItemStaticModel template, ItemDynamicModel data)
    {
        (Template, Data) = (template, data);
        Type = EnumBaseType.Parse<ItemType>(template.type);
        Categories = EnumBaseType.Parse<ItemCategory>(template.Categories);
        // Names and values pair up by index and the surplus is dropped: three names with two
        // values give at most two modifiers. Empty names and those that parse to NONE are skipped.
        CreateAndSetModifiers();
    }

    /// <summary>Only the record's own stats make modifiers, never those of the template.</summary>
    public virtual void CreateAndSetModifiers() => Modifiers =
    [
        .. from stat in StatsModified.Zip(StatsModifiedValues, (name, text) => (name, text))
           where !string.IsNullOrEmpty(stat.name)
           let type = EnumBaseType.Parse<StatType>(stat.name)
           where type != StatType.NONE
           select modifierFactory.Parse(stat.text, type, permanent: false, round: false, EStatValueType.Equipped),
    ];

    /// <summary>
    /// A record level of 0 becomes 1, so Level goes from 1 to 2; the modifiers are not rebuilt.
    /// </summary>
    public virtual void LevelUp() => Data.level++;

    public virtual void Refresh() => CreateAndSetModifiers();
}
