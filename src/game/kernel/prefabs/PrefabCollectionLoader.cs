using System.Numerics;

namespace Orvanta.Core;

/// <summary>
/// Shows one variant of a thing at a time: a building at its level, a person in one of many looks. The variants are templates
/// in one folder whose names begin alike.
/// </summary>
public sealed class PrefabCollectionLoader : IDisposable
{
    readonly SceneObject containerInScene;
    int latestRequest;

    /// <summary>A variant that already stands below the container is taken over.</summary>
    public PrefabCollectionLoader(string folderPath, string prefix, SceneObject containerInScene)
    {
        this.folderPath = folderPath;
        this.containerInScene = containerInScene;
        this.prefix = prefix;
        InstanceInScene = containerInScene.Children.FirstOrDefault(child => child.Name.Contains(prefix, StringComparison.Ordinal));
    }

    public delegate PrefabCollectionLoader Factory(string folderPath, string prefix, SceneObject containerInScene);

    public string folderPath { get; }

    public string prefix { get; }

    public SceneObject? InstanceInScene { get; private set; }

    /// <summary>Where the template of a variant is found.</summary>
    public static string PathOf(string folderPath, string prefix, string suffix) =>
        (folderPath is "" || folderPath.EndsWith('/') ? folderPath : folderPath + "/") + NameOf(prefix, suffix);

    /// <summary>Shows a variant in the place of the one before; the same variant stays as it is.</summary>
    public SceneObject? Load(string suffix)
    {
        latestRequest++;
        if (InstanceInScene is { IsAlive: true } shown && shown.Name == NameOf(prefix, suffix))
            return shown;

        Unload();
        var path = PathOf(folderPath, prefix, suffix);
        if (containerInScene.Engine.Templates.Load(path) is not { } template)
        {
            containerInScene.Engine.Log.Error("No prefab found at path " + path);
            return null;
        }
        var made = template.Create();
        made.Transform.LocalPosition = Vector3.Zero;
        made.Transform.LocalRotation = Quaternion.Identity;
        containerInScene.Add(made);
        return InstanceInScene = made;
    }

    /// <summary>Does the same in the next frame. Of several requests in between, the newest one wins.</summary>
    public async Task<SceneObject?> LoadAsync(string suffix)
    {
        var request = ++latestRequest;
        await System.Threading.Tasks.Task.Yield();
        return request == latestRequest ? Load(suffix) : InstanceInScene;
    }

    public void Unload()
    {
        latestRequest++;
        InstanceInScene?.Destroy();
        InstanceInScene = null;
    }

    public void Dispose() => Unload();

    public static string NameOf(string prefix, string suffix) => (prefix.EndsWith('_') ? prefix : prefix + "_") + suffix;
}
