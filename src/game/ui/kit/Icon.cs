using System.Numerics;
using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>A picture by its name; without one the menu fills it. It keeps its proportions.</summary>
public sealed class Icon : UIObject
{
    public Icon(string name = "", float size = 96) : base(name == "" ? "Icon" : name, size: new Vector2(size)) =>
        With(name == "" ? null : new PictureSprite(Sprites.Get(name)) { Name = name }, SKColors.White, size);

    Icon(string glyph, SKColor color, float size) : base(glyph, size: new Vector2(size)) => With(new GlyphSprite(glyph), color, size);

    /// <summary>A one-colored sign.</summary>
    public static Icon Glyph(string name, SKColor color, float size = 48) => new(name, color, size);

    void With(Sprite? sprite, SKColor color, float size)
    {
        Add(new Image { Sprite = sprite, Color = color, IsPointerTarget = false });
        Add(new LayoutElement { PreferredWidth = size, PreferredHeight = size });
    }
}
