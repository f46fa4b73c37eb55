namespace Orvanta.Engine;

/// <summary>Everything that moves by itself: menus that slide in, numbers that count up, people who turn around.</summary>
public sealed class Tweens(EngineLog log)
{
    readonly List<Sequence> playing = [];

    /// <summary>A new, empty sequence. It begins at the next update, so there is time to fill it.</summary>
    public Sequence Sequence()
    {
        var sequence = new Sequence(log);
        playing.Add(sequence);
        return sequence;
    }

    /// <summary>Plays a single tween.</summary>
    public Sequence Play(Tween tween) => Sequence().Append(tween);

    /// <summary>Leads a single value from what it is at the next update to its end.</summary>
    public Sequence To<T>(Func<T> get, Action<T> set, T end, double duration, Ease ease = default) =>
        Play(Tween.To(get, set, end, duration, ease));

    /// <summary>Kills every sequence that moves this target.</summary>
    public void Kill(object target)
    {
        for (var i = playing.Count - 1; i >= 0; i--)
        {
            if (playing[i].Parent is null && playing[i].Target == target)
                playing[i].Kill();
        }
    }

    /// <summary>Plays on by one frame.</summary>
    public void Update(float delta)
    {
        var count = playing.Count;
        for (var i = 0; i < count; i++)
            playing[i].Update(delta);

        playing.RemoveAll(static sequence => !sequence.IsActive || sequence.Parent is not null);
    }
}
