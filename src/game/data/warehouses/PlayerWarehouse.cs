namespace Orvanta.Core;

/// <summary>The players, each with the characters that they own.</summary>
public sealed class PlayerWarehouse(IWarehouse<Character> characters, EngineLog log) : DataWarehouse<Player>(log)
{
    /// <summary>Starts from nothing each time, so that a second try doubles nobody.</summary>
    protected override bool Resolve(Player model)
    {
        var owned = model.Data.ownedCharactersId ?? [];
        model.OwnedCharacters.Clear();
        model.OwnedCharacters.AddRange(owned.Select(characters.Find).OfType<Character>());
        return model.OwnedCharacters.Count == owned.Length;
    }
}
