using System.Collections;

namespace Orvanta.Engine;

/// <summary>
/// Knows every scene by name, loads them one after the other or beside each other, and finds objects in the loaded ones.
/// </summary>
public sealed class Scenes
{
    readonly Dictionary<string, Func<Scene, IEnumerable<float>>> builders = [];
    readonly List<Scene> loaded = [];
    readonly GameEngine engine;

    internal Scenes(GameEngine engine)
    {
        this.engine = engine;
        Lasting = new Scene("Lasting", engine);
        Lasting.Activate();
        loaded.Add(Lasting);
    }

    /// <summary>Holds what survives every change of scene.</summary>
    public Scene Lasting { get; }

    /// <summary>The oldest first.</summary>
    public IReadOnlyList<Scene> Loaded => loaded;

    /// <summary>The scene that was loaded alone last.</summary>
    public Scene? Active { get; private set; }

    /// <summary>Registers a scene's builder. It yields its progress, 0 to 1, wherever loading may pause for a frame.</summary>
    public void Register(string name, Func<Scene, IEnumerable<float>> build) => builders[name] = build;

    public void Register(string name, Action<Scene> build) => Register(name, scene =>
    {
        build(scene);
        return [];
    });

    public bool IsLoaded(string name) => Get(name) is not null;

    public Scene? Get(string name) => loaded.Find(scene => scene.Name == name);

    /// <summary>Loads a scene now, in the place of the others or beside them.</summary>
    public Scene Load(string name, bool additive = false)
    {
        var scene = new Scene(name, engine);
        foreach (var _ in BuilderOf(name)(scene)) { }
        Enter(scene, additive);
        return scene;
    }

    /// <summary>Loads a scene over several frames.</summary>
    public SceneLoading LoadAsync(string name, bool additive = false)
    {
        var loading = new SceneLoading();
        engine.Routines.Start(Build(new Scene(name, engine), BuilderOf(name), additive, loading));
        return loading;
    }

    public SceneLoading UnloadAsync(string name)
    {
        var loading = new SceneLoading();
        engine.Routines.Start(Leave(name, loading));
        return loading;
    }

    /// <summary>The first active component of a type in any loaded scene.</summary>
    public T? Find<T>() where T : class
    {
        foreach (var scene in loaded)
            foreach (var root in scene.Roots)
                if (root.GetInChildren<T>() is { } found)
                    return found;
        return null;
    }

    public List<T> FindAll<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        foreach (var scene in loaded)
            foreach (var root in scene.Roots)
                root.Collect(found, includeInactive);
        return found;
    }

    /// <summary>The first active object with that name.</summary>
    public SceneObject? FindObject(string name) => FindActive(at => at.Name == name);

    public SceneObject? FindTagged(string tag) => FindActive(at => at.Tag == tag);

    /// <summary>Newest first, since their services may depend on those of older scenes.</summary>
    internal void UnloadAll()
    {
        while (loaded.Count > 0)
            Remove(loaded[^1]);
    }

    Func<Scene, IEnumerable<float>> BuilderOf(string name) => builders.TryGetValue(name, out var builder)
        ? builder
        : throw new KeyNotFoundException($"There is no scene named \"{name}\".");

    IEnumerator Build(Scene scene, Func<Scene, IEnumerable<float>> build, bool additive, SceneLoading loading)
    {
        yield return null;
        loading.HasFailed = true;
        try
        {
            foreach (var progress in build(scene))
            {
                loading.Progress = progress;
                yield return null;
            }
            Enter(scene, additive);
            loading.Progress = 1;
            loading.HasFailed = false;
        }
        finally
        {
            loading.IsDone = true;
        }
    }

    IEnumerator Leave(string name, SceneLoading loading)
    {
        yield return null;
        if (Get(name) is { } scene)
            Remove(scene);
        loading.Progress = 1;
        loading.IsDone = true;
    }

    void Enter(Scene scene, bool additive)
    {
        if (!additive)
        {
            foreach (var old in loaded.ToArray())
                if (old != Lasting)
                    Remove(old);
            Active = scene;
        }
        loaded.Add(scene);
        scene.Activate();
    }

    void Remove(Scene scene)
    {
        scene.Unload();
        loaded.Remove(scene);
        if (Active == scene)
            Active = null;
    }

    SceneObject? FindActive(Predicate<SceneObject> match)
    {
        foreach (var scene in loaded)
            foreach (var root in scene.Roots)
                if (FindActive(root, match) is { } found)
                    return found;
        return null;
    }

    static SceneObject? FindActive(SceneObject at, Predicate<SceneObject> match)
    {
        if (!at.IsActive)
            return null;
        if (match(at))
            return at;
        for (var i = 0; i < at.Children.Count; i++)
            if (FindActive(at.Children[i], match) is { } found)
                return found;
        return null;
    }
}
