namespace Orvanta.Saves;

/// <summary>Where the studio is saved, and how often the server gets a copy.</summary>
public sealed class SaveSettings
{
    /// <summary>At most one copy goes to the server in so many seconds.</summary>
    public int minSecondsBetweenRemoteSaves { get; init; } = 120;

    /// <summary>The save file within the player's data folder.</summary>
    public string localSaveFilePath { get; init; } = "/Save/LocalSave.json";

    /// <summary>The name under which the server keeps its copy.</summary>
    public string remoteSaveFilePath { get; init; } = "Save";

    /// <summary>The password of save files; when it is empty, each install makes one for itself.</summary>
    public string EncodeKey { get; init; } = "";
}
