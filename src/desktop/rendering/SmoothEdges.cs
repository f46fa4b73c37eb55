namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>
/// Decides whether the lot is multisampled. Multisampling is turned off when frames are too slow, and retried once, since start-up may
/// have been the cause. A software renderer starts without it.
/// </summary>
sealed class SmoothEdges(bool hasGraphicsCard)
{
    const double SlowFrame = .025;

    /// <summary>With vsync, a frame never takes less than a sixtieth of a second.</summary>
    const double QuickFrame = .0175;

    const int Patience = 12, Proof = 60;

    int slowFrames, quickFrames;
    bool hasChance = true;

    public bool IsOn { get; private set; } = hasGraphicsCard;

    /// <summary>Takes the duration of the last frame into account.</summary>
    /// <param name="isWhole">Whether it drew the whole lot. The others are quick anywhere, and prove nothing.</param>
    public void Judge(double seconds, bool isWhole)
    {
        slowFrames = seconds > SlowFrame ? slowFrames + 1 : 0;
        if (isWhole)
            quickFrames = seconds < QuickFrame ? quickFrames + 1 : 0;
        if (IsOn)
            IsOn = slowFrames < Patience;
        else if (hasChance && quickFrames >= Proof)
            (IsOn, hasChance) = (true, false);
    }
}
