/*
 * Wraps the kit's retained controls so that Gui can draw them anew in every pass. Events of the
 * kit set a flag between passes; the next Draw reads the flag, clears it and returns the current
 * state. The flag also decides who wins: after a user's change the control's own value is
 * returned, otherwise the caller's value is written into the control.
 */
using System.Numerics;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.UI;
using SkiaSharp;

namespace Orvanta.Kinetra.DevTools;

// The objects behind the controls of Gui. Each remembers what the user did since the last pass, and hands it over in the next.

sealed class GuiLabel : UIObject
{
    readonly Label label = new() { Style = TextStyles.Strong, Color = Palette.Ink };

    public GuiLabel() : base("Label") => Add(label);

    public void Show(string text, GuiSkin skin, TextAlignment alignment = TextAlignment.Left)
    {
        label.Text = text;
        // The style is replaced only when it differs, as this runs in every pass.
        if (label.Style.Wraps != skin.WordWrap || label.Style.Alignment != alignment)
            label.Style = label.Style with { Wraps = skin.WordWrap, Alignment = alignment };
    }
}

sealed class GuiButton : PushButton
{
    /// <summary>The typeface lacks these letters, so a text that begins with one gets the kit's sign in its place.</summary>
    static readonly Dictionary<char, string> signs = new() { ['▼'] = "down", ['▷'] = "next" };

    readonly GuiLabel label;
    readonly bool hasSign;
    bool wasClicked;

    /// <summary>
    /// Creates the caption row first, because the base constructor takes it and the private
    /// constructor then fills it.
    /// </summary>
    public GuiButton(string text, ButtonKind kind) : this(text, kind, new Row(10, new Padding(0, 8))) { }

    GuiButton(string text, ButtonKind kind, Row caption) : base(text, kind, caption, new Button(), margin: 16)
    {
        // An empty text yields the character '\0', which has no sign.
        if (signs.TryGetValue(text.FirstOrDefault(), out var sign))
            caption.Add(Icon.Glyph(sign, ButtonLook.Ink(kind), 32));
        hasSign = sign is not null;
        caption.Add(label = new GuiLabel().Grow());
        label.Get<Label>()!.Color = ButtonLook.Ink(kind);
        Get<Button>()!.Clicked += () => wasClicked = true;
    }

    public bool Draw(ButtonKind kind, GuiSkin skin)
    {
        Get<ButtonFace>()!.Color = ButtonLook.FaceColor(kind);
        // The sign already stands as an icon, so "▼ Skus" is shown as "Skus".
        label.Show(hasSign ? Name[1..].TrimStart() : Name, skin, skin.ButtonAlignment);
        // Read and cleared together, so a click is reported in one pass only.
        var isClicked = wasClicked;
        wasClicked = false;
        return isClicked;
    }
}

sealed class GuiTextField : Column
{
    const int MaximumLength = 200;
    const float Height = 68;

    readonly TextField field;
    bool wasEdited;

    public GuiTextField()
    {
        Add(new InputField("Field", MaximumLength).High(Height).As(out field));
        field.ValueChanged += _ => wasEdited = true;
    }

    /// <summary>While the user writes, the field keeps their text, although the caller may have made something else of it.</summary>
    public string Draw(string text)
    {
        // An edit made since the last pass must reach the caller before the caller's older text
        // may overwrite it.
        if (!wasEdited && !field.IsWriting)
            field.Text = text;
        wasEdited = false;
        return field.Text;
    }
}

sealed class GuiToggle : UIObject
{
    readonly Toggle toggle = new();
    bool wasClicked;

    public GuiToggle() : base("Toggle")
    {
        this.With(toggle, new Painted(Paint));
        toggle.ValueChanged += _ => wasClicked = true;
    }

    public bool Draw(bool isOn, float size)
    {
        // Set without notice, or the caller's own value would count as a click in the next pass.
        if (!wasClicked && toggle.IsOn != isOn)
            toggle.SetWithoutNotice(isOn);
        wasClicked = false;
        this.Wide(size).High(size);
        return toggle.IsOn;
    }

    void Paint(SKCanvas canvas, SKRect bounds)
    {
        FieldLook.PaintBox(canvas, bounds);
        if (toggle.IsOn)
            Icons.Paint(canvas, SKRect.Inflate(bounds, -6, -6), "check", Palette.Green);
    }
}

sealed class GuiSlider : Column
{
    readonly Slider slider;
    bool wasMoved;

    public GuiSlider()
    {
        Add(new SliderBar("Slider").As(out slider));
        slider.ValueChanged += _ => wasMoved = true;
    }

    public float Draw(float value, float minimum, float maximum)
    {
        (slider.Minimum, slider.Maximum) = (minimum, maximum);
        if (!wasMoved)
            slider.Value = value;
        // Cleared after the assignment, so a ValueChanged raised by it is not taken for a move by
        // the user.
        wasMoved = false;
        return slider.Value;
    }
}

sealed class GuiScrollView : Column
{
    readonly ScrollView view;
    Vector2? handedOver;

    public GuiScrollView(float gap) => Add(new ScrollArea(gap: gap).As(out view));

    public UIObject Content => view.Content;

    public Vector2 Draw(Vector2 position)
    {
        // Only a position that differs from the one last returned is the caller's wish. If the
        // user scrolls from 0 to 40, the caller still passes 0, which matches, so 40 is kept and
        // returned; a later reset to 0 differs from 40 and is applied.
        if (position != handedOver)
            view.Offset = position;
        return (handedOver = view.Offset).Value;
    }
}
