/*
 * Answers reads of the game data bundle and of single saves. SendSaveAsync hands the route's path
 * to FindSave, which gives null for a path it doesn't accept as well as for a save that isn't
 * there, and both end in the same 404.
 */
using System.Text;

namespace Orvanta.Kinetra.Server;

/// <summary>What the game reads without a session: its design data and the cloud copies of the saves.</summary>
sealed class CloudEndpoint(PlayerStore players, GameContent content)
{
    static readonly string[] SaveFolders = [$"{AccountId.Entry}/user_data/", $"{AccountId.Entry}/test_user_data/"];

    public Task SendGameDataAsync(HttpContext http)
    {
        http.Response.ContentType = "application/json; charset=utf-8";
        http.Response.ContentLength = content.Bundle.Length;
        return http.Response.Body.WriteAsync(content.Bundle).AsTask();
    }

    public Task SendSaveAsync(HttpContext http)
    {
        if (FindSave((string?)http.Request.RouteValues["path"] ?? "") is { } save)
            return http.Response.WriteAsync(save, Encoding.UTF8);
        http.Response.StatusCode = StatusCodes.Status404NotFound;
        return Task.CompletedTask;
    }

    /// <param name="path">Below the bucket's base address.</param>
    public string? FindSave(string path)
    {
        if (SaveFolders.FirstOrDefault(path.StartsWith) is not { } folder || path.Split('/') is not [.., var id, var name])
            return null;
        // Building the path anew and comparing it whole refuses extra segments between folder and
        // id, which the split above lets through.
        if (!AccountId.IsWellFormed(id) || !SafeName.IsSafe(name) || path != folder + AccountId.SavePath(id, name))
            return null;
        return players.InOneGo(() => players.FindSave(id, name));
    }
}
