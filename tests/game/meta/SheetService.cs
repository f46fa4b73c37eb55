/*
 * Serves prepared replies over HTTP so that a ListFeed can be used without the real service.
 * Publish and Answer fill a dictionary keyed by request path, while one background thread accepts
 * connections and answers them one at a time. The dictionary is concurrent because the test and
 * that thread share it. Dispose closes the listener, which ends the thread's loop.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text;
using Newtonsoft.Json;
using orvanta;

namespace Orvanta.Game.Tests.Meta;

/// <summary>A spreadsheet service on a free loopback port.</summary>
sealed class SheetService : IDisposable
{
    readonly TcpListener listener = new(IPAddress.Loopback, 0);
    readonly ConcurrentDictionary<string, string> replies = [];

    public SheetService()
    {
        // Port 0 lets the system choose, so the real port can be read from LocalEndpoint only
        // after Start.
        listener.Start();
        Feed = new ListFeed(new SpreadsheetSettings { host = $"http://{listener.LocalEndpoint}/" });
        new Thread(Serve) { IsBackground = true }.Start();
    }

    public ListFeed Feed { get; }

    /// <param name="table">The names of the columns, then one line for each row, with "|" between the cells.</param>
    public void Publish(string spreadsheet, int sheet, params string[] table)
    {
        // The table "a|b", "1|2" gives one entry with title "Row", gsx$a "1" and gsx$b "2", each
        // text wrapped in a "$t" object. Zip drops cells without a partner, and a repeated column
        // name makes ToDictionary throw.
        var entry = table[1..].Select(row => table[0].Split('|').Zip(row.Split('|'))
            .Select(cell => (Name: "gsx$" + cell.First, Text: cell.Second))
            .Prepend((Name: "title", Text: "Row"))
            .ToDictionary(cell => cell.Name, cell => new Dictionary<string, string> { ["$t"] = cell.Text }));
        Answer(spreadsheet, sheet, JsonConvert.SerializeObject(new { feed = new { entry } }));
    }

    /// <summary>
    /// The key is the whole request target including its query, so it has to match the feed's
    /// request to the letter. A second answer for the same sheet replaces the first.
    /// </summary>
    public void Answer(string spreadsheet, int sheet, string text) =>
        replies[$"/feeds/list/{spreadsheet}/{sheet}/public/values?alt=json"] = text;

    public void Dispose() => listener.Dispose();

    void Serve()
    {
        try
        {
            while (true)
                Reply(listener.AcceptTcpClient());
        }
        catch (Exception error) when (error is SocketException or InvalidOperationException or IOException)
        {
            // The listener was closed.
        }
    }

    void Reply(TcpClient client)
    {
        using var request = new StreamReader(client.GetStream());
        var path = request.ReadLine()?.Split(' ')[1] ?? "";
        // Reads the headers up to the blank line, because closing a socket with unread input can
        // reset the connection before the client has the reply.
        while (!string.IsNullOrEmpty(request.ReadLine())) { }
        var status = replies.TryGetValue(path, out var text) ? "200 OK" : "404 Not Found";
        request.BaseStream.Write(Encoding.UTF8.GetBytes($"HTTP/1.1 {status}\r\nConnection: close\r\n\r\n{text}"));
    }
}
