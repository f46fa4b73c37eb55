/*
 * Builds the poster with its confetti, ribbon, seal and crew, and rearranges them when the window
 * turns from wide to tall. Build fills the fields that SetData, AwaitVerdict and ShowVerdict use,
 * so it has to run before them. Parts with their own place in each kind of window do it in an
 * Adapting callback, which is told whether the window is wide.
 */
using System.Numerics;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class PremiereStage
{
    const float MarqueeAspect = .77f;
    const float MarqueeFrame = 34;

    public UIObject Build()
    {
        // The order has to match confettiIntervals, as ShowVerdict pairs them by position: 14 goes
        // with notations 5 to 6, 36 with 7 to 8, 90 with 9 to 10. The array must also exist before
        // the sky takes it in below.
        confettiTiers = [new Confetti(14), new Confetti(36), new Confetti(90)];
        var marquee = new Marquee(new FilmPoster().As(out posterImage).With(new Canvas()).Filling(MarqueeFrame))
        {
            BuildSky().Holding(confettiTiers),
            new Ribbon().As(out verdictLabel).With(new Canvas()).Wide(560).On(Anchors.Bottom, up: -24),
            BuildSeal(),
            BuildCrew(),
        };
        return new Column(12)
        {
            this,
            new Painted(PremiereLook.PaintBeams),
            Text.Head("UI_RELEASE_PREMIERE", Palette.Gold, TextAlignment.Center).Enlarged(),
            new Proportioned(marquee, MarqueeAspect, inTall: new Padding(270, 0, 270, 70), inWide: new Padding(50, 30, 50, 310)),
        };
    }

    /// <summary>Where the confetti falls: around and over the upper half of the poster, clear of its title.</summary>
    static UIObject BuildSky()
    {
        var sky = new UIObject("Sky").Filling();
        return sky.Adapting(isWide =>
        {
            sky.Rect.FillParent(left: isWide ? -60 : -270, right: isWide ? -60 : -270);
            // From .4 of the poster's height up to its top edge, so the lowest two fifths stay
            // free.
            sky.Rect.Anchors = new Anchors(new Vector2(0, .4f), Vector2.One);
        });
    }

    Seal BuildSeal()
    {
        var seal = new Seal("UI_RELEASE_SCORE", 200) { new Sparks("reputation", 240).As(out ratingFX) }.As(out scoreLabel);
        return seal.On(Anchors.TopRight).Adapting(isWide => seal.On(Anchors.TopRight, right: isWide ? -30 : 60, up: isWide ? -50 : -100));
    }

    /// <summary>Below the poster in a wide window, beside it in a tall one.</summary>
    UIObject BuildCrew()
    {
        var crew = new UIObject("Crew")
        {
            new Canvas(),
            new TurningLayout(
                inTall: new GridLayout { Columns = 2, CellHeight = 136, Spacing = new Vector2(0, 8) },
                inWide: new StackLayout { Direction = StackDirection.Right, Spacing = 20, Justify = StackAlign.Center }),
            (credits = new PooledRows<Credit>(BuildCredit)),
        };
        return crew.On(Anchors.Bottom).Adapting(isWide =>
        {
            if (isWide)
                crew.Wide(820).High(200).On(Anchors.Bottom, up: -200);
            else
                crew.Wide(270).High(424).On(Anchors.TopLeft, right: -140, up: -212);
        });
    }

    /// <summary>
    /// The ground is chosen from the number of credits shown when this one is built: none gives 2,
    /// three give 5. Because it reads credits, it can only run once BuildCrew has assigned that
    /// field.
    /// </summary>
    Column BuildCredit() => new Column(0, align: StackAlign.Center)
    {
        new Portrait(ground: $"{credits.Shown.Count() + 2}").As(out Image face).Wide(100, 144).High(100, 144),
        Text.Small("", Palette.OnPlum, TextAlignment.Center).As(out Label caption),
    }.With(new Credit(face, caption));
}
