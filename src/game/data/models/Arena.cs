namespace Orvanta.Core;

/// <summary>A class of players by their rating.</summary>
public sealed class ArenaStaticModel
{
    public string id = "";
    public int min_elo;
    public int max_elo;

    /// <summary>The prize draw that a win in this arena grants.</summary>
    public string gacha_on_win = "";
}

public sealed class Arena(ArenaStaticModel template) : IModel
{
    public ArenaStaticModel Template => template;

    public string Id
    {
        get => template.id;
        set => template.id = value;
    }

    public int MinElo => template.min_elo;

    public int MaxElo => template.max_elo;

    public string GachaOnWinId => template.gacha_on_win;
}
