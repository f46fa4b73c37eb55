using Orvanta.RPG.Stats;

namespace Orvanta.Core;

/// <summary>A character that the player owns, with the hit points of its level and the effects of what it wears.</summary>
/// <remarks>The stats are computed once: a later change of level or equipment doesn't reach them by itself.</remarks>
public class Character : IModel
{
    readonly IReadOnlyDictionary<string, Inventory> inventories;
    readonly EngineLog log;
    readonly List<Item> equipedItems = [];

    /// <param name="leveling">All curves, by id.</param>
    /// <param name="inventories">The character's own, by template id.</param>
    public Character(
        CharacterStaticModel template, CharacterDynamicModel data, IReadOnlyDictionary<string, LevelingStaticModel> leveling,
        IReadOnlyDictionary<string, Inventory> inventories, EngineLog log)
    {
        (Template, Data, Leveling, this.inventories, this.log) = (template, data, leveling, inventories, log);
        MAX_HP = new Stat(StatType.MAX_HP, CalculateStatValue(template.HP, leveling[template.hp_curve].Curve));
        HP = new Stat(StatType.HP, MAX_HP.GetCurrentValue());
        Stats = new StatsCollection([MAX_HP, HP]);
        SetupStats();
        EquipAllItems();
    }

    public CharacterStaticModel Template { get; set; }

    public CharacterDynamicModel Data { get; set; }

    /// <summary>Set by the warehouse; null for a character that stays what it is.</summary>
    public Character? EvolutionTarget { get; set; }

    public IStat HP { get; }

    public IStat MAX_HP { get; }

    public string Id
    {
        get => Data.id;
        set => Data.id = value;
    }

    public string TemplateId => Template.id;

    public string staticId => TemplateId;

    public string Name => Template.name;

    public int Rarity => Template.rarity;

    public int MaxLevel => Template.max_level;

    public int Level
    {
        get => Data.level;
        set => Data.level = value;
    }

    /// <summary>Experience never raises the level by itself.</summary>
    public int ExperiencePoints
    {
        get => Data.xp;
        set => Data.xp = value;
    }

    public int Fragments
    {
        get => Data.fragments;
        set => Data.fragments = value;
    }

    /// <summary>The health as saved; the stats don't read it.</summary>
    public int HealthPoints
    {
        get => Data.current_health;
        set => Data.current_health = value;
    }

    public string[] InventoriesIDs => Data.inventories ?? [];

    protected IReadOnlyDictionary<string, LevelingStaticModel> Leveling { get; }

    protected StatsCollection Stats { get; }

    /// <summary>The value between two limits at the character's level, rounded up.</summary>
    /// <remarks>In single precision: doubles would round some whole results up by one.</remarks>
    public float CalculateStatValue(int[] limits, float[] curve) =>
        MathF.Ceiling(limits[0] + (limits[1] - limits[0]) * curve.AtOrNearest(Level * curve.Length / MaxLevel));

    public IStat GetStat(StatType type) => Stats.GetStat(type);

    public float GetStatValue(StatType type) => GetStat(type).GetCurrentValue();

    public Inventory? GetInventoryByTemplate(string templateId) => inventories.GetValueOrDefault(templateId);

    /// <summary>Takes everything off, and puts on what lies in the inventories that affect their owner.</summary>
    public void EquipAllItems()
    {
        UnEquipItems([.. equipedItems]);
        EquipItems(inventories.Values.Where(inventory => inventory.IsOwnerAffected).SelectMany(inventory => inventory.GetItems()));
    }

    public void EquipItem(Item? item)
    {
        if (item == null)
        {
            log.Warning("#Item# trying to add null item");
            return;
        }

        Stats.AddModifierList(item.Modifiers);
        equipedItems.Add(item);
    }

    public void UnEquipitem(Item item)
    {
        if (equipedItems.Remove(item))
            Stats.RemoveModifierList(item.Modifiers);
        else
            log.Error("#Item# trying to delete unequiped item");
    }

    public void EquipItems(IEnumerable<Item?> items)
    {
        foreach (var item in items)
            EquipItem(item);
    }

    public void UnEquipItems(IEnumerable<Item> items)
    {
        foreach (var item in items)
            UnEquipitem(item);
    }

    public override string ToString() => $"{Id}[{TemplateId}]";

    /// <summary>Where a game's own characters add further <see cref="Stats"/>, before anything is equipped.</summary>
    protected virtual void SetupStats() { }
}
