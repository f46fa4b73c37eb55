namespace Orvanta.Core;

/// <summary>A kind of character and how it grows.</summary>
/// <remarks>The list properties return copies, so that callers can't change the design data.</remarks>
public sealed class CharacterStaticModel
{
    public string id = "";
    public string name = "";
    public string view = "";
    public int rarity;

    /// <summary>The level that stands at the end of the curves; at least 1.</summary>
    public int max_level = 1;

    public string[] evolution_items = [];
    public int[] evolution_quantity = [];
    public string[] evolution_resources = [];
    public int[] evolution_amounts = [];

    /// <summary>What the character evolves into; empty when it stays what it is.</summary>
    public string evolution_target = "";

    public int[] experience_required = [];
    public string exp_curve = "";

    /// <summary>Hit points at the start and at the end of the curve.</summary>
    public int[] hp = [];

    public string hp_curve = "";

    public string[] EvolutionItems => [.. evolution_items];

    public int[] EvolutionQuantity => [.. evolution_quantity];

    public string[] EvolutionResources => [.. evolution_resources];

    public int[] EvolutionAmount => [.. evolution_amounts];

    public int[] ExperienceRequired => [.. experience_required];

    public int[] HP => [.. hp];
}

/// <summary>A curve by which values grow with the level, in fractions from 0 to 1.</summary>
public sealed class LevelingStaticModel
{
    public string id = "";
    public float[] curve = [];

    public float[] Curve => [.. curve];
}
