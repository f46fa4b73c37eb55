/*
 * Counts down a randomly drawn time frame by frame and finishes its action once none is left.
 */
namespace Orvanta.Engine;

/// <summary>Lets a while pass, drawn between two lengths in seconds.</summary>
public sealed class WaitAction(Setting<float> min, Setting<float> max) : StateAction
{
    float left;

    public WaitAction(Setting<float> seconds) : this(seconds, seconds)
    {
    }

    [Inject]
    Random Random { get; set; } = Random.Shared;

    /// <summary>
    /// Settings are read on each entry; 5 and 10 with a draw of 0.5 give 7.5.
    /// </summary>
    protected internal override void OnEnter() => left = float.Lerp(min.Value, max.Value, Random.NextSingle());

    protected internal override void OnUpdate(float delta)
    {
        left -= delta;
        if (left <= 0)
            Finish();
    }
}
