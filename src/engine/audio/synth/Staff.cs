namespace Orvanta.Engine.Synthesis;

/// <summary>What stands in one place of a line of music. Times are in bars.</summary>
readonly record struct Cell(double Start, double Length, string Text);

/// <summary>
/// Reads lines of music. Bars are parted by "|"; what stands in a bar shares its time evenly: "C4 E4 G4 _" are two quarters
/// and a half. "_" holds the note before it, "." is a rest.
/// </summary>
static class Staff
{
    internal static List<Cell> Read(string line, out int bars)
    {
        List<Cell> cells = [];
        var measures = line.Split('|', StringSplitOptions.TrimEntries);
        bars = measures.Length;
        for (var bar = 0; bar < bars; bar++)
        {
            var texts = measures[bar].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            for (var i = 0; i < texts.Length; i++)
                Add(cells, new(bar + (double)i / texts.Length, 1.0 / texts.Length, texts[i]));
        }

        cells.RemoveAll(cell => cell.Text == ".");
        return cells;
    }

    static void Add(List<Cell> cells, Cell cell)
    {
        if (cell.Text != "_")
            cells.Add(cell);
        else if (cells.Count > 0)
            cells[^1] = cells[^1] with { Length = cell.Start + cell.Length - cells[^1].Start };
    }

    /// <summary>How hard a note is struck: "C4!" stands out, "C4?" is only hinted at.</summary>
    internal static (string Text, float Strength) ReadStrength(string text) => text switch
    {
        [_, .., '!'] => (text[..^1], 1.3f),
        [_, .., '?'] => (text[..^1], 0.55f),
        _ => (text, 1),
    };
}
