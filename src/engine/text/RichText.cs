using System.Text;
using System.Text.RegularExpressions;
using SkiaSharp;

namespace Orvanta.Engine;

/// <summary>From <see cref="Start"/> on, a text is written in this color; null means the color of the label.</summary>
readonly record struct ColorChange(int Start, SKColor? Color);

/// <summary>A text freed of its <c>&lt;color=#RRGGBB&gt;…&lt;/color&gt;</c> tags, and where they change the color.</summary>
sealed partial record RichText(string Plain, IReadOnlyList<ColorChange> Colors)
{
    public static RichText Parse(string text)
    {
        if (!text.Contains('<'))
            return new RichText(text, []);

        var plain = new StringBuilder(text.Length);
        var changes = new List<ColorChange>();
        var open = new Stack<SKColor?>([null]);
        var read = 0;
        foreach (Match tag in ColorTag().Matches(text))
        {
            plain.Append(text, read, tag.Index - read);
            read = tag.Index + tag.Length;
            if (tag.Groups["hex"] is { Success: true } hex)
                open.Push(ParseColor(hex.Value));
            else if (open.Count > 1)
                open.Pop();
            changes.Add(new ColorChange(plain.Length, open.Peek()));
        }
        plain.Append(text, read, text.Length - read);
        return new RichText(plain.ToString(), changes);
    }

    /// <summary>Tags write the alpha last, Skia reads it first.</summary>
    static SKColor ParseColor(string hex) => SKColor.Parse(hex.Length == 8 ? hex[6..] + hex[..6] : hex);

    [GeneratedRegex("<color=#(?<hex>[0-9a-f]{8}|[0-9a-f]{6})>|</color>", RegexOptions.IgnoreCase)]
    private static partial Regex ColorTag();
}
