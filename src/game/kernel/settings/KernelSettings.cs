namespace Orvanta.Core;

/// <summary>How the program's core behaves: the scenes it knows, and what it does when the player is away or plays elsewhere.</summary>
public sealed class KernelSettings
{
    public SceneModel[] scenes { get; init; } = [];

    /// <summary>The scene in which the program starts, and to which a restart returns.</summary>
    public int initialSceneId { get; init; }

    public string defaultLoadingScreenName { get; init; } = "";

    /// <summary>Seconds away after which the game starts anew.</summary>
    public float maxMinimizedDuration { get; init; } = 60;

    /// <summary>Seconds without a touch after which the game counts as left alone.</summary>
    public float maxInactivityDuration { get; init; } = 60;

    /// <summary>A call that is refused because the player plays on another device runs no failure callback.</summary>
    public bool BlockCallOnInvalidSession { get; init; } = true;

    /// <summary>Overrides the device's language in development mode.</summary>
    public LANGUAGE_CODE forcedLanguage { get; init; }

    /// <summary>The kernel always starts by itself.</summary>
    public static bool autoStartTasks => true;

    public SceneModel? GetSceneByName(string? name) => Array.Find(scenes, scene => scene.sceneName == name);

    public SceneModel? GetSceneById(int id) => Array.Find(scenes, scene => scene.id == id);

    /// <summary>The scene's place in the list; 0 for one that isn't there.</summary>
    public int GetSceneIndexById(int id) => Math.Max(0, Array.FindIndex(scenes, scene => scene.id == id));

    public enum LANGUAGE_CODE { DISABLED, ES, EN, DE, PT, RU, IT, FR, ZH, ZH_TW, JA }
}
