/*
 * Builds a ground and a popup with a progress bar, handed to the base class's progressBar; both
 * fades last zero seconds, so it switches at once.
 */
using Orvanta.Kinetra.DevTools;
using Orvanta.Kinetra.UI;

namespace Orvanta.Core;

/// <summary>A loading screen with nothing but its bar.</summary>
public sealed class DefaultLoadingScreen : LoadingScreen
{
    public UIObject Build() => new MenuRoot(this)
    {
        PlainControls.Ground(),
        new Popup { new ProgressBar().As(out progressBar) },
    };

    protected override Sequence ShowInternal() => CanvasGroup.FadeIn(0);

    protected override Sequence HideInternal() => CanvasGroup.FadeOut(0);
}
