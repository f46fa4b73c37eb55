/*
 * Builds a small interface of one button and a hidden card with a poster, and wires the clicks
 * that show and hide the card. Build makes the card first, because the handlers of both buttons
 * need it. Show and Hide share Move, which animates the card's opacity and scale together; the
 * card is active from the start of showing until hiding has completed.
 */
using System.Numerics;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Look;

/// <summary>The main button and the card that it opens: the motion of a menu, before there are any.</summary>
static class SampleCard
{
    static readonly Poster poster = new("western", "action", "Dust & Dynamite", "A LARK PICTURE");

    public static UIObject Build()
    {
        var card = BuildCard(out var close);
        var main = BuildButton("New film", Anchors.Bottom, ButtonKind.Main);
        main.Get<Button>()!.Clicked += () => Show(card);
        close.Clicked += () => Hide(card);
        return new RootCanvas { main, card };
    }

    static UIObject BuildCard(out Button close)
    {
        var button = BuildButton("Lights, please", Anchors.Bottom, ButtonKind.Second);
        close = button.Get<Button>()!;
        var card = new UIObject("Card", size: new Vector2(900, 1120))
        {
            new Canvas(),
            new CanvasGroup { Alpha = 0 },
            new Painted(SheetLook.Paint, Painted.SheetShadow),
            new UIObject("Title", Anchors.FillTop, new Vector2(0, SheetLook.HeaderHeight - 20))
            {
                new Label { Text = "Your next film", Style = TextStyles.Title with { Alignment = TextAlignment.Center } },
            },
            new UIObject("Poster", size: new Vector2(480, 640), position: new Vector2(0, -10)) { new PosterImage { Poster = poster } },
            button,
        };
        // The same state in which Hide leaves the card, so the first Show plays like all later
        // ones.
        card.Rect.LocalScale = new Vector3(.8f);
        card.IsActive = false;
        return card;
    }

    /// <summary>
    /// The text area is shorter than the button by the lip and raised by half of it: with a lip of
    /// 10 its top stays in place and its bottom rises by 10, which centers the text above the lip.
    /// </summary>
    static UIObject BuildButton(string text, Anchors anchors, ButtonKind kind) =>
        new("Button", anchors, new Vector2(400, ButtonLook.Height), new Vector2(0, 56))
        {
            new Painted((canvas, bounds) => ButtonLook.Paint(canvas, bounds, kind), Painted.CardShadow),
            new Button(),
            new UIObject("Text", Anchors.Fill, new Vector2(0, -ButtonLook.Lip), new Vector2(0, ButtonLook.Lip / 2))
            {
                new Label { Text = text, Style = TextStyles.Button, Color = ButtonLook.Ink(kind) },
            },
        };

    static void Show(UIObject card)
    {
        card.IsActive = true;
        Move(card, 1, 1, Ease.OutBack());
    }

    static void Hide(UIObject card) => Move(card, 0, .8f, Ease.InQuad).OnComplete(() => card.IsActive = false);

    /// <summary>
    /// Kill finds the running sequence by the target set here, so a quick click on the other button
    /// doesn't leave two sequences pulling at the card. Only the scale takes the ease: OutBack
    /// overshoots its end, which suits a size but not an opacity.
    /// </summary>
    static Sequence Move(UIObject card, float alpha, float scale, Ease ease)
    {
        var group = card.Get<CanvasGroup>()!;
        var tweens = card.Engine.Tweens;
        tweens.Kill(card);
        return tweens.Sequence().SetTarget(card)
            .Append(Tween.To(() => group.Alpha, value => group.Alpha = value, alpha, Motion.Appear))
            .Join(Tween.To(() => card.Rect.LocalScale.X, value => card.Rect.LocalScale = new Vector3(value), scale, Motion.Appear, ease));
    }
}
