namespace Orvanta.Kinetra.Modules.Dialogs;

/// <summary>How a script has last shown somebody.</summary>
public sealed record CharacterData(string Character, eCharacterAlignment Position, bool Flipped, string Expression, bool Focus);

/// <summary>What the lines of one script know of each other: who speaks, and how everybody stands.</summary>
public sealed class CommonCommandModel
{
    /// <summary>The narrator, who has no face.</summary>
    public const string CHARACTER_NONE = "NONE";

    public const string DefaultExpression = "TALK_01";

    public string LastCharacter { get; private set; } = "";

    public Dictionary<string, CharacterData> CharacterStatus { get; } = [];

    /// <summary>Somebody who has not appeared yet stands on the left and talks.</summary>
    public CharacterData GetCharacter(string name) => CharacterStatus.GetValueOrDefault(name)
        ?? new CharacterData(name, eCharacterAlignment.Left, Flipped: false, DefaultExpression, Focus: true);

    public void SetCharacter(string name, CharacterData data) => (CharacterStatus[name], LastCharacter) = (data, name);
}
