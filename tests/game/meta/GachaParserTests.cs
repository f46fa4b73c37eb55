/*
 * Checks the way from a spreadsheet to a gacha definition. A SheetService publishes sheets as rows
 * of cells split by "|", the first row naming the columns, and GachaParser reads them through the
 * service's feed. Sheet 1 holds the chests and sheet 2 the categories; the constructor publishes
 * sheet 2, so a test only has to supply sheet 1.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using orvanta;
using orvanta.gacha;
using orvanta.gachaparser;

namespace Orvanta.Game.Tests.Meta;

public sealed class GachaParserTests : IDisposable
{
    const string ChestColumns = "roulettename|name|weight|forcetotal|forcetotalcolumns";

    readonly SheetService service = new();

    /// <summary>
    /// The cells probe the conversion: "$" becomes an underscore while "ç" is kept, the date must
    /// stay plain text, and the two gold rows must join one category although another row lies
    /// between them.
    /// </summary>
    public GachaParserTests() =>
        service.Publish("book", 2, "category|type|json", "gold|RESOURCES|US$", "hats|ITEMS|2020-01-01T00:00:00Z", "gold|RESOURCES|ç");

    public void Dispose() => service.Dispose();

    string Parse(string spreadsheet = "book") => new GachaParser(service.Feed).ParseExcelGachasStd(spreadsheet, firstPage: 7);

    [Fact]
    public void Two_sheets_become_a_definition_that_can_be_drawn_from()
    {
        // Unreadable or blank numbers become 0, as the weight "x" does, and ".5 or so" reads as
        // 0.5. Only the exact spelling "Yes" sets a highlight. A probability without a column is
        // 1, but a blank cell gives null. The prize "empty" ends its row, so the hats after it are
        // left out.
        service.Publish("book", 1,
            ChestColumns + "|prize1|qty1|forceqty1|hightlight1|prize2|qty2|forceqty2|hightlight2|probability2",
            "box|small|x||1, 2|gold|1|2-5|YES|hats|1|1|Yes|.5 or so",
            "box|none|0|0||empty||||hats|1|1|Yes|1",
            "bag|big|3|9|2|hats|1|9|no|gold|2|1|no|");

        var definition = Parse();

        Assert.Equal(Compact("""
            { "categories": {
                "gold": [{ "type": "RESOURCES", "json": "US_" }, { "type": "RESOURCES", "json": "ç" }],
                "hats": [{ "type": "ITEMS", "json": "2020-01-01T00:00:00Z" }] },
              "gachas": {
                "box": [
                  { "id": "small", "weight": 0, "force_total": 0, "force_total_columns": [1, 2], "prizes": [
                    { "category": "gold", "qty": 1, "force_qty": "2-5", "probability": 1.0, "hightlight": false },
                    { "category": "hats", "qty": 1, "force_qty": "1", "probability": 0.5, "hightlight": true }] },
                  { "id": "none", "weight": 0, "force_total": 0, "force_total_columns": [null], "prizes": [] }],
                "bag": [
                  { "id": "big", "weight": 3, "force_total": 9, "force_total_columns": [2], "prizes": [
                    { "category": "hats", "qty": 1, "force_qty": "9", "probability": 1.0, "hightlight": false },
                    { "category": "gold", "qty": 2, "force_qty": "1", "probability": null, "hightlight": false }] }] } }
            """), definition);
        // The outcome doesn't depend on the seed: "bag" has one chest, the hats have one prize and
        // the range 9 to 9, and the gold's null probability keeps it from being drawn.
        var gacha = new GachaController(new Random(1));
        gacha.SetDefinition(definition);
        Assert.Equal(
            """[{"type":"ITEMS","value":9,"highlight":false,"json":"2020-01-01T00:00:00Z","max":9,"min":9}]""", gacha.Launch("bag"));
    }

    [Fact]
    public void A_sheet_that_cannot_be_read_fails_the_parse_and_is_named()
    {
        // Each answer gets one stage further than the last: no sheet, no JSON, no entries, then a
        // prize column without its quantity column.
        AssertFails("Sheet 1 of the spreadsheet \"book\" can't be read: the service answered 404.");
        service.Answer("book", 1, "<html>");
        AssertFails("Sheet 1 of");
        service.Answer("book", 1, """{"feed":{}}""");
        AssertFails("\"entry\" is missing");
        service.Publish("book", 1, ChestColumns + "|prize1", "box|small|1|0||gold");
        AssertFails("no column \"qty1\"");

        void AssertFails(string reason) => Assert.Contains(reason, Assert.Throws<SpreadsheetException>(() => Parse()).Message);
    }

    [Theory]
    [InlineData("")]
    [InlineData("http://127.0.0.1:1")]
    public void Without_a_service_the_fetch_ends_with_an_error(string host) =>
        Assert.Throws<SpreadsheetException>(() => new ListFeed(new SpreadsheetSettings { host = host }).Fetch("book", 1));

    [Fact]
    public void An_id_cannot_change_the_path()
    {
        // The sheet is published under the escaped id. Sent unescaped, the path could collapse to
        // "book", whose sheet 2 has three rows instead of one.
        service.Publish("x%2F..%2Fbook", 2, "secondç|first", "aç|b");

        var row = Assert.Single(service.Feed.Fetch("x/../book", 2, replaced: 'ç'));

        Assert.Equal([new("second_", "a_"), new("first", "b")], row.Cells.ToList());
    }

    /// <summary>
    /// Strips the layout from the expected JSON. Date parsing is off because Json.NET would
    /// otherwise turn the date-like string into a date and could write it back differently.
    /// </summary>
    static string Compact(string json) =>
        JObject.Load(new JsonTextReader(new StringReader(json)) { DateParseHandling = DateParseHandling.None }).ToString(Formatting.None);
}
