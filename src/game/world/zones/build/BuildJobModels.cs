namespace Orvanta.Zones;

public sealed class BuildJobModel(float[] speedFactors, float duration)
{
    public float[] speedFactors { get; } = speedFactors;

    /// <summary>Seconds of work at normal speed.</summary>
    public float duration { get; } = duration;

    public float timeElapsed { get; set; }

    public int speedLevel { get; set; }
}

/// <summary>A build as it is stored with its zone.</summary>
public sealed class BuildJobSaveModel
{
    public float duration;
    public float timeElapsed;
    public int speedLevel;
}
