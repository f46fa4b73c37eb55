using System.Numerics;
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>
/// The thick face of a button above its lip. It lifts under the mouse, sinks under the finger and takes along what is written
/// on it, in an ink that can be read on its color.
/// </summary>
public sealed class ButtonFace : Image, ILayout, IPointerDown, IPointerUp, IPointerExit, IHovered
{
    readonly UIObject content;
    readonly float margin;
    readonly bool isRound;

    ControlState state = ControlState.Disabled;
    SKColor ink;
    ButtonBase? button;
    bool isFingerOn;
    bool isMouseOn;

    /// <param name="content">What stands on the face: a child of the button.</param>
    /// <param name="margin">Between the content and the sides.</param>
    public ButtonFace(ButtonKind kind, UIObject content, float margin, bool isRound = false)
    {
        (this.content, this.margin, this.isRound) = (content, margin, isRound);
        base.Color = ButtonLook.FaceColor(kind);
        ink = ButtonLook.Ink(kind);
    }

    public override SKColor Color
    {
        get => base.Color;
        set
        {
            base.Color = value;
            WriteIn(ButtonLook.Ink(value, state));
        }
    }

    public override float Overflow => Painted.CardShadow;

    public override Vector2? Measure(float availableWidth) => null;

    public Vector2 Measure(UIObject parent, float availableWidth) =>
        LayoutPass.Measure(content, Math.Max(0, availableWidth - 2 * margin)) + new Vector2(2 * margin, ButtonLook.Lip);

    public void Arrange(UIObject parent)
    {
        var size = parent.Rect.Size;
        var face = ButtonLook.Face(SKRect.Create(size.X, size.Y), state);
        LayoutPass.Place(content, new Vector2(margin, face.Top), new Vector2(size.X - 2 * margin, face.Height));
    }

    public override void Paint(SKCanvas canvas, SKRect bounds) => ButtonLook.Paint(canvas, bounds, Color, state, isRound);

    public void OnPointerDown(PointerEvent pointer) => Feel(isFingerOn: true, isMouseOn);

    public void OnPointerUp(PointerEvent pointer) => Feel(isFingerOn: false, isMouseOn);

    public void OnPointerExit(PointerEvent pointer) => Feel(isFingerOn: false, isMouseOn);

    public void OnHoverChanged(bool isHovered) => Feel(isFingerOn, isHovered);

    protected override void OnEnable()
    {
        base.OnEnable();
        button = Get<ButtonBase>();
        button?.InteractableChanged += Refresh;
        Refresh();
    }

    protected override void OnDisable()
    {
        button?.InteractableChanged -= Refresh;
        (isFingerOn, isMouseOn) = (false, false);
        base.OnDisable();
    }

    void Feel(bool isFingerOn, bool isMouseOn)
    {
        (this.isFingerOn, this.isMouseOn) = (isFingerOn, isMouseOn);
        Refresh();
    }

    void Refresh()
    {
        var next = button is { Interactable: false } ? ControlState.Disabled
            : isFingerOn ? ControlState.Pressed
            : isMouseOn ? ControlState.Hover
            : ControlState.Idle;
        if (next == state)
            return;
        state = next;
        WriteIn(ButtonLook.Ink(Color, state));
        Arrange((UIObject)Object);
        Repaint();
    }

    /// <summary>Changes texts and signs in the face's own ink; what the menu has colored itself stays so.</summary>
    void WriteIn(SKColor next)
    {
        if (next == ink)
            return;
        foreach (var written in content.GetAllInChildren<Graphic>(includeInactive: true))
            if (written.Color == ink && written is Label or Image { Sprite: GlyphSprite })
                written.Color = next;
        ink = next;
    }
}
