using Newtonsoft.Json;

namespace orvanta.gachaparser;

/// <summary>Builds the definition of gachas from a published spreadsheet: one sheet of chests, and one of prizes by category.</summary>
public sealed class GachaParser(ListFeed feed)
{
    const string EndOfEntries = "empty";

    /// <summary>The document as compact JSON. It blocks until both sheets have been read.</summary>
    /// <exception cref="SpreadsheetException">A sheet can't be fetched, or lacks a column.</exception>
    public string ParseExcelToJsonString(string spreadsheetID, int prizesSheetID = 1, int categorySheetID = 2) =>
        JsonConvert.SerializeObject(new
        {
            categories = Group(feed.Fetch(spreadsheetID, categorySheetID), by: "category", ReadPrize),
            gachas = Group(feed.Fetch(spreadsheetID, prizesSheetID), by: "roulettename", ReadChest),
        });

    /// <summary>Reads the standard layout: chests on the first sheet, categories on the second.</summary>
    /// <param name="firstPage">Has no effect.</param>
    public string ParseExcelGachasStd(string spreadsheetID, int firstPage) => ParseExcelToJsonString(spreadsheetID);

    static Dictionary<string, IEnumerable<object>> Group(List<SheetRow> rows, string by, Func<SheetRow, object> read) =>
        rows.GroupBy(row => row[by], read).ToDictionary(group => group.Key, group => group.AsEnumerable());

    static object ReadPrize(SheetRow row) => new { type = row["type"], json = row["json"] };

    static object ReadChest(SheetRow row) => new
    {
        id = row["name"],
        weight = RuleNumbers.ReadInteger(row["weight"]) ?? 0,
        force_total = RuleNumbers.ReadInteger(row["forcetotal"]) ?? 0,
        force_total_columns = row["forcetotalcolumns"].Split(',').Select(RuleNumbers.ReadInteger),
        prizes = ReadEntries(row).ToList(),
    };

    static IEnumerable<object> ReadEntries(SheetRow row)
    {
        for (var n = 1; row.Cells.TryGetValue("prize" + n, out var category) && category != EndOfEntries; n++)
            yield return new
            {
                category,
                qty = RuleNumbers.ReadInteger(row["qty" + n]) ?? 0,
                force_qty = row["forceqty" + n],
                probability = ReadProbability(row.Cells.GetValueOrDefault("probability" + n, "1")),
                hightlight = row["hightlight" + n] == "Yes",
            };
    }

    static double? ReadProbability(string cell) => RuleNumbers.ReadDouble(cell) is var chance && double.IsFinite(chance) ? chance : null;
}
