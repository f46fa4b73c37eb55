namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>
/// Whether the lot is drawn with smoothed edges. They are given up when frames take too long, and tried again once: the
/// machine may have been busy with the start. Where the processor has to draw, it proves first that it has time to spare.
/// </summary>
sealed class SmoothEdges(bool hasGraphicsCard)
{
    const double SlowFrame = .025;

    /// <summary>A screen that sets the pace never lets frames be shorter than a sixtieth of a second.</summary>
    const double QuickFrame = .0175;

    const int Patience = 12, Proof = 60;

    int slowFrames, quickFrames;
    bool hasChance = true;

    public bool IsOn { get; private set; } = hasGraphicsCard;

    /// <summary>Learns how long a frame has taken to draw.</summary>
    public void Judge(double seconds)
    {
        slowFrames = seconds > SlowFrame ? slowFrames + 1 : 0;
        quickFrames = seconds < QuickFrame ? quickFrames + 1 : 0;
        if (IsOn)
            IsOn = slowFrames < Patience;
        else if (hasChance && quickFrames >= Proof)
            (IsOn, hasChance) = (true, false);
    }
}
