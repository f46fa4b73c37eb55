namespace Orvanta.Engine;

/// <summary>A set of objects that come and go together: the start screen, the game, a city.</summary>
public sealed class Scene(string name, GameEngine engine)
{
    readonly List<SceneObject> roots = [];

    public string Name { get; } = name;

    public GameEngine Engine { get; } = engine;

    public IReadOnlyList<SceneObject> Roots => roots;

    /// <summary>Injects this scene's components; set it before adding objects.</summary>
    public IInjector? Injector { get; set; }

    /// <summary>Runs after the scene is unloaded, for example to dispose its container.</summary>
    public Action? OnUnloaded { get; set; }

    public bool IsLoaded { get; private set; }

    public void Add(SceneObject root)
    {
        if (root.Parent is null && root.Scene is null)
            AddRoot(root);
        else
            root.SetParent(null);
        root.EnterScene(this);
    }

    internal int IndexOf(SceneObject root) => roots.IndexOf(root);

    internal void AddRoot(SceneObject root) => roots.Add(root);

    internal void RemoveRoot(SceneObject root) => roots.Remove(root);

    internal void Inject(Component component)
    {
        if (component.IsInjected || Injector is null)
            return;
        component.IsInjected = true;
        Injector.Inject(component);
    }

    /// <summary>Activates the objects. Until then, none of their hooks run.</summary>
    internal void Activate()
    {
        IsLoaded = true;
        foreach (var root in roots.ToArray())
            root.EnterScene(this);
    }

    internal void Unload()
    {
        foreach (var root in roots.ToArray())
            root.Destroy();
        IsLoaded = false;
        OnUnloaded?.Invoke();
    }
}
