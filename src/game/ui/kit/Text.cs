/*
 * Builds a text object from a label and, when there is a key, a component that localizes it. The
 * constructor is private, so texts come from the static methods, each of which pairs one style
 * with a default color. Callers can override color and alignment, except that Button demands a
 * color and keeps its style's alignment.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>A text of a menu, by its key; without one the menu writes it.</summary>
public sealed class Text : UIObject
{
    /// <summary>
    /// A null alignment keeps the style's own; otherwise `with` makes a copy, so the shared style
    /// stays unchanged. An empty key adds no TextLocalize, which leaves the label's text to the
    /// caller.
    /// </summary>
    Text(string key, TextStyle style, SKColor color, TextAlignment? alignment) : base("Text")
    {
        Add(new Label { Style = alignment is { } given ? style with { Alignment = given } : style, Color = color });
        if (key != "")
            Add(new TextLocalize { key = key });
    }

    /// <summary>The largest letters, for the one number of a great evening.</summary>
    public static Text Hero(string key = "", SKColor? color = null, TextAlignment? alignment = null) =>
        new(key, TextStyles.Hero, color ?? Palette.Ink, alignment);

    public static Text Title(string key = "", SKColor? color = null, TextAlignment? alignment = null) =>
        new(key, TextStyles.Title, color ?? Palette.Ink, alignment);

    public static Text Head(string key = "", SKColor? color = null, TextAlignment? alignment = null) =>
        new(key, TextStyles.Head, color ?? Palette.Ink, alignment);

    public static Text Number(string key = "", SKColor? color = null, TextAlignment? alignment = null) =>
        new(key, TextStyles.Number, color ?? Palette.Ink, alignment);

    public static Text Strong(string key = "", SKColor? color = null, TextAlignment? alignment = null) =>
        new(key, TextStyles.Strong, color ?? Palette.Ink, alignment);

    /// <summary>Plain sentences; they go on in new lines.</summary>
    public static Text Body(string key = "", SKColor? color = null, TextAlignment? alignment = null) =>
        new(key, TextStyles.Body, color ?? Palette.Ink, alignment);

    /// <summary>
    /// Falls back to SecondInk, unlike its siblings, which fall back to Ink.
    /// </summary>
    public static Text Small(string key = "", SKColor? color = null, TextAlignment? alignment = null) =>
        new(key, TextStyles.Small, color ?? Palette.SecondInk, alignment);

    /// <summary>
    /// Color has no default because the ink depends on the button's kind.
    /// </summary>
    public static Text Button(string key, SKColor color, bool isSmall = false) =>
        new(key, isSmall ? TextStyles.SmallButton : TextStyles.Button, color, null);
}
