using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>
/// The thick button with a lip. Hover lifts it, a press sinks it into its lip; what stands on it moves along,
/// so place labels and icons in its <see cref="Face"/>.
/// </summary>
public static class ButtonLook
{
    public const float Height = 104;
    public const float SmallHeight = 92;
    public const float Lip = 10;

    /// <summary>How far whatever can be clicked rises under the mouse.</summary>
    public const float Lift = 4;

    const float Sink = 8;
    const float ShineHeight = 4;

    /// <param name="face">That of a <see cref="ButtonKind"/>, or any color on the way from one to another.</param>
    /// <param name="isRound">For a button that bears a single glyph.</param>
    public static void Paint(SKCanvas canvas, SKRect bounds, SKColor face, ControlState state = ControlState.Idle, bool isRound = false)
    {
        var radius = isRound ? Math.Min(bounds.Width, bounds.Height) / 2 : Math.Min(Radii.Card, bounds.Height / 2.4f);
        var colors = ButtonColors.Of(face, state);
        var isUp = state is ControlState.Idle or ControlState.Hover;
        if (isUp)
            Shadows.Paint(canvas, bounds, radius, state == ControlState.Hover ? Shadow.LiftedButton : Shadow.Button);

        canvas.Box(bounds, radius, colors.Lip);
        if (isUp)
            canvas.Raised(Face(bounds, state), radius, colors.Face, colors.Shine, ShineHeight);
        else
            canvas.Box(Face(bounds, state), radius, colors.Face);
    }

    /// <summary>Where the upper side of the button is now.</summary>
    public static SKRect Face(SKRect bounds, ControlState state)
    {
        var shift = state switch
        {
            ControlState.Hover => -Lift,
            ControlState.Pressed => Sink,
            _ => 0,
        };
        return new SKRect(bounds.Left, bounds.Top + shift, bounds.Right, bounds.Bottom - Lip + shift);
    }

    /// <summary>The color of text and glyphs on the button.</summary>
    public static SKColor Ink(ButtonKind kind, ControlState state = ControlState.Idle) => ButtonColors.Of(kind, state).Ink;

    /// <inheritdoc cref="Ink(ButtonKind, ControlState)"/>
    public static SKColor Ink(SKColor face, ControlState state) => ButtonColors.Of(face, state).Ink;

    public static SKColor FaceColor(ButtonKind kind) => ButtonColors.Of(kind, ControlState.Idle).Face;
}
