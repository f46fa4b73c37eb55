using Orvanta.Core;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>Looks like a <see cref="TabBar"/>, but its tabs lead to the sections of one long page.</summary>
public sealed class JumpBar : Row
{
    public JumpBar(params JumpTab[] tabs) : base(0, new Padding(TabLook.Margin), StackAlign.Stretch)
    {
        Name = "JumpBar";
        Add(new Canvas());
        Add(new Painted(TabLook.PaintTrough));
        this.Holding(tabs.Select(tab => tab.Share())).High(TabLook.Height);
    }
}

/// <summary>The tab of one section; the menu scrolls there when it is pressed, and shows its <see cref="Selector"/>.</summary>
public sealed class JumpTab : UIObject
{
    public JumpTab(string name, string key, UIObject target) : base(name)
    {
        Target = target;
        Add(new Image { Color = default });
        Add(Button = new KinetraButtonBase());
        Add(Text.Button(key, Palette.SecondInk, isSmall: true).Filling(TabLook.Margin));
        Add(Selector = new UIObject("Selector")
        {
            new Painted((canvas, bounds) => TabLook.PaintPill(canvas, bounds, Palette.Plum), Painted.CardShadow),
            Text.Button(key, Palette.White, isSmall: true).Filling(TabLook.Margin),
        }.Filling().Hidden());
    }

    public UIObject Target { get; }

    public ButtonBase Button { get; }

    public UIObject Selector { get; }
}
