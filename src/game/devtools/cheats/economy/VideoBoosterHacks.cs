/*
 * Boosters are driven directly through their controllers, and only a new random one is asked of
 * the service. Every loop runs over a fresh snapshot from Boosters.
 */
using Orvanta.Kinetra.Modules.VideoBoosters;

namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>Offers, claims and dismisses boosters without waiting and without a video.</summary>
public sealed class VideoBoosterHacks : Hacks
{
    /// <summary>
    /// Passed to Tick as the elapsed time, so one call stands for the whole wait.
    /// </summary>
    const float LongerThanAnyDelay = 100_000;

    [Inject]
    IVideoBoosterSystem BoosterSystem { get; set; } = null!;

    [Inject]
    KinetraVideoBoosterService BoosterService { get; set; } = null!;

    /// <summary>A copy, since claiming or dismissing a booster changes the list.</summary>
    List<VideoBoosterController> Boosters => [.. BoosterSystem.VideoBoosterControllers];

    public void ActivateNewRandomBooster() => BoosterService.ActivateNewBooster();

    public void AdvanceBoosters() => Boosters.ForEach(booster => booster.Tick(LongerThanAnyDelay));

    public void ClaimBoosters()
    {
        // The filter is evaluated lazily, so availability is checked just before each claim and
        // not once for all.
        foreach (var booster in Boosters.Where(booster => booster.IsAvailable))
            booster.Claim();
    }

    public void DismissBooster() => Boosters.ForEach(booster => booster.Dismiss());

    public void ListActiveBoosters() =>
        Log.Error("#HACK# Active video boosters:\n" + string.Concat(Boosters.Select(booster => $"- {booster.StaticModel.id}\n")));
}
