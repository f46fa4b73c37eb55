using System.Numerics;
using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>A button and the card that it opens: the motion of a menu, before there are any.</summary>
static class SampleCard
{
    static readonly SKColor coral = new(0xFFD23F2C), paper = new(0xFFFFFAF1), ink = new(0xFF2E2148);

    public static UIObject Build(Screen screen)
    {
        var isWide = screen.Aspect > 1080 / 1600f;
        var card = BuildCard(out var close);
        var open = BuildButton("New film", new Vector2(0, 60), Anchors.Bottom);
        open.Get<Button>()!.Clicked += () => Show(card);
        close.Clicked += () => Hide(card);
        return new UIObject("SampleInterface") { new Canvas(), new CanvasScaler { Match = isWide ? 1 : 0 }, open, card };
    }

    static UIObject BuildCard(out Button close)
    {
        var button = BuildButton("Close", new Vector2(0, 60), Anchors.Bottom);
        close = button.Get<Button>()!;
        var title = new UIObject("Title", size: new Vector2(800, 200), position: new Vector2(0, 60))
        {
            new Label { Text = "Your next film begins here", Color = ink, Style = Centred(52) },
        };
        var card = new UIObject("Card", size: new Vector2(900, 640))
        {
            new Canvas(),
            new CanvasGroup { Alpha = 0 },
            new Image { Color = paper, Radius = 44 },
            title,
            button,
        };
        card.IsActive = false;
        return card;
    }

    static UIObject BuildButton(string text, Vector2 position, Anchors anchors) =>
        new("Button", anchors, new Vector2(360, 110), position)
        {
            new Image { Color = coral, Radius = 28 },
            new Button(),
            new UIObject("Text", Anchors.Fill) { new Label { Text = text, Style = Centred(40) } },
        };

    static TextStyle Centred(float size) => new(size, FontWeight.Black) { Alignment = TextAlignment.Center };

    static void Show(UIObject card)
    {
        card.IsActive = true;
        Move(card, 1, 1, Ease.OutBack());
    }

    static void Hide(UIObject card) => Move(card, 0, .8f, Ease.InQuad).OnComplete(() => card.IsActive = false);

    static Sequence Move(UIObject card, float alpha, float scale, Ease ease)
    {
        var group = card.Get<CanvasGroup>()!;
        var tweens = card.Engine.Tweens;
        tweens.Kill(card);
        return tweens.Sequence().SetTarget(card)
            .Append(Tween.To(() => group.Alpha, value => group.Alpha = value, alpha, .2))
            .Join(Tween.To(() => card.Rect.LocalScale.X, value => card.Rect.LocalScale = new Vector3(value), scale, .25, ease));
    }
}
