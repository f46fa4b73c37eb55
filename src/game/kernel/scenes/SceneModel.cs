namespace Orvanta.Core;

/// <summary>A scene as the kernel knows it: its name, how to load it, and where to find its controller.</summary>
public sealed class SceneModel
{
    public required string sceneName { get; init; }

    public int id { get; init; }

    /// <summary>The object with the scene's <see cref="SceneController"/>; empty for a scene that only stands beside others.</summary>
    public string sceneControllerName { get; init; } = "";

    public LOAD_TYPE loadType { get; init; } = LOAD_TYPE.ASYNC;

    /// <summary>0 to 1 while the scene loads.</summary>
    public float loadProgress { get; set; }

    public bool isAsync => loadType is LOAD_TYPE.ASYNC or LOAD_TYPE.ADDITIVE_ASYNC;

    public bool isAdditive => loadType is LOAD_TYPE.ADDITIVE_SYNC or LOAD_TYPE.ADDITIVE_ASYNC;

    public SceneController? FindController(Scenes scenes) => scenes.FindObject(sceneControllerName)?.Get<SceneController>();

    public enum LOAD_TYPE { SYNC, ADDITIVE_SYNC, ASYNC, ADDITIVE_ASYNC }
}
