namespace Orvanta.Engine;

/// <summary>A sound or a song that a source can play. Its samples are synthesized lazily.</summary>
public abstract class AudioClip(string name, float length)
{
    /// <summary>Frames a second of every clip and of the output.</summary>
    public const int SampleRate = 44100;

    public string Name { get; } = name;

    /// <summary>Length in seconds.</summary>
    public float Length { get; } = length;

    /// <summary>The clip, or its first seconds, as left and right samples in turn: for export and checks, not for playing.</summary>
    public float[] Render(float seconds = float.MaxValue) => Render((int)(Math.Min(seconds, Length) * SampleRate));

    private protected abstract float[] Render(int frames);

    /// <summary>Synthesizes and caches the samples, if that is not done yet.</summary>
    internal virtual void Prepare()
    {
    }

    /// <summary>A reader from the start of the clip; a looping one wraps around.</summary>
    internal abstract IClipReader Open(bool loop);
}

/// <summary>Streams a clip from its start to its end.</summary>
interface IClipReader
{
    /// <summary>Fills the buffer, with silence where the clip has nothing; false once the clip is over.</summary>
    bool Read(Span<float> stereo);
}
