using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.VideoBoosters;

/// <summary>Keeps one booster going: when it is claimed or dismissed, one of another kind follows.</summary>
public sealed class KinetraVideoBoosterService(
    IVideoBoosterSystem boosterSystem, IVideoBoosterStaticModelsService staticModels, Random random) : ITickable
{
    bool isDrawing;
    bool mustDrawAgain;

    public bool HasAnyBooster => CurrentBooster is not null;

    public VideoBoosterController? CurrentBooster { get; private set; }

    public void ActivateNewBooster()
    {
        // A booster may dismiss itself while it is being made, which leads back here.
        if (isDrawing || CurrentBooster is { IsAvailable: true })
            return;

        isDrawing = true;
        var ids = ShuffledCandidates();
        CurrentBooster = ids.Select(boosterSystem.CreateVideoBooster)
            .FirstOrDefault(booster => booster.Model.status != VideoBoosterModel.eStatus.DISMISSED);
        (isDrawing, mustDrawAgain) = (false, CurrentBooster is null && ids.Length > 0);
    }

    /// <summary>The old booster is still in the system when the new one is drawn, which rules out its kind.</summary>
    public void OnBoosterClaimedOrDismissed(VideoBoosterController controller)
    {
        ActivateNewBooster();
        boosterSystem.RemoveVideoBooster(controller);
    }

    void ITickable.Tick()
    {
        if (mustDrawAgain)
            ActivateNewBooster();
    }

    string[] ShuffledCandidates()
    {
        var all = staticModels.BoosterIds;
        var unused = all.Except(boosterSystem.VideoBoosterControllers.Select(booster => booster.StaticModel.id)).ToArray();
        var candidates = unused.Length > 0 ? unused : [.. all];
        random.Shuffle(candidates);
        return candidates;
    }
}
