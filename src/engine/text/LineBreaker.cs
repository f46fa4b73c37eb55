using SkiaSharp;

namespace Orvanta.Engine;

/// <summary>Divides a text into lines: at its line ends, and where a width is given also between words and inside paths.</summary>
static class LineBreaker
{
    /// <summary>Lines as ranges of the text, without the blanks at which they were broken.</summary>
    public static List<Range> Break(string text, SKFont font, float width)
    {
        var lines = new List<Range>();
        var start = 0;
        while (true)
        {
            var end = text.IndexOf('\n', start);
            BreakParagraph(text, start, end < 0 ? text.Length : end, font, width, lines);
            if (end < 0)
                return lines;
            start = end + 1;
        }
    }

    static void BreakParagraph(string text, int start, int end, SKFont font, float width, List<Range> lines)
    {
        while (font.MeasureText(text.AsSpan(start, end - start)) > width)
        {
            var cut = LastFittingBlank(text, start, end, font, width);
            var wordEnd = cut < 0 ? end : cut;
            if (font.MeasureText(text.AsSpan(start, wordEnd - start)) > width
                && LastFittingFolder(text, start, wordEnd, font, width) is > 0 and var folderEnd)
            {
                lines.Add(start..folderEnd);
                start = folderEnd;
                continue;
            }
            if (cut < 0)
                break;
            lines.Add(start..cut);
            start = cut + 1;
        }
        lines.Add(start..end);
    }

    /// <summary>The blank that ends the line; a word wider than the whole line stands alone and juts out.</summary>
    static int LastFittingBlank(string text, int start, int end, SKFont font, float width)
    {
        var best = -1;
        for (var i = start + 1; i < end; i++)
        {
            if (text[i] != ' ')
                continue;
            if (best >= 0 && font.MeasureText(text.AsSpan(start, i - start)) > width)
                break;
            best = i;
        }
        return best;
    }

    /// <summary>Where a path that is wider than the line can go on in the next one; -1 for any other word.</summary>
    static int LastFittingFolder(string text, int start, int end, SKFont font, float width)
    {
        var best = -1;
        for (var i = start + 1; i < end && font.MeasureText(text.AsSpan(start, i - start)) <= width; i++)
        {
            if (text[i - 1] is '/' or '\\')
                best = i;
        }
        return best;
    }
}
