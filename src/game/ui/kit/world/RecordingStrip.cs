using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>Film that runs through the camera. What is still to be shot lies in the dark.</summary>
public sealed class RecordingStrip : UIObject
{
    readonly ScrollingStrip film;
    readonly Image unexposed = new() { Color = Palette.Ink.Fade(.75f), Fill = ImageFill.FromRight, Radius = 8 };

    /// <param name="longest">The width that it never exceeds.</param>
    /// <param name="height">Its own.</param>
    public RecordingStrip(float longest, float height) : base("RecordingStrip")
    {
        Add((film = new ScrollingStrip(longest, height)).Filling());
        Add(new UIObject("Unexposed") { new Canvas(), unexposed }.Filling());
        this.High(height);
    }

    /// <summary>0 to 1.</summary>
    public float Progress
    {
        get => 1 - unexposed.FillAmount;
        set => unexposed.FillAmount = 1 - value;
    }

    public void Scroll(float distance) => film.Scroll(distance);
}
