using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace orvanta;

/// <summary>Where designers publish their spreadsheets.</summary>
public sealed class SpreadsheetSettings
{
    /// <summary>The address of the service, such as "https://sheets.example"; empty while there is none.</summary>
    public string host = "";
}

/// <summary>A sheet could not be fetched or read; the message names it.</summary>
public sealed class SpreadsheetException(string sheet, string reason) : Exception($"{sheet} can't be read: {reason}");

/// <summary>One row of a sheet.</summary>
/// <param name="Sheet">Names the sheet in errors.</param>
/// <param name="Cells">The texts by column, in the order of the sheet.</param>
public sealed record SheetRow(string Sheet, IReadOnlyDictionary<string, string> Cells)
{
    /// <exception cref="SpreadsheetException">The sheet has no such column.</exception>
    public string this[string column] =>
        Cells.GetValueOrDefault(column) ?? throw new SpreadsheetException(Sheet, $"it has no column \"{column}\".");
}

/// <summary>Fetches the rows of a published spreadsheet. It blocks until they are there, so it is for tools only.</summary>
public sealed class ListFeed(SpreadsheetSettings settings)
{
    /// <param name="replaced">Characters that become "_" in the whole reply, as every "$" does.</param>
    /// <exception cref="SpreadsheetException">No list feed came back.</exception>
    public List<SheetRow> Fetch(string spreadsheetId, int sheetNumber, params char[] replaced)
    {
        var sheet = $"Sheet {sheetNumber} of the spreadsheet \"{spreadsheetId}\"";
        if (settings.host == "")
            throw new SpreadsheetException(sheet, "the spreadsheet settings name no host.");
        // Escaping leaves dots alone, and these would climb out of the path.
        if (spreadsheetId is "" or "." or "..")
            throw new SpreadsheetException(sheet, "that is no id.");

        var reply = BlockingWeb.Get(
            $"{settings.host.TrimEnd('/')}/feeds/list/{Uri.EscapeDataString(spreadsheetId)}/{sheetNumber}/public/values?alt=json");
        if (!reply.IsSuccess)
            throw new SpreadsheetException(sheet, reply.IsNetworkFailure ? reply.Text : $"the service answered {reply.Status}.");

        try
        {
            var text = replaced.Append('$').Aggregate(reply.Text, (all, character) => all.Replace(character, '_'));
            var entries = RuleJson.ParseObject(text).Require<JObject>("feed").Require<JArray>("entry");
            return [.. entries.OfType<JObject>().Select(entry => new SheetRow(sheet, ReadCells(entry)))];
        }
        catch (JsonException error)
        {
            throw new SpreadsheetException(sheet, error.Message);
        }
    }

    /// <summary>The other members of an entry are the service's own.</summary>
    static OrderedDictionary<string, string> ReadCells(JObject entry)
    {
        var cells = new OrderedDictionary<string, string>();
        foreach (var member in entry.Properties().Where(member => member.Name.Contains("gsx")))
            cells[member.Name.Replace("gsx_", "")] = (string?)member.Value.Require<JValue>("_t") ?? "";
        return cells;
    }
}
