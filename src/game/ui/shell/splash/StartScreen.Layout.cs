/*
 * Builds the start screen: a painted ground, the sign, the progress bar and the labels for player
 * and version. A derived screen supplies what stands in the middle through BuildMiddle, which
 * Build calls while it puts the tree together. Build also assigns the areas and labels, so they
 * can't be used before it has run.
 */
using System.Numerics;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class StartScreen
{
    const float FootMargin = 48;
    const float SignWidth = 720;
    const float SignHeight = 210;

    /// <summary>What the sign's lights need around it.</summary>
    const float Margins = 68;

    /// <summary>What stands between the sign and the bar.</summary>
    protected abstract UIObject BuildMiddle();

    /// <summary>
    /// The object takes the name of the derived type. The parts are made in the order written, so
    /// progressBarArea and the labels aren't assigned yet when BuildMiddle runs.
    /// </summary>
    public UIObject Build() => new UIObject(GetType().Name, Anchors.Fill)
    {
        new Canvas(),
        new CanvasGroup(),
        new Painted(SplashLook.PaintGround),
        this,
        BuildMiddle(),
        new Marquee(BuildSign()).Wide(SignWidth + Margins).High(SignHeight + Margins).On(Anchors.At(.5f, .81f)),
        BuildArea("ProgressBar", Anchors.At(.5f, .16f), new Vector2(720, 130), default, out progressBarArea, new Column(16)
        {
            Text.Strong("UI_SPLASH_LOADING", Palette.White, alignment: TextAlignment.Center),
            new FilmStrip(10, 72).As(out progressBar),
        }),
        BuildArea("Player", Anchors.BottomLeft, new Vector2(500, 40), new Vector2(-VersionPlace, FootMargin), out _,
            Text.Small("", Palette.OnPlum).As(out userIdLabel)),
        BuildArea("Version", Anchors.BottomRight, new Vector2(300, 40), new Vector2(VersionPlace, FootMargin), out versionArea,
            Text.Small("", Palette.OnPlum, alignment: TextAlignment.Right).As(out versionLabel)),
    };

    /// <summary>A part of the screen that comes and goes by itself.</summary>
    protected static UIObject BuildArea(
        string name, Anchors place, Vector2 size, Vector2 position, out CanvasGroup group, UIObject content) =>
        new UIObject(name, place, size, position) { new Canvas(), new CanvasGroup(), content.Filling() }.As(out group);

    /// <summary>
    /// The sign itself is 720 by 210; Build adds Margins to both for the marquee around it, which
    /// makes 788 by 278.
    /// </summary>
    static UIObject BuildSign() => new Row(0, new Padding(40, 0), justify: StackAlign.Center)
    {
        new Painted(SplashLook.PaintSign),
        new UIObject("Title") { new Label { Text = "KINETRA", Style = SplashLook.Lettering, Color = Palette.Coral } },
    }.Wide(SignWidth).High(SignHeight);
}
