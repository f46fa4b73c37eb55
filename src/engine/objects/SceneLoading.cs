namespace Orvanta.Engine;

/// <summary>A scene on its way in or out. A routine can wait for it.</summary>
public sealed class SceneLoading : Wait
{
    /// <summary>0 to 1.</summary>
    public float Progress { get; internal set; }

    public bool IsDone { get; internal set; }

    /// <summary>The scene could not be built, for a reason that stands in the log.</summary>
    public bool HasFailed { get; internal set; }

    internal override bool IsOver(GameTime time) => IsDone;
}
