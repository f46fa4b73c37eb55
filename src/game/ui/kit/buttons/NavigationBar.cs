using System.Numerics;
using Orvanta.Core;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>The bar at the foot of the city: ways to the menus on both sides of the great button.</summary>
public sealed class NavigationBar : Row
{
    const float Margin = 16;

    /// <summary>How far the great button stands out of the bar.</summary>
    const float Rise = 42;

    public NavigationBar(Row left, MainButton middle, Row right) : base(0, new Padding(16, 24, 16, 8))
    {
        Name = "NavigationBar";
        Add(new Canvas());
        Add(new Painted(HeadUpLook.PaintBar, Painted.SheetShadow));
        Add(new KeepsSignsAway());
        Add(left.Share());
        Add(new UIObject("Middle") { Rim(middle) }.Wide(HeadUpLook.MainButtonSize));
        Add(right.Share());
        this.AtBottom(HeadUpLook.BarHeight, Margin);
        Rect.MaximumWidth -= 2 * Margin;
        Rect.SizeDelta = Rect.SizeDelta with { X = -2 * Margin };
    }

    static UIObject Rim(MainButton button) => new UIObject("Rim", size: new Vector2(HeadUpLook.MainButtonSize))
    {
        new Painted(HeadUpLook.PaintRim, Painted.CardShadow) { IsPointerTarget = false },
        new KeepsSignsAway(),
        button.On(Anchors.Center),
    }.On(Anchors.Center, up: Rise);
}

/// <summary>A way from the city to a menu: a picture with its name below.</summary>
public sealed class NavigationButton : Column
{
    const float IconSize = 82;

    public NavigationButton(string name, string icon, string key) : base(2, align: StackAlign.Center, justify: StackAlign.Center)
    {
        var button = new KinetraButtonBase();
        Name = name;
        Add(new Image { Color = default });
        Add(button);
        Add(new Icon(icon, IconSize));
        Add(new ProgressBar(height: 12).As(out Slider progress).Wide(120).Hidden());
        Add(Text.Small(key, Palette.Ink, alignment: TextAlignment.Center));
        Add(new Badge("!", Palette.Gold).On(Anchors.Top, 46, -20).Hidden().Keep(out var mark));
        (Button, Progress, Mark) = (button, progress, mark);
        this.Share();
    }

    public ButtonBase Button { get; }

    /// <summary>How far the work is that runs there; hidden while there is none.</summary>
    public Slider Progress { get; }

    /// <summary>Something there waits for the player.</summary>
    public Badge Mark { get; }
}

/// <summary>The round coral button in the middle of the bar.</summary>
public sealed class MainButton : PushButton
{
    const float Size = 190;
    const float IconSize = 100;

    public MainButton(string name, string icon, string key)
        : base(name, ButtonKind.Main, Content(icon, key), new KinetraButtonBase(), margin: 16, isRound: true) =>
        this.Wide(Size).High(Size);

    static Column Content(string icon, string key) => new(0, new Padding(0, 14, 0, 30), StackAlign.Center, StackAlign.Center)
    {
        new Icon(icon, IconSize),
        Text.Button(key, Palette.White, isSmall: true),
    };
}
