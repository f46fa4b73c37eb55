namespace Orvanta.Kinetra.Modules.VideoProfits;

/// <summary>How much more the studio earns after a video, and for how long.</summary>
public sealed class VideoProfitsStaticModel
{
    public string id = "VIDEO_PROFITS";

    /// <summary>A fraction: 0.5 is half as much again.</summary>
    public float bonus = 0.5f;

    /// <summary>Seconds that each video adds.</summary>
    public float timePerStep = 1800;

    /// <summary>Seconds that can be gathered at most.</summary>
    public float timeLimit = 21600;
}
