namespace Orvanta.Engine;

/// <summary>A clip that nobody hears: it stands in for a sound that is missing, and for songs where only their length counts.</summary>
public sealed class SilentClip(string name, float length = 0) : AudioClip(name, length), IClipReader
{
    private protected override float[] Render(int frames) => new float[frames * 2];

    internal override IClipReader Open(bool loop) => this;

    bool IClipReader.Read(Span<float> stereo)
    {
        stereo.Clear();
        return false;
    }
}
