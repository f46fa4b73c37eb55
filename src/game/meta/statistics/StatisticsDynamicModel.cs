namespace Orvanta.Core;

/// <summary>A counter of the player's progress that the server keeps.</summary>
public sealed class StatisticsDynamicModel
{
    public string id = null!;
    public int int_value;
    public string string_value = null!;

    public int GetIntValue() => int_value;

    public string GetStringValue() => string_value == "" ? int_value.ToString() : string_value;
}
