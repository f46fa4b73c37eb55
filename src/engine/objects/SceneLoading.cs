namespace Orvanta.Engine;

/// <summary>A scene on its way in or out. A routine can wait for it.</summary>
public sealed class SceneLoading : Wait
{
    /// <summary>0 to 1.</summary>
    public float Progress { get; internal set; }

    public bool IsDone { get; internal set; }

    internal override bool IsOver(GameTime time) => IsDone;
}
