using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.DevTools;

/// <summary>The kit's elements as developer scenes need them: in English only, and with buttons that are bound in the layout.</summary>
static class PlainControls
{
    const float Margin = 32;
    const float RowGap = 12;

    /// <summary>Writes the element's first label.</summary>
    public static T Saying<T>(this T element, string words) where T : UIObject
    {
        element.As(out Label label);
        label.Text = words;
        return element;
    }

    public static ActionButton Command(string name, string caption, Action? onClick = null, ButtonKind kind = ButtonKind.Second) =>
        new ActionButton(name, kind: kind, isSmall: true, behaviour: new BoundButton(onClick)).Saying(caption);

    /// <summary>A row of a recycling list: a line of text that can be clicked.</summary>
    public static Column ListRow(Action onClick) => new(padding: new Padding(0, RowGap / 2))
    {
        new Row(padding: new Padding(Margin, 0))
        {
            new Painted(CardLook.PaintInset),
            new BoundButton(onClick),
            Text.Strong().Grow(),
            Icon.Glyph("next", Palette.SecondInk),
        }.Grow(),
    };

    /// <summary>Fills the window of a scene that shows no world.</summary>
    public static UIObject Ground() => new("Ground", Anchors.Fill) { new Painted(SplashLook.PaintGround) };

    /// <summary>A card in the corner that names the scene and says what its keys do.</summary>
    public static Card Legend(string title, params string[] lines) =>
        new Card { Text.Head().Saying(title) }
            .Holding(lines.Select(line => Text.Small().Saying(line)))
            .InCorner(Anchors.BottomLeft, Margin, Margin);
}

/// <summary>A button that needs no owner to initialize it.</summary>
sealed class BoundButton : ButtonBase
{
    public BoundButton(Action? action) => onClick += action;

    protected override void OnAwake() => Initialize();
}
