/*
 * Fixes the named colors that menus and painters share, as constants ready to use with no set-up.
 * Most stand in families: dark tones to write with, paper tones to write on, plums, and strong
 * colors for actions. A name ending in Lip is a darker partner, on all three channels, of the
 * color before that ending. Shadows paints its blurred images with one of these colors, so a
 * change here reaches what is drawn from them.
 */
using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>The studio's colors: cream paper, plum headers, and one strong color for each kind of action.</summary>
public static class Palette
{
    /// <summary>
    /// The digits run alpha, red, green, blue, so this is opaque with red 2E, green 21 and blue 48.
    /// The leading FF must stay: 0x2E2148 would have alpha 0 and paint nothing.
    /// </summary>
    public static readonly SKColor Ink = new(0xFF2E2148);
    public static readonly SKColor SecondInk = new(0xFF66557F);
    public static readonly SKColor White = SKColors.White;

    public static readonly SKColor Paper = new(0xFFFFFAF1);
    public static readonly SKColor Inset = new(0xFFF5EADB);
    public static readonly SKColor Locked = new(0xFFEDE3D6);
    public static readonly SKColor Line = new(0xFFE5D5C0);
    public static readonly SKColor PaperLip = new(0xFFD5C3AC);
    public static readonly SKColor Trough = new(0xFFE6D8C6);
    public static readonly SKColor Hint = new(0xFFFFEEC2);
    public static readonly SKColor HintInk = new(0xFF6B4A12);

    public static readonly SKColor PlumLight = new(0xFF4A3578);
    public static readonly SKColor Plum = new(0xFF3A2960);
    public static readonly SKColor PlumDeep = new(0xFF2A1C49);
    public static readonly SKColor Midnight = new(0xFF170E2C);
    public static readonly SKColor OnPlum = new(0xFFD9CCF2);
    /// <summary>
    /// Much lighter than Green, as this one and the next are read on a dark ground.
    /// </summary>
    public static readonly SKColor GainOnInk = new(0xFF8FE3B0);
    public static readonly SKColor LossOnInk = new(0xFFFFB3A3);

    public static readonly SKColor Coral = new(0xFFD23F2C);
    public static readonly SKColor CoralLip = new(0xFF9E2A1E);
    public static readonly SKColor Teal = new(0xFF0E7C78);
    public static readonly SKColor TealLip = new(0xFF0A5653);
    public static readonly SKColor Green = new(0xFF27824A);
    public static readonly SKColor GreenLip = new(0xFF185C32);
    public static readonly SKColor Gold = new(0xFFFFC03A);
    public static readonly SKColor GoldLip = new(0xFFD8901A);

    public static readonly SKColor Disabled = new(0xFFD9CFC9);
    public static readonly SKColor DisabledLip = new(0xFFBFB2AE);
    public static readonly SKColor DisabledInk = new(0xFF5F5560);

    public static readonly SKColor Photo = new(0xFF2D6FD0);
    public static readonly SKColor Sound = new(0xFF8450C8);
    public static readonly SKColor Script = new(0xFFF5A524);
    public static readonly SKColor Effects = new(0xFFD03570);

    /// <summary>
    /// Kept opaque, because Shadows fades the finished image by each shadow's own opacity;
    /// transparency here would weaken them all a second time.
    /// </summary>
    public static readonly SKColor Shadow = new(0xFF24123F);

    /// <summary>Film frames that are already shot.</summary>
    public static readonly SKColor Exposed = new(0xFFFF8A5C);

    /// <summary>The holes along a film.</summary>
    public static readonly SKColor Perforation = new(0xFFFFF3DC);

    /// <summary>A star that nobody has earned yet.</summary>
    public static readonly SKColor DarkStar = new(0xFFDCCBB6);
}
