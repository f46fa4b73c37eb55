/*
 * Rebuilds the game's warehouses in one synchronous pass, as a boot step behind the login. Most
 * records are paired with a template from the static model, looked up by templateId, and a factory
 * makes the model from both. Players and incremental sales need no template, while arenas come
 * from the static model alone. Each warehouse resolves its references only after its own records
 * are registered. An exception on the way skips Complete and goes to the failure handling in Task.
 */
using orvanta.buildings;
using Orvanta.Core.InApp;

namespace Orvanta.Core;

/// <summary>Turns what the login has brought into the models that the game works with.</summary>
public sealed class TaskInitWarehouses : Task
{
    [Inject]
    IGameDynamicModel DynamicModel { get; set; } = null!;

    [Inject]
    IGameStaticModel StaticModel { get; set; } = null!;

    [Inject]
    IWarehouse<Building> Buildings { get; set; } = null!;

    [Inject]
    Building.Factory BuildingFactory { get; set; } = null!;

    [Inject]
    BuildingSystem BuildingSystem { get; set; } = null!;

    [Inject]
    IWarehouse<Item> Items { get; set; } = null!;

    [Inject]
    IWarehouse<Inventory> Inventories { get; set; } = null!;

    [Inject]
    IWarehouse<Character> Characters { get; set; } = null!;

    [Inject]
    IWarehouse<Player> Players { get; set; } = null!;

    [Inject]
    IWarehouse<Arena> Arenas { get; set; } = null!;

    [Inject]
    IWarehouse<IIncrementalSale> IncrementalSales { get; set; } = null!;

    [Inject]
    IWarehouse<ChestModel> Chests { get; set; } = null!;

    [Inject]
    ISalesSystem SalesSystem { get; set; } = null!;

    [Inject]
    Item.Factory ItemFactory { get; set; } = null!;

    [Inject]
    Inventory.Factory InventoryFactory { get; set; } = null!;

    [Inject]
    ICharacterFactory<Character, CharacterStaticModel, CharacterDynamicModel> CharacterFactory { get; set; } = null!;

    [Inject]
    ChestFactory ChestFactory { get; set; } = null!;

    [Inject]
    IncrementalSaleFactory IncrementalSaleFactory { get; set; } = null!;

    protected override void DoStart()
    {
        FillBuildings();
        Fill(Items, DynamicModel.items,
            data => StaticModel.GetItem(data.templateId) is { } kind ? ItemFactory(kind, data) : null);
        Fill(Inventories, DynamicModel.inventories,
            data => StaticModel.GetInventory(data.templateId) is { } kind ? InventoryFactory(kind, data) : null);
        FillCharacters();
        FillPlayers();
        FillArenas();
        FillIncrementalSales();
        FillChests();
        // Called once the warehouses above are filled, and before Complete lets the next boot step
        // start.
        SalesSystem.RefreshWarehouses();
        Complete();
    }

    /// <summary>Whatever is of a kind that the design data no longer knows is left out.</summary>
    static void Fill<TData, T>(IWarehouse<T> warehouse, Dictionary<string, TData> records, Func<TData, T?> make) where T : class
    {
        // Drops the models of an earlier fill, since start-up runs again when the game restarts.
        warehouse.Clear();
        // The record's key becomes the model's id. When make returns null the record is skipped:
        // of three records with one unknown templateId, two are registered.
        foreach (var (id, data) in records)
            if (make(data) is { } model)
                warehouse.Register(id, model);
        warehouse.ResolvePending();
    }

    /// <summary>Also loads the buildings engine, from whose store all premium prices come.</summary>
    void FillBuildings()
    {
        Fill(Buildings, DynamicModel.buildings,
            data => StaticModel.GetBuilding(data.templateId) is { } kind ? BuildingFactory(kind, data) : null);
        // Needs the buildings registered first, so it stays behind the fill.
        BuildingSystem.Init();
        BuildingSystem.Update();
    }

    /// <summary>The main character comes last. One of a kind that the design data no longer knows is left out.</summary>
    void FillCharacters()
    {
        Characters.Clear();
        // Missing data and a null templateId both fail the pattern, so a character without a
        // record is skipped like one without a template. Models are registered under data.id, not
        // under the id used for the lookup.
        foreach (var data in DynamicModel.Characters.Select(DynamicModel.GetCharacter).Append(DynamicModel.GetMainCharacter()))
            if (data?.templateId is { } kind && StaticModel.GetCharacter(kind) is { } template)
                Characters.Register(data.id, CharacterFactory.Create(template, data));
        Characters.ResolvePending();
    }

    void FillPlayers()
    {
        Players.Clear();
        foreach (var (id, data) in DynamicModel.players)
            Players.Register(id, new Player(data));
        Players.ResolvePending();
    }

    void FillArenas()
    {
        Arenas.Clear();
        // Goes through the design data's ids, so the arenas don't depend on what the login brought
        // for this player.
        foreach (var id in StaticModel.Arenas)
            if (StaticModel.GetArena(id) is { } template)
                Arenas.Register(id, new Arena(template));
        Arenas.ResolveAllReferences();
    }

    void FillIncrementalSales()
    {
        foreach (var (id, data) in DynamicModel.incrementalSales)
        {
            var sale = IncrementalSaleFactory();
            // The factory takes no data, so the sale gets its record here, before others can find
            // it in the warehouse.
            sale.AssociateWith(data);
            IncrementalSales.Register(id, sale);
        }
        IncrementalSales.ResolvePending();
    }

    /// <summary>A chest of a kind that the design data no longer knows is left out.</summary>
    void FillChests()
    {
        // Player chests and free chests share one warehouse, player chests first. The key is the
        // chest's own id, not that of either dictionary.
        foreach (var data in DynamicModel.playerChests.Values.Concat(DynamicModel.freeChests.Values))
        {
            if (StaticModel.GetChest(data.templateId) is not { } template)
                continue;
            var chest = ChestFactory();
            chest.Init(data, template);
            Chests.Register(data.id, chest);
        }
        Chests.ResolvePending();
    }
}
