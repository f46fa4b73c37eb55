namespace Orvanta.Engine;

/// <summary>
/// A playing clip. The main thread owns its clock and writes its flags; the audio thread owns the reader and only reads the flags, so
/// neither blocks the other.
/// </summary>
sealed class Voice(AudioClip clip, AudioMixerGroup group, float volume, bool loop)
{
    /// <summary>Seconds that the device may lag behind the clock before a finished voice is removed.</summary>
    const float Grace = 0.5f;

    volatile float volume = volume;
    volatile bool paused;
    volatile bool stopped;
    volatile bool silent;

    double elapsed;
    double overFor;
    IClipReader? reader;

    /// <summary>Where the last buffer left off; below 0 before the first.</summary>
    float gain = -1;

    internal float Volume { set => volume = value; }

    internal bool IsPaused { get => paused; set => paused = value; }

    /// <summary>Over by the clock.</summary>
    internal bool IsOver => stopped || (!loop && elapsed >= clip.Length);

    /// <summary>Nothing more will come out of it.</summary>
    internal bool IsDone => silent || overFor > Grace;

    internal void Stop() => stopped = true;

    internal void Advance(double seconds)
    {
        if (IsOver)
            overFor += seconds;
        else if (!paused)
            elapsed += seconds;
    }

    /// <summary>Adds the next samples to the mix. Volume, pause and stop glide over the length of the buffer: no clicks.</summary>
    internal void Mix(Span<float> mix, Span<float> scratch, bool isSuspended)
    {
        var isHeld = paused || stopped || isSuspended;
        if (silent || (isHeld && gain <= 0))
        {
            silent |= stopped;
            return;
        }

        reader ??= clip.Open(loop);
        silent = !reader.Read(scratch);
        var target = isHeld ? 0 : volume * group.Gain;
        var from = gain < 0 ? target : gain;
        var step = (target - from) / scratch.Length;
        for (var i = 0; i < scratch.Length; i++)
            mix[i] += scratch[i] * (from + step * i);

        gain = target;
    }
}
