using Orvanta.Core;

namespace Orvanta.RPG.Stats;

/// <summary>What a stat measures. A game may add types of its own.</summary>
public class StatType(string name) : EnumBaseType(name)
{
    public static readonly StatType NONE = new(nameof(NONE));
    public static readonly StatType HP = new(nameof(HP));
    public static readonly StatType MAX_HP = new(nameof(MAX_HP));

    public override EnumBaseType GetDefaultValue() => NONE;
}
