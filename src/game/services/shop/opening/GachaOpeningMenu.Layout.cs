/*
 * Builds the menu's object tree and, on the way, fills the fields for the buttons, the card's
 * group, the light and the confetti, which stay null until Build has run. Title, stage and button
 * row lie in one sheet, and the stage holds light, boxes, card and confetti together. The light is
 * an animator with three states, which the click handlers move on through its triggers.
 */
using System.Numerics;
using Orvanta.Core;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class GachaOpeningMenu
{
    /// <summary>
    /// A scale and not a brightness: the sunburst rests at 85 percent of its full size.
    /// </summary>
    const float IdleLight = .85f;

    public override UIObject Build() => new MenuRoot(this, new ShowUpMenuAnimation())
    {
        new Backdrop(),
        new NightSheet(24, isWide: true)
        {
            new UIObject("Title") { titleWidget.Build().Filling() }.High(170),
            new UIObject("Stage")
            {
                new UIObject("Light") { (animator = LightAnimator()), new Sunburst(1300).On(Anchors.Center) },
                Displayer.Build(),
                new Column { new Canvas(), new CanvasGroup(), card.Build().Grow() }
                    .As(out cardGroup).Wide(620).High(880).On(Anchors.Center),
                new UIObject("Confetti") { new Canvas(), (confetti = Confetti()) },
            }.Grow(),
            new Row(justify: StackAlign.Center)
            {
                new ActionButton("OpenButton", "UI_GACHA_OPEN", ButtonKind.Collect).As(out continueButton).Wide(620),
                new ActionButton("SkipButton", "UI_GACHA_SKIP", ButtonKind.Quiet).As(out skipButton).Wide(620),
                new ActionButton("SelectButton", "UI_GACHA_WELCOME").As(out selectButton).Wide(620),
            },
        },
    };

    /// <summary>The light behind the box swells while it opens.</summary>
    static Animator LightAnimator() => new(
        Light("idle", 0, IdleLight, IdleLight), Light("swelling", DraftLootBoxView.OpeningSeconds, IdleLight, 1), Light("full", 0, 1, 1))
    {
        Triggers = { ["Play"] = "swelling", ["Skip"] = "full" },
    };

    /// <summary>
    /// The test for the end comes first, so a state of 0 seconds takes its final scale without
    /// dividing by zero. Halfway through the swelling the scale is .85 + .15 / 2 = .925.
    /// </summary>
    static AnimatorState Light(string name, float seconds, float from, float to) => new(name, seconds)
    {
        Apply = (light, time) => light.Transform.LocalScale = new Vector3(time >= seconds ? to : float.Lerp(from, to, time / seconds)),
    };

    static ParticleBurst Confetti() => new()
    {
        sprites = [new GlyphSprite("star_glyph")],
        colors = [Palette.Gold, Palette.White, Palette.Exposed],
        amount = 28,
        size = 56,
        speed = 900,
    };
}
