using System.Collections.Immutable;
using System.Globalization;
using Newtonsoft.Json;
using Row = System.Collections.Generic.Dictionary<string, object?>;

namespace orvanta.genericparser;

/// <summary>
/// Turns a designer's sheet into data. The prefix of a column's name gives the type of its cells: "int-", "bool-", "date-", "float-",
/// "list-", "listfloat-", "listint-", "matrixfloat-", "key-", or "calc-" for the rows of another sheet. Other columns hold texts.
/// </summary>
/// <param name="timeZone">The one in which the sheet's dates are meant; that of this computer unless given.</param>
public sealed class GenericParser(ListFeed feed, TimeZoneInfo? timeZone = null)
{
    static readonly string[] prefixes =
        ["int-", "bool-", "date-", "float-", "list-", "listfloat-", "matrixfloat-", "listint-", "calc-", "key-"];

    /// <summary>
    /// The rows by key: the last "key-" cell, or else the first date or plain text that isn't empty. Blocks until all sheets are read.
    /// </summary>
    /// <exception cref="SpreadsheetException">A sheet can't be fetched, or one of its cells can't be read.</exception>
    public Dictionary<string, Row> ParseSheetToObject(string spreadsheetID, int sheetNumber) => Parse(new(spreadsheetID, sheetNumber), []);

    /// <summary>The result of <see cref="ParseSheetToObject"/> as compact JSON.</summary>
    public string ParseSheetToString(string spreadsheetID, int sheetNumber) =>
        JsonConvert.SerializeObject(ParseSheetToObject(spreadsheetID, sheetNumber), Formatting.None);

    static List<double> ReadNumbers(string text) => [.. text.Split(',').Select(RuleNumbers.ReadDouble)];

    /// <param name="outer">The sheets that wait for this one.</param>
    Dictionary<string, Row> Parse(Sheet sheet, ImmutableList<Sheet> outer)
    {
        var rows = new Dictionary<string, Row>();
        foreach (var cells in feed.Fetch(sheet.SpreadsheetId, sheet.Number, replaced: 'ç'))
        {
            var (key, row) = ReadRow(cells, outer.Add(sheet));
            rows[key] = row;
        }
        return rows;
    }

    (string Key, Row Row) ReadRow(SheetRow source, ImmutableList<Sheet> open)
    {
        var (key, row) = ("", new Row());
        foreach (var (column, text) in source.Cells.Where(cell => !cell.Key.Contains("ignorefield")))
        {
            var prefix = Array.Find(prefixes, column.StartsWith);
            if (prefix == "key-" || (key == "" && prefix is (null or "date-")))
                key = text;
            if (prefix != "list-" || text != "")
                row[prefix is null ? column : column.Replace(prefix, "")] = ReadCell(prefix, text, source.Sheet, open);
        }
        return (key, row);
    }

    object? ReadCell(string? prefix, string text, string sheet, ImmutableList<Sheet> open) => prefix switch
    {
        "int-" => RuleNumbers.ReadInteger(text),
        "bool-" => text.ToLowerInvariant() is "true" or "verdadero" or "si" or "sí",
        "date-" => ReadDate(text) ?? throw new SpreadsheetException(sheet, $"\"{text}\" is no date like 31/12/2020 23:59:59."),
        "float-" => RuleNumbers.ReadDouble(text),
        "list-" => text.Split(',', StringSplitOptions.TrimEntries).ToList(),
        "listfloat-" or "listint-" => ReadNumbers(text),
        "matrixfloat-" => text.Split("],[").Select(line => ReadNumbers(line.Replace("[", "").Replace("]", ""))).ToList(),
        "calc-" => ReadLinkedSheet(text, sheet, open),
        _ => text,
    };

    /// <summary>Seconds since 1970, UTC. The parts stand at fixed places, whatever is between them.</summary>
    int? ReadDate(string text)
    {
        if (text.Length < 19)
            return null;
        var sortable = $"{text[6..10]}-{text[3..5]}-{text[..2]} {text[11..19]}";
        if (!DateTime.TryParseExact(sortable, "yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture, DateTimeStyles.None, out var local))
            return null;
        var seconds = (local - DateTime.UnixEpoch - (timeZone ?? TimeZoneInfo.Local).GetUtcOffset(local)).TotalSeconds;
        return seconds is >= int.MinValue and <= int.MaxValue ? (int)seconds : null;
    }

    Dictionary<string, Row> ReadLinkedSheet(string link, string sheet, ImmutableList<Sheet> open)
    {
        if (link.Split(',') is not [var id, var numberText, ..] || RuleNumbers.ReadInteger(numberText) is not { } number)
            throw new SpreadsheetException(sheet, $"\"{link}\" names no spreadsheet and sheet.");
        if (open.Contains(new Sheet(id, number)))
            throw new SpreadsheetException(sheet, $"\"{link}\" leads back to a sheet that is being read.");
        return Parse(new Sheet(id, number), open);
    }

    readonly record struct Sheet(string SpreadsheetId, int Number);
}
