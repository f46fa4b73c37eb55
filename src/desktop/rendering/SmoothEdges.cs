namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>Smoothed edges on the lot, where there is a graphics card. They are given up when it can't draw them fast enough.</summary>
sealed class SmoothEdges
{
    const double SlowFrame = .025;
    const int Patience = 12;

    int slowFrames;

    public bool IsOn { get; private set; } = !OpenGl.IsSoftware();

    /// <summary>Learns how long a frame has taken to draw.</summary>
    public void Judge(double seconds)
    {
        slowFrames = seconds > SlowFrame ? slowFrames + 1 : 0;
        IsOn &= slowFrames < Patience;
    }
}
