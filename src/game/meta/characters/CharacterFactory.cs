namespace Orvanta.Core;

/// <summary>Makes characters; a game with its own kind of character brings its own factory.</summary>
public interface ICharacterFactory<out TCharacter, in TStaticModel, in TDynamicModel>
{
    TCharacter Create(TStaticModel template, TDynamicModel data);
}

/// <summary>Gives a character the leveling curves and those of its inventories that exist.</summary>
public sealed class CharacterFactory(IGameStaticModel gameStaticModel, IWarehouse<Inventory> inventoryWarehouse, EngineLog log)
    : ICharacterFactory<Character, CharacterStaticModel, CharacterDynamicModel>
{
    public Character Create(CharacterStaticModel template, CharacterDynamicModel data)
    {
        var inventories = new Dictionary<string, Inventory>();
        foreach (var id in data.inventories ?? [])
            if (inventoryWarehouse.Find(id) is { } inventory)
                inventories[inventory.TemplateId] = inventory;
        return new Character(template, data, gameStaticModel.GetLeveling(), inventories, log);
    }
}
