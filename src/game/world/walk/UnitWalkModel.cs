namespace Orvanta.UnitWalk;

/// <summary>The legs that one unit still has before it, in a ring that has room for as many as it needs.</summary>
public sealed class UnitWalkModel(bool useCurves)
{
    public const int MAX_SEGMENTS = 2500;

    /// <summary>Room for a walk across the town.</summary>
    const int UsualLength = 64;

    public bool useCurves { get; } = useCurves;

    /// <summary>The leg that the unit is on.</summary>
    public int CurrentReadSegment { get; set; }

    /// <summary>The place for the next leg.</summary>
    public int CurrentWriterSegment { get; set; }

    public UnitWalkSegment[] Segments { get; set; } = new UnitWalkSegment[UsualLength];

    public UnitWalkSegment this[int index]
    {
        get => index % MAX_SEGMENTS is var at && at < Segments.Length ? Segments[at] : default;
        set
        {
            var at = index % MAX_SEGMENTS;
            if (at >= Segments.Length)
                Segments = Resized(Math.Min(MAX_SEGMENTS, Math.Max(at + 1, Segments.Length * 2)));
            Segments[at] = value;
        }
    }

    /// <summary>Adds a leg at the end. False when it has reached the one that the unit is on, and so overwrites the next.</summary>
    public bool Add(in UnitWalkSegment segment)
    {
        this[CurrentWriterSegment] = segment;
        CurrentWriterSegment = (CurrentWriterSegment + 1) % MAX_SEGMENTS;
        return CurrentWriterSegment != CurrentReadSegment;
    }

    /// <summary>Puts the current leg behind the unit.</summary>
    public void Advance()
    {
        this[CurrentReadSegment] = default;
        CurrentReadSegment = (CurrentReadSegment + 1) % MAX_SEGMENTS;
    }

    public void ResetSegments()
    {
        while (this[CurrentReadSegment].IsLive)
            Advance();
        (CurrentReadSegment, CurrentWriterSegment) = (0, 0);
    }

    public UnitWalkModel Copy() => new(useCurves)
    {
        CurrentReadSegment = CurrentReadSegment,
        CurrentWriterSegment = CurrentWriterSegment,
        Segments = Resized(Segments.Length),
    };

    UnitWalkSegment[] Resized(int length)
    {
        var resized = new UnitWalkSegment[length];
        Segments.CopyTo(resized, 0);
        return resized;
    }
}
