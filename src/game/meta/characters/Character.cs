namespace Orvanta.Core;

/// <summary>A character that the player owns, together with its kind.</summary>
public sealed class Character(CharacterStaticModel template, CharacterDynamicModel data) : IModel
{
    public CharacterStaticModel Template { get; set; } = template;

    public CharacterDynamicModel Data { get; set; } = data;

    /// <summary>Set by the warehouse; nothing for a character that stays what it is.</summary>
    public Character? EvolutionTarget { get; set; }

    public string Id
    {
        get => Data.id;
        set => Data.id = value;
    }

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
}
