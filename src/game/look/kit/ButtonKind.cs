using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>What a button does, told by its color.</summary>
public enum ButtonKind
{
    /// <summary>Coral: the main action; one in a menu, at the lower right.</summary>
    Main,

    /// <summary>Teal: a second action.</summary>
    Second,

    /// <summary>Green: buys or builds.</summary>
    Buy,

    /// <summary>Gold: collects a reward.</summary>
    Collect,

    /// <summary>Paper: leaves things as they are.</summary>
    Quiet,
}

/// <summary>A button's face, the lip below it, what is written on it, and how strongly its upper edge shines.</summary>
readonly record struct ButtonColors(SKColor Face, SKColor Lip, SKColor Ink, float Shine)
{
    public static ButtonColors Of(ButtonKind kind, ControlState state) => (state, kind) switch
    {
        (ControlState.Disabled, _) => new(Palette.Disabled, Palette.DisabledLip, Palette.DisabledInk, 0),
        (_, ButtonKind.Main) => new(Palette.Coral, Palette.CoralLip, Palette.White, .35f),
        (_, ButtonKind.Second) => new(Palette.Teal, Palette.TealLip, Palette.White, .35f),
        (_, ButtonKind.Buy) => new(Palette.Green, Palette.GreenLip, Palette.White, .35f),
        (_, ButtonKind.Collect) => new(Palette.Gold, Palette.GoldLip, Palette.Ink, .67f),
        _ => new(Palette.Paper, Palette.PaperLip, Palette.Ink, .67f),
    };

    /// <summary>A face of any color: one outside the families gets a lip of its own shade, and the ink that is read best.</summary>
    public static ButtonColors Of(SKColor face, ControlState state)
    {
        if (state == ControlState.Disabled || face == Palette.Disabled)
            return Of(ButtonKind.Quiet, ControlState.Disabled);
        foreach (var kind in Enum.GetValues<ButtonKind>())
            if (Of(kind, state) is var family && family.Face == face)
                return family;
        return new(face, face.Darker(.3f), Palette.White.ContrastWith(face) >= 4 ? Palette.White : Palette.Ink, .35f);
    }
}
