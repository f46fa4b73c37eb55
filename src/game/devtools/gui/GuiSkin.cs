namespace Orvanta.Kinetra.DevTools;

/// <summary>How an overlay's controls look. Sizes are pixels of the window.</summary>
public sealed class GuiSkin
{
    /// <summary>The controls are the kit's, scaled so that their letters have this size.</summary>
    public float FontSize { get; set; } = 15;

    public bool WordWrap { get; set; }

    /// <summary>From the middle of a toggle's box to each of its sides.</summary>
    public float TogglePadding { get; set; } = 10;

    public TextAlignment ButtonAlignment { get; set; } = TextAlignment.Center;
}
