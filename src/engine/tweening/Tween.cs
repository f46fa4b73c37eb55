namespace Orvanta.Engine;

/// <summary>
/// Something that changes over a stretch of time: one value, or a whole <see cref="Sequence"/> of changes.
/// By itself it only says what will happen; a sequence plays it.
/// </summary>
public abstract class Tween
{
    /// <summary>Seconds from its first moment to its last.</summary>
    public abstract double Duration { get; }

    /// <summary>Whether anything of it is still to come.</summary>
    public bool IsActive { get; private protected set; } = true;

    /// <summary>The sequence that plays it, if it is part of one.</summary>
    internal Sequence? Parent { get; private set; }

    /// <summary>When its turn comes, in the seconds of its <see cref="Parent"/>.</summary>
    internal double Start { get; private set; }

    /// <summary>Leads a value from what it is when the tween's turn comes to its end.</summary>
    public static Tween To<T>(Func<T> get, Action<T> set, T end, double duration, Ease ease = default) =>
        new ValueTween<T>(get, set, end, duration, ease);

    /// <summary>Counts from one value to another and hands every step to <paramref name="update"/>.</summary>
    public static Tween Between<T>(T start, T end, double duration, Action<T> update, Ease ease = default) =>
        new ValueTween<T>(() => start, update, end, duration, ease);

    internal virtual void JoinAt(double start, Sequence parent)
    {
        if (Parent is not null)
            throw new InvalidOperationException("A tween can be part of one sequence only.");

        (Start, Parent) = (start, parent);
    }

    /// <summary>Plays on to a moment of the parent's time.</summary>
    internal void Reach(double moment) => MoveTo(moment >= Start + Duration ? Duration : moment - Start);

    /// <summary>Plays on to a moment of its own time.</summary>
    internal abstract void MoveTo(double moment);

    /// <summary>Goes back to where it began, to be played once more.</summary>
    internal virtual void Rewind() => IsActive = true;
}
