namespace Orvanta.Core;

/// <summary>What belongs to a player, by id.</summary>
public sealed class PlayerDynamicModel
{
    public string[] ownedCharactersId = null!;
    public string[] ownedItemsId = null!;
    public string[] ownedBuildingsId = null!;
}

/// <summary>A player with their characters; the warehouse brings them in.</summary>
public class Player
{
    public Player() { }

    public Player(PlayerDynamicModel data) => Init(data);

    public PlayerDynamicModel Data { get; private set; } = null!;

    public List<Character> OwnedCharacters { get; } = [];

    public virtual void Init(PlayerDynamicModel data) => Data = data;
}
