namespace Orvanta.Engine;

/// <summary>A scene object that can be made again and again, under the name by which it was loaded.</summary>
public sealed class Template(string name, Func<SceneObject> build)
{
    public string Name { get; } = name;

    public SceneObject Create()
    {
        var made = build();
        made.Name = Name;
        return made;
    }

    /// <summary>Instantiates the template below a parent, whose scene injects its components.</summary>
    public SceneObject Create(SceneObject parent)
    {
        var made = Create();
        parent.Add(made);
        return made;
    }
}

/// <summary>Scene objects by path. One builder may serve a whole family: it is given the rest of the path.</summary>
public sealed class Templates
{
    readonly Dictionary<string, Func<string, SceneObject?>> builders = [];

    public void Register(string path, Func<SceneObject> build) => builders[path] = rest => rest == "" ? build() : null;

    /// <summary>Registers a builder for every path with this prefix. It returns null for a path that it doesn't know.</summary>
    public void RegisterFamily(string prefix, Func<string, SceneObject?> build) => builders[prefix] = build;

    /// <summary>The template of that path, or null.</summary>
    public Template? Load(string path)
    {
        if (FindBuilder(path) is not var (build, rest) || build(rest) is not { } first)
            return null;
        SceneObject? ready = first;
        return new Template(path[(path.LastIndexOf('/') + 1)..], () =>
        {
            var made = ready ?? build(rest)!;
            ready = null;
            return made;
        });
    }

    (Func<string, SceneObject?> Build, string Remainder)? FindBuilder(string path)
    {
        for (var length = path.Length; length > 0; length--)
            if (builders.TryGetValue(path[..length], out var build))
                return (build, path[length..]);
        return null;
    }
}
