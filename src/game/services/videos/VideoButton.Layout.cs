/*
 * Lays out the button's face and assigns the label and the four groups that Refresh switches, so
 * Build must run before Refresh, Tick or SetVideoLabel.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class VideoButton
{
    /// <param name="key">What the video brings; without one the owner calls <see cref="SetVideoLabel"/>.</param>
    public UIObject Build(string name, string key = "", ButtonKind kind = ButtonKind.Collect, bool isSmall = false)
    {
        var ink = ButtonLook.Ink(kind);
        var caption = new Row(14, justify: StackAlign.Center)
        {
            Text.Button(key, ink, isSmall).As(out videoLabel),
            new Row(8)
            {
                Icon.Glyph("video", ink, 44).Keep(out videoAvailableGroup),
                Text.Button("UI_VIDEO_NONE_LEFT", Palette.DisabledInk, isSmall: true).Hidden().Keep(out noVideoAvailableGroup),
            }.Keep(out noAdsLockedGroup),
            Icon.Glyph("star_glyph", ink, 44).Hidden().Keep(out noAdsUnlockedGroup),
        };
        // Until the first Refresh the button looks as if a video were ready: the label and the
        // video glyph show, the none-left text and the star are hidden.
        return new PushButton(name, kind, caption, this).High(ButtonLook.Height);
    }
}
