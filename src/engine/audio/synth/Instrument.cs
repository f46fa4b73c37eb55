using Newtonsoft.Json;

namespace Orvanta.Engine.Synthesis;

/// <summary>How an instrument of the studio's orchestra sounds, as its recipe describes it.</summary>
sealed record Instrument
{
    /// <summary>Loudness against the others, in decibels.</summary>
    public float Level { get; init; }

    /// <summary>Its place on the stage, from -1 (left) to 1 (right).</summary>
    public float Pan { get; init; }

    /// <summary>How much of it goes to the room's reverberation, from 0 to 1.</summary>
    public float Room { get; init; }

    /// <summary>The lowest note of its range when it plays from chord symbols, and the one that an "x" strikes.</summary>
    public string From { get; init; } = "C4";

    [JsonRequired]
    public required Layer[] Layers { get; init; }
}

enum Wave { Sine, Triangle, Saw, Square, Noise, String }

enum FilterKind { None, Low, Band, High }

/// <summary>One of the sounds that an instrument stacks to make a note. Times are in seconds.</summary>
sealed record Layer
{
    public Wave Wave { get; init; }

    public float Level { get; init; } = 1;

    public float Pan { get; init; }

    /// <summary>Pitch as a multiple of the note's.</summary>
    public float Ratio { get; init; } = 1;

    /// <summary>Hundredths of a semitone above the note.</summary>
    public float Detune { get; init; }

    public float Attack { get; init; } = 0.004f;

    /// <summary>Time in which the sound falls from its peak to a thousandth above <see cref="Sustain"/>.</summary>
    public float Decay { get; init; } = 1;

    /// <summary>Level, from 0 to 1, at which a held note stays.</summary>
    public float Sustain { get; init; }

    /// <summary>Time in which the note dies away after its end.</summary>
    public float Release { get; init; } = 0.2f;

    /// <summary>Semitones away from the note at which the sound begins, and the time it takes to arrive.</summary>
    public float Glide { get; init; }

    public float GlideTime { get; init; } = 0.1f;

    /// <summary>Depth in semitones; it grows over the first third of a second.</summary>
    public float Vibrato { get; init; }

    /// <summary>Depth from 0 to 1 of the swell in loudness.</summary>
    public float Tremolo { get; init; }

    /// <summary>Swings a second of vibrato and tremolo.</summary>
    public float Rate { get; init; } = 5;

    /// <summary>Bell and reed colors: a second wave at this multiple of the pitch bends the first by <see cref="BendDepth"/>.</summary>
    public float Bend { get; init; }

    public float BendDepth { get; init; }

    /// <summary>Time in which the bending fades.</summary>
    public float BendDecay { get; init; } = 1;

    public FilterKind Filter { get; init; }

    /// <summary>Where the filter works, in hertz, for an A4.</summary>
    public float Cutoff { get; init; } = 2000;

    /// <summary>How far the filter follows the pitch: 0 stays, 1 moves along with it.</summary>
    public float Follow { get; init; }

    /// <summary>Octaves away from <see cref="Cutoff"/> at which the filter begins, and the time it takes to arrive.</summary>
    public float Sweep { get; init; }

    public float SweepTime { get; init; } = 0.1f;

    /// <summary>Sharpness of the filter: 0.7 is plain, 10 rings.</summary>
    public float Resonance { get; init; } = 0.7f;
}
