/*
 * Names the sizes, weights and alignments of the interface's text in one place. Styles that set no
 * alignment, wrapping or line height keep the defaults of TextStyle.
 */
namespace Orvanta.Kinetra.Look;

/// <summary>The studio's lettering: the few sizes that every menu is written in.</summary>
public static class TextStyles
{
    public static readonly TextStyle Hero = new(72, FontWeight.Black);
    public static readonly TextStyle Title = new(52, FontWeight.Black);
    public static readonly TextStyle Head = new(40, FontWeight.ExtraBold);
    public static readonly TextStyle Button = new(40, FontWeight.Black) { Alignment = TextAlignment.Center };
    /// <summary>
    /// Keeps Button's weight and centering. It must stay below Button, because static fields are
    /// filled in the order in which they are written.
    /// </summary>
    public static readonly TextStyle SmallButton = Button with { Size = 32 };
    public static readonly TextStyle Number = new(38, FontWeight.Black) { Alignment = TextAlignment.Center };
    public static readonly TextStyle Body = new(34) { Wraps = true, LineHeight = 1.3f };
    public static readonly TextStyle Strong = new(34, FontWeight.Bold);
    public static readonly TextStyle Small = new(30, FontWeight.Bold);
    public static readonly TextStyle Badge = new(28, FontWeight.Black) { Alignment = TextAlignment.Center };
}
