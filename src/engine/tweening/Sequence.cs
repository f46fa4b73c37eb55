namespace Orvanta.Engine;

/// <summary>
/// A timeline of tweens, intervals and callbacks. It is built in one go and starts with the next update, or in its turn when nested in
/// another sequence.
/// </summary>
public sealed class Sequence : Tween
{
    /// <summary>For <see cref="SetLoops"/>: until somebody ends it.</summary>
    public const int Forever = int.MaxValue;

    readonly EngineLog log;
    readonly List<Tween> steps = [];

    Action? completed;
    Action? killed;
    double length;
    double latestStart;
    double elapsed;
    int loops = 1;
    int round;
    int begun;
    bool hasBegun;
    bool isPaused;

    internal Sequence(EngineLog log) => this.log = log;

    /// <summary>A word for whoever looks at what is playing, such as "UI".</summary>
    public string? Id { get; private set; }

    /// <summary>What the sequence moves: <see cref="Tweens.Kill"/> ends everything that moves one target.</summary>
    public object? Target { get; private set; }

    public override double Duration => loops * length;

    /// <summary>Whether it is active and not paused.</summary>
    public bool IsPlaying => IsActive && !isPaused;

    /// <summary>Adds a step that begins when all steps before it have ended.</summary>
    public Sequence Append(Tween step) => Insert(length, step);

    public Sequence Append(Action callback) => Insert(length, callback);

    public Sequence AppendInterval(double seconds)
    {
        RequireUnbegun();
        length += seconds;
        return this;
    }

    /// <summary>Adds a step that begins together with the one added last.</summary>
    public Sequence Join(Tween step) => Insert(latestStart, step);

    public Sequence Join(Action callback) => Insert(latestStart, callback);

    /// <summary>Adds a step that begins a number of seconds after the sequence, beside whatever else runs then.</summary>
    public Sequence Insert(double seconds, Tween step)
    {
        RequireUnbegun();
        step.JoinAt(seconds, this);
        var place = steps.Count;
        while (place > 0 && steps[place - 1].Start > seconds)
            place--;
        steps.Insert(place, step);
        latestStart = seconds;
        length = Math.Max(length, seconds + step.Duration);
        return this;
    }

    public Sequence Insert(double seconds, Action callback) => Insert(seconds, new CallbackTween(callback));

    /// <summary>Plays the steps several times, each time from where the first began.</summary>
    public Sequence SetLoops(int times)
    {
        RequireUnbegun();
        loops = Math.Max(1, times);
        return this;
    }

    public Sequence SetId(string id)
    {
        Id = id;
        return this;
    }

    public Sequence SetTarget(object target)
    {
        Target = target;
        return this;
    }

    /// <summary>Sets a callback for when everything has been played, by itself or through <see cref="Complete"/>.</summary>
    public Sequence OnComplete(Action callback)
    {
        completed += callback;
        return this;
    }

    /// <summary>Sets a callback for when the sequence is killed before its end.</summary>
    public Sequence OnKill(Action callback)
    {
        killed += callback;
        return this;
    }

    /// <summary>Holds the sequence where it is. One that is part of another pauses with that one only.</summary>
    public void Pause() => isPaused = true;

    public void Play() => isPaused = false;

    /// <summary>Plays all that is left at once and in order, every callback included. An endless one ends with its current round.</summary>
    public void Complete()
    {
        if (IsActive)
            MoveTo(Duration);
    }

    /// <summary>Ends the sequence where it is: nothing that is left will happen.</summary>
    public void Kill()
    {
        if (!IsActive)
            return;

        IsActive = false;
        foreach (var step in steps)
            (step as Sequence)?.Kill();
        Notify(killed);
    }

    internal void Update(float delta)
    {
        if (IsPlaying && Parent is null)
            MoveTo(elapsed += delta);
    }

    internal override void JoinAt(double start, Sequence parent)
    {
        RequireUnbegun();
        base.JoinAt(start, parent);
    }

    internal override void MoveTo(double moment)
    {
        hasBegun = true;
        if (loops == Forever && moment >= Duration)
            loops = round + 1;

        try
        {
            PlayRounds(moment);
        }
        catch (Exception error)
        {
            log.Exception(error);
            Kill();
        }
    }

    internal override void Rewind()
    {
        base.Rewind();
        RewindSteps();
        round = 0;
    }

    void PlayRounds(double moment)
    {
        while (IsActive && moment >= round * length)
        {
            var isOver = moment >= (round + 1) * length;
            PlaySteps(isOver ? length : moment - round * length);
            if (!isOver || !IsActive)
                return;

            round++;
            if (round < loops && length > 0)
                RewindSteps();
            else
                Finish();
        }
    }

    /// <summary>Lets every step begin in its turn; those that run already get exactly as far as that moment first.</summary>
    void PlaySteps(double moment)
    {
        while (IsActive && begun < steps.Count && steps[begun].Start <= moment)
        {
            MoveBegunSteps(steps[begun].Start);
            if (IsActive)
                steps[begun++].MoveTo(0);
        }

        MoveBegunSteps(moment);
    }

    void MoveBegunSteps(double moment)
    {
        for (var i = 0; i < begun && IsActive; i++)
        {
            if (steps[i].IsActive)
                steps[i].Reach(moment);
        }
    }

    void RewindSteps()
    {
        while (begun > 0)
            steps[--begun].Rewind();
    }

    void Finish()
    {
        IsActive = false;
        Notify(completed);
    }

    void Notify(Action? listeners)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                listener();
            }
            catch (Exception error)
            {
                log.Exception(error);
            }
        }
    }

    void RequireUnbegun()
    {
        if (hasBegun || Parent is not null || !IsActive)
            throw new InvalidOperationException("A sequence is built before it plays or becomes part of another.");
    }
}
