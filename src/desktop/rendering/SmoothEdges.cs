namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>
/// Decides whether the lot is multisampled. Multisampling is turned off when frames are too slow, and retried once, since start-up may
/// have been the cause. A software renderer starts without it.
/// </summary>
/// <param name="refreshRate">The screen's; 0 or 1 if it is unknown.</param>
sealed class SmoothEdges(bool hasGraphicsCard, int refreshRate)
{
    /// <summary>In refreshes of the screen: with vsync, a frame never takes less than one.</summary>
    const double SlowFrame = 1.5, QuickFrame = 1.05;

    /// <summary>In seconds. Many drivers hold a frame back for a second when nobody sees it.</summary>
    const double HeldFrame = .9;

    const int Patience = 12, Proof = 60;

    /// <summary>60 frames a second are enough on any screen.</summary>
    readonly int frameRate = refreshRate is > 1 and < 60 ? refreshRate : 60;

    int slowFrames, quickFrames;
    bool hasChance = true;

    public bool IsOn { get; private set; } = hasGraphicsCard;

    /// <summary>Takes the duration of the last frame into account.</summary>
    /// <param name="isWhole">Whether it drew the whole lot. The others are quick anywhere, and prove nothing.</param>
    public void Judge(double seconds, bool isWhole)
    {
        if (seconds > HeldFrame)
            return;
        var refreshes = seconds * frameRate;
        slowFrames = refreshes > SlowFrame ? slowFrames + 1 : 0;
        if (isWhole)
            quickFrames = refreshes < QuickFrame ? quickFrames + 1 : 0;
        if (IsOn)
            IsOn = slowFrames < Patience;
        else if (hasChance && quickFrames >= Proof)
            (IsOn, hasChance) = (true, false);
    }
}
