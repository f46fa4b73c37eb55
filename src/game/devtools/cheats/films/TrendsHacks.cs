using Orvanta.Kinetra.Modules.Trends;

namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>Shows what audiences want to see at the moment.</summary>
public sealed class TrendsHacks : Hacks
{
    [Inject]
    ITrendService Trends { get; set; } = null!;

    public void ShowThematicTrends() => Log.Info(
        "#HACK# Thematic trends:\n" + string.Concat(Trends.Trends.Select(trend => $"Thematic = {trend.Key}, Value = {trend.Value}\n")));
}
