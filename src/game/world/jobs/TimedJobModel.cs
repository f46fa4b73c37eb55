/*
 * Holds a job's data, of which id, duration and effects are fixed while the controller moves the
 * time on. The save model carries times and speed factor, but neither id nor effects.
 */
namespace Orvanta.TimedJobs;

public sealed class TimedJobModel(int id, float duration, ITimedJobEffect[] effects)
{
    public const float DEFAULT_SPEED_FACTOR = 1;

    public int id { get; } = id;

    /// <summary>Seconds.</summary>
    public float duration { get; } = duration;

    public ITimedJobEffect[] effects { get; } = effects;

    public float timeElapsed { get; set; }

    public float speedFactor { get; set; } = DEFAULT_SPEED_FACTOR;
}

public sealed class TimedJobSaveModel
{
    public float duration;
    public float timeElapsed;
    public float speedFactor;
}
