namespace Orvanta.Core.Game.Base.Model.Inbox;

/// <summary>Something that the server has sent to the player.</summary>
public sealed class Message
{
    public enum MessageType { NONE, MESSAGE, REWARDS, GACHA, FRIEND_REQUEST, MESSAGE_FROM }

    public string id = "";
    public string from = "";
    public string? type = "";
    public TextType title = new();

    /// <summary>Messages are ordered by it.</summary>
    public int expiration;

    public BodyType body = new();
    public string gacha = "";

    /// <summary><see cref="MessageType.NONE"/> for a type that the game doesn't know.</summary>
    public new MessageType GetType()
    {
        try
        {
            return EnumBaseType.Parse<MessageType>(type ?? "");
        }
        catch (EnumBaseParseException)
        {
            return MessageType.NONE;
        }
    }
}

/// <summary>A text by key, or with its translations.</summary>
public sealed class TextType
{
    const string DefaultSheet = "MESSAGES";
    const string FallbackLanguage = "EN";

    /// <summary><see cref="key"/> names a text of the game; otherwise the translations hold it.</summary>
    public bool translate;

    /// <summary>"SHEET/KEY", or a key of the default sheet.</summary>
    public string? key;

    /// <summary>By language code.</summary>
    public Dictionary<string, string> translations = [];

    /// <summary>In the player's language; in English when there is no such translation, and empty without that too.</summary>
    public string GetText()
    {
        var texts = GameLanguage.Texts;
        if (!translate)
            return translations.GetValueOrDefault(texts.Language) ?? translations.GetValueOrDefault(FallbackLanguage, "");
        if (!string.IsNullOrEmpty(key))
            return key.Split('/') is [var sheet, var name, ..] ? texts.Get(name, sheet) : texts.Get(key, DefaultSheet);

        Debug.EngineLog.Info("#InBox# The translation key of the title is empty or null, but the 'translate' field is set to true.");
        return "";
    }
}

public sealed class BodyType
{
    public TextType text = new();
    public GachaPrizesModel[] loot = [];
    public Dictionary<string, string> extra = [];
}
