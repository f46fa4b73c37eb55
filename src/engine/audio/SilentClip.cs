namespace Orvanta.Engine;

/// <summary>A clip that nobody hears: it stands in for a sound that is missing, and for songs where only their length counts.</summary>
public sealed class SilentClip(string name, float length = 0) : AudioClip(name, length), IClipReader
{
    public override float[] Render() => new float[(int)(Length * SampleRate) * 2];

    internal override IClipReader Open(bool loop) => this;

    bool IClipReader.Read(Span<float> stereo)
    {
        stereo.Clear();
        return false;
    }
}
