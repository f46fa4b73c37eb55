namespace Orvanta.Engine;

/// <summary>A sound or a song that a source can play. Its samples are made when they are first heard, not before.</summary>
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

    /// <summary>Makes what the clip needs before it can sound, if that is not done yet.</summary>
    internal virtual void Prepare()
    {
    }

    /// <summary>A run through the clip; in a loop its end joins its start.</summary>
    internal abstract IClipReader Open(bool loop);
}

/// <summary>One run through a clip, from its start to its end.</summary>
interface IClipReader
{
    /// <summary>Fills the buffer, with silence where the clip has nothing; false once the clip is over.</summary>
    bool Read(Span<float> stereo);
}
