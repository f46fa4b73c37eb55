using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class PremiereStage
{
    const float MarqueeAspect = .77f;
    const float MarqueeFrame = 34;

    public UIObject Build()
    {
        confettiTiers = [new Confetti(24), new Confetti(60), new Confetti(140)];
        var crew = new UIObject("Crew")
        {
            new TurningLayout(
                inTall: new StackLayout { Spacing = 4, Justify = StackAlign.Center },
                inWide: new StackLayout { Direction = StackDirection.Right, Spacing = 36, Justify = StackAlign.Center }),
            (credits = new PooledRows<Credit>(BuildCredit)),
        };
        var marquee = new Marquee(new FilmPoster().As(out posterImage).Filling(MarqueeFrame))
        {
            new Ribbon().As(out verdictLabel).With(new Canvas()).Wide(560).On(Anchors.Bottom, up: -24),
            new Seal("UI_RELEASE_SCORE", 200) { new Sparks("reputation", 240).As(out ratingFX) }.As(out scoreLabel).Keep(out var seal),
            crew,
        };
        return new Column(12)
        {
            this,
            new Painted(PremiereLook.PaintBeams),
            Text.Head("UI_RELEASE_PREMIERE", Palette.Gold, TextAlignment.Center),
        }.Holding([.. confettiTiers, new Proportioned(marquee, MarqueeAspect, new Padding(230, 0, 230, 70), new Padding(50, 30, 50, 310))])
            .Adapting(isWide =>
            {
                seal.On(Anchors.TopRight, right: isWide ? -30 : 60, up: isWide ? -50 : -100);
                if (isWide)
                    crew.Wide(820).High(200).On(Anchors.Bottom, up: -200);
                else
                    crew.Wide(200).High(620).On(Anchors.Left, right: -130);
            });
    }

    static Column BuildCredit() => new Column(0, align: StackAlign.Center)
    {
        new Portrait().As(out Image face).Wide(110, 160).High(110, 160),
        Text.Small("", Palette.OnPlum, TextAlignment.Center).As(out Label caption),
    }.With(new Credit(face, caption));
}
