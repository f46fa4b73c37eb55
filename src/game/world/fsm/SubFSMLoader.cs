/*
 * Keeps the child machines of one container by their short names, that is, without the prefix. The
 * constructor takes in those that already stand below the container. Load gives back a known one,
 * or makes it from its template, initialises it and remembers it.
 */
namespace Orvanta.StateMachines;

/// <summary>Makes child machines from templates, each only once, and finds those again that stand there already.</summary>
public sealed class SubFSMLoader
{
    readonly string folderPath;
    readonly string prefix;
    readonly SceneObject container;

    public delegate SubFSMLoader Factory(string folderPath, string prefix, SceneObject container);

    public SubFSMLoader(string folderPath, string prefix, SceneObject container)
    {
        (this.folderPath, this.prefix, this.container) = (folderPath, prefix, container);
        // Without a prefix no child can be told by its name, so none is taken in.
        if (prefix == "")
            return;
        // With the prefix "Sub_", a child "Sub_Build" is entered as "Build". Of two with the same
        // name the first stays.
        foreach (var child in container.Children)
            if (child.Name.Contains(prefix))
                InstancesInScene.TryAdd(child.Name.Replace(prefix, ""), child.Get<AsyncLoadedFsm>());
    }

    public Dictionary<string, AsyncLoadedFsm?> InstancesInScene { get; } = [];

    public AsyncLoadedFsm? Load(string name)
    {
        if (InstancesInScene.TryGetValue(name, out var known))
            return known;
        if (container.Engine.Templates.Load(PathOf(name)) is not { } template)
        {
            container.Engine.Log.Error($"There is no state machine at {PathOf(name)}");
            return null;
        }
        var instance = template.Create(container).Get<AsyncLoadedFsm>();
        // A machine made now has missed the round in which the tree initialised its children.
        instance?.Initialize();
        return InstancesInScene[name] = instance;
    }

    /// <summary>As <see cref="Load"/>, for callers that await it.</summary>
    public Task<AsyncLoadedFsm?> LoadAsync(string name) => Task.FromResult(Load(name));

    public bool Exists(string suffix) => container.Engine.Templates.Load(PathOf(suffix)) is not null;

    /// <summary>
    /// "fsm", "Sub_" and "Build" give "fsm/Sub_Build", with or without a slash after the folder.
    /// </summary>
    string PathOf(string name) => folderPath + (folderPath.EndsWith('/') ? "" : "/") + prefix + name;
}
