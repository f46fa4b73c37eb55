namespace Orvanta.Core.Game.Base.Model.Inbox;

public sealed class Message
{
    public enum MessageType { NONE, MESSAGE, REWARDS, GACHA, FRIEND_REQUEST, MESSAGE_FROM }

    public string id = "";
    public string from = "";
    public string type = "";
    public TextType title = new();

    /// <summary>Messages are ordered by it.</summary>
    public int expiration;

    public BodyType body = new();
    public string gacha = "";
}

/// <summary>A text by key, or with its translations.</summary>
public sealed class TextType
{
    /// <summary><see cref="key"/> names a text of the game; otherwise the translations hold it.</summary>
    public bool translate;

    public string? key;

    /// <summary>By language code.</summary>
    public Dictionary<string, string> translations = [];
}

public sealed class BodyType
{
    public TextType text = new();
    public GachaPrizesModel[] loot = [];
    public Dictionary<string, string> extra = [];
}
