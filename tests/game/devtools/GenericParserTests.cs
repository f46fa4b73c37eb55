/*
 * Publishes small tables through a SheetService and checks what GenericParser makes of them. The
 * first row names the columns, whose prefixes choose the type of the cells, and the rows below
 * become objects filed under a key. Parse covers the usual path to a JSON string, while the test
 * of keys reads the objects directly.
 */
using orvanta;
using orvanta.genericparser;
using Orvanta.Game.Tests.Meta;

namespace Orvanta.Game.Tests.DevTools;

public sealed class GenericParserTests : IDisposable
{
    /// <summary>
    /// With local time an hour ahead of UTC, 00:01:00 on 1 January 1970 becomes 60 - 3600 = -3540
    /// seconds.
    /// </summary>
    static readonly TimeZoneInfo anHourAhead = TimeZoneInfo.CreateCustomTimeZone("East", TimeSpan.FromHours(1), "East", "East");

    readonly SheetService service = new();

    public void Dispose() => service.Dispose();

    /// <summary>
    /// Unreadable cells don't fail here: "twelve" gives null, "yes" gives false and an empty float
    /// list gives one NaN. Dates put the day first, so 02.03.1970 is 2 March, 60 days or 5184000
    /// seconds after the start of 1970.
    /// </summary>
    [Theory]
    [InlineData("int-level", "12", """ "level":12 """)]
    [InlineData("int-level", "twelve", """ "level":null """)]
    [InlineData("bool-on", "SÍ", """ "on":true """)]
    [InlineData("bool-on", "Verdadero", """ "on":true """)]
    [InlineData("bool-on", "yes", """ "on":false """)]
    [InlineData("date-start", "01/01/1970 00:01:00", """ "start":-3540 """)]
    [InlineData("date-start", "02.03.1970 01:00:00", """ "start":5184000 """)]
    [InlineData("float-speed", "1.5", """ "speed":1.5 """)]
    [InlineData("list-tags", "a, b ,c", """ "tags":["a","b","c"] """)]
    [InlineData("listint-steps", "1,2.5", """ "steps":[1.0,2.5] """)]
    [InlineData("listfloat-steps", "", """ "steps":["NaN"] """)]
    [InlineData("matrixfloat-grid", "[1,2],[3,4]", """ "grid":[[1.0,2.0],[3.0,4.0]] """)]
    [InlineData("price", "5$ en França", """ "price":"5_ en Fran_a" """)]
    [InlineData("calc-drops", "book,2", """ "drops":{"hat":{"name":"hat"}} """)]
    public void A_column_s_prefix_gives_the_type_of_its_cells(string column, string cell, string member)
    {
        // Only the calc case reads this second sheet: its cell "book,2" names the spreadsheet and
        // the sheet to nest.
        service.Publish("book", 2, "name", "hat");

        Assert.Equal($$$"""{"A":{"id":"A",{{{member.Trim()}}}}}""", Parse($"key-id|{column}", $"A|{cell}"));
    }

    [Fact]
    public void Ignored_columns_and_empty_lists_leave_no_member() =>
        Assert.Equal("""{"A":{"id":"A"}}""", Parse("id|int-ignorefield2|list-tags", "A|7|"));

    /// <summary>
    /// Among several key columns the last one wins, hence B. Without one, the first cell that isn't
    /// empty serves, with numbers passed over, so "hat" is chosen after the 3 and the blank note. A
    /// row with nothing but numbers gets the empty key.
    /// </summary>
    [Theory]
    [InlineData("name|key-id|key-code", "hat|A|B", "B")]
    [InlineData("int-level|note|name|title2", "3||hat|cap", "hat")]
    [InlineData("date-start|name", "01/01/2000 00:00:00|hat", "01/01/2000 00:00:00")]
    [InlineData("int-level", "3", "")]
    public void A_row_is_known_by_its_key_and_replaces_an_earlier_one(string columns, string row, string key)
    {
        service.Publish("book", 1, columns + "|int-place", row + "|1", row + "|2");

        var rows = new GenericParser(service.Feed).ParseSheetToObject("book", 1);

        Assert.Equal(key, Assert.Single(rows.Keys));
        // Both rows have the same key, and the place of 2 shows that the later one was kept.
        Assert.Equal(2, rows[key]["place"]);
    }

    /// <summary>
    /// A date needs its time of day, and one in 2100 is refused although it is well formed. The
    /// cell "book,1" points at the very sheet being parsed, which would otherwise never end, and
    /// sheet 9 was not published.
    /// </summary>
    [Theory]
    [InlineData("date-start", "1/1/2000", "is no date")]
    [InlineData("date-start", "01/01/2100 00:00:00", "is no date")]
    [InlineData("calc-drops", "book", "names no spreadsheet and sheet")]
    [InlineData("calc-drops", "book,1", "leads back")]
    [InlineData("calc-drops", "book,9", "Sheet 9")]
    public void What_can_t_be_read_is_an_error_and_no_endless_wait(string column, string cell, string reason) =>
        Assert.Contains(reason, Assert.Throws<SpreadsheetException>(() => Parse(column, cell)).Message);

    string Parse(params string[] table)
    {
        service.Publish("book", 1, table);
        return new GenericParser(service.Feed, anHourAhead).ParseSheetToString("book", 1);
    }
}
