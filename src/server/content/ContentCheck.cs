namespace Orvanta.Kinetra.Server;

/// <summary>Finds what would stall or break the game in its design data, before a player does. Each feature brings its rules.</summary>
public static class ContentCheck
{
    static readonly ContentRule[] Rules =
    [
        .. StartRules.All,
        .. QuestRules.All,
        .. DialogRules.All,
        .. ShopRules.All,
        .. BoosterRules.All,
        .. CityRules.All,
        .. CompositionRules.All,
        .. ProductionRules.All,
        .. ResearchRules.All,
        .. StaffRules.All,
        .. SpecialEventRules.All,
    ];

    /// <summary>One line for each fault; none when the game can play with this data.</summary>
    /// <remarks>The rules read only records of the right form: to them, a number is a number.</remarks>
    public static IReadOnlyList<string> FindFaults(GameContent content) =>
        RecordForms.FindFaults(content).ToList() is { Count: > 0 } malformed ? malformed : [.. Rules.SelectMany(rule => rule(content))];
}
