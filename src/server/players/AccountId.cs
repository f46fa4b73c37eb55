namespace Orvanta.Kinetra.Server;

/// <summary>How players are named: the server's entry, then at least four characters that file the cloud copy of the save.</summary>
static class AccountId
{
    public const string Entry = "index";

    const int FirstNumber = 10001;

    public static bool IsWellFormed(string id)
        => SafeName.IsSafe(id) && id.StartsWith(Entry, StringComparison.Ordinal) && id.Length >= Entry.Length + 4;

    public static string Numbered(int place) => $"{Entry}{FirstNumber + place}";

    /// <summary>The folders and name under which the cloud offers a player's save.</summary>
    public static string SavePath(string id, string dataName)
    {
        var number = id[Entry.Length..];
        return $"{number[..1]}/{number[..2]}/{number[..3]}/{number[..4]}/{id}/{dataName}";
    }
}
