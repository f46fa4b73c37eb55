namespace Orvanta.Engine;

/// <summary>What a routine waits for before its next step. Yielding nothing waits for the next frame.</summary>
public abstract class Wait
{
    /// <summary>The end of this frame, when everything has moved and layouts are done.</summary>
    public static Wait EndOfFrame { get; } = new EndOfFrameWait();

    /// <summary>Seconds of game time. Once they are over, the same wait can be yielded again.</summary>
    public static Wait Seconds(double seconds) => new TimeWait(seconds);

    public static Wait Until(Func<bool> isTrue) => new ConditionWait(isTrue);

    internal abstract bool IsOver(GameTime time);

    sealed class EndOfFrameWait : Wait
    {
        internal override bool IsOver(GameTime time) => true;
    }

    sealed class TimeWait(double seconds) : Wait
    {
        double end = double.NaN;

        internal override bool IsOver(GameTime time)
        {
            if (double.IsNaN(end))
                end = time.Now + seconds;
            if (time.Now < end)
                return false;
            end = double.NaN;
            return true;
        }
    }

    sealed class ConditionWait(Func<bool> isTrue) : Wait
    {
        internal override bool IsOver(GameTime time) => isTrue();
    }
}
