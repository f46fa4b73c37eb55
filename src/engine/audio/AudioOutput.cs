namespace Orvanta.Engine;

/// <summary>
/// Mixes all voices for the device. The main thread starts and stops clips and calls <see cref="Advance"/>; the audio thread calls <see
/// cref="Read"/>. They share a copy-on-write array, so there are no locks.
/// </summary>
public sealed class AudioOutput
{
    /// <summary>Seconds in which a clip does not start a second time: ten coins in one frame are one sound.</summary>
    const double Gap = 0.04;

    const int ChunkSize = 1024;

    readonly Dictionary<AudioClip, double> lastStarts = [];
    readonly float[] scratch = new float[ChunkSize];
    readonly SoftLimiter limiter = new();

    volatile Voice[] voices = [];
    volatile bool isSuspended;
    double now;

    /// <summary>Holds every voice where it is, as while the window is minimized.</summary>
    public bool IsSuspended { get => isSuspended; set => isSuspended = value; }

    /// <summary>Moves the clock of all that plays; once a frame, in real time.</summary>
    public void Advance(double seconds)
    {
        now += seconds;
        var anyDone = false;
        foreach (var voice in voices)
        {
            voice.Advance(seconds);
            anyDone |= voice.IsDone;
        }

        if (anyDone)
            voices = [.. voices.Where(voice => !voice.IsDone)];
    }

    /// <summary>Fills the device's buffer with left and right samples in turn, between -1 and 1.</summary>
    public void Read(Span<float> stereo)
    {
        stereo.Clear();
        for (var rest = stereo; rest.Length > 0; rest = rest[Math.Min(ChunkSize, rest.Length)..])
        {
            var chunk = rest[..Math.Min(ChunkSize, rest.Length)];
            foreach (var voice in voices)
                voice.Mix(chunk, scratch.AsSpan(0, chunk.Length), isSuspended);

            limiter.Apply(chunk);
        }
    }

    internal Voice Start(AudioClip clip, AudioMixerGroup group, float volume, bool loop)
    {
        var voice = new Voice(clip, group, volume, loop);
        voices = [.. voices, voice];
        return voice;
    }

    internal void StartOneShot(AudioClip clip, AudioMixerGroup group, float volume)
    {
        if (lastStarts.TryGetValue(clip, out var last) && now - last < Gap)
            return;

        lastStarts[clip] = now;
        Start(clip, group, volume, loop: false);
    }
}
