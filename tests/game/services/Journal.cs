/*
 * Gives tests the analytics journal as a list of lines, oldest first, parsing one JSON object per
 * line. The studio variant finishes pending file work first; other callers of Read must do that
 * themselves.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Orvanta.Core.Analytics;
using Orvanta.Game.Tests.City;

namespace Orvanta.Game.Tests.Services;

/// <summary>Reads the analytics file as short lines: service, type, name and values, the last without quotes.</summary>
static class Journal
{
    public static List<string> ReadJournal(this OpenedStudio studio)
    {
        studio.Game.Engine.Files.Finish();
        return Read(studio.Folder);
    }

    public static List<string> Read(string folder)
    {
        var path = Path.Combine(folder, AnalyticsJournal.FileName);
        // No file means that nothing was written, so the list is empty.
        return File.Exists(path) ? [.. File.ReadLines(path).Select(JObject.Parse).Select(Shorten)] : [];
    }

    static string Shorten(JObject line)
    {
        var values = line["values"]?.ToString(Formatting.None);
        string?[] parts = [(string?)line["service"], (string?)line["type"], (string?)line["name"], values];
        // Absent parts are skipped, not left as gaps: a line with only a service and a type
        // becomes "gameplay start".
        return string.Join(' ', parts.OfType<string>()).Replace("\"", "");
    }
}
