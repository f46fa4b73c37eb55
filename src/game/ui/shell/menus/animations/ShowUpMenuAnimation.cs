using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>The panel pops up, a little too large at first.</summary>
public sealed class ShowUpMenuAnimation : MenuAnimation
{
    const float Bounciness = 1.7f;

    public override Sequence Show() =>
        Together(content.BouncyScaleIn(Bounciness, Duration), content.FadeIn(Duration), background.FadeIn(Duration));

    public override Sequence Hide() =>
        Together(content.BouncyScaleOut(Bounciness, Duration), content.FadeOut(Duration), background.FadeOut(Duration));
}
