namespace Orvanta.Engine;

/// <summary>An asynchronous load or unload of a scene. A routine can yield it.</summary>
public sealed class SceneLoading : Wait
{
    /// <summary>0 to 1.</summary>
    public float Progress { get; internal set; }

    public bool IsDone { get; internal set; }

    /// <summary>Building the scene threw an exception, which was logged.</summary>
    public bool HasFailed { get; internal set; }

    internal override bool IsOver(GameTime time) => IsDone;
}
