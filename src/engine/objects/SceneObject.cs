using System.Collections;

namespace Orvanta.Engine;

/// <summary>
/// Something that stands in a scene: a building, a person, a button. It has a place, an order among its siblings,
/// and components that give it looks and behavior. A tree of them is written as one nested expression.
/// </summary>
public class SceneObject : IEnumerable<SceneObject>
{
    readonly List<SceneObject> children = [];
    readonly List<Component> components = [];
    SceneObject[]? childrenNow;
    Component[]? componentsNow;
    Scene? scene;
    bool isActive = true;

    public SceneObject(string name = "Object") : this(name, new Transform()) { }

    protected SceneObject(string name, Transform transform)
    {
        Name = name;
        Transform = transform;
        transform.Object = this;
    }

    public string Name { get; set; }

    public string Tag { get; set; } = "";

    /// <summary>What kind of thing this is to rays and cameras, for example "Gameplay".</summary>
    public string Layer { get; set; } = "";

    public Transform Transform { get; }

    public SceneObject? Parent { get; private set; }

    public IReadOnlyList<SceneObject> Children => children;

    public IReadOnlyList<Component> Components => components;

    /// <summary>False once it has been destroyed.</summary>
    public bool IsAlive { get; private set; } = true;

    /// <summary>The object's own switch; its ancestors' switches count as well, see <see cref="IsActiveInHierarchy"/>.</summary>
    public bool IsActive
    {
        get => isActive;
        set
        {
            if (isActive == value)
                return;
            isActive = value;
            Parent?.ChildrenChanged();
            RefreshLife();
        }
    }

    public bool IsActiveInHierarchy
    {
        get
        {
            for (var at = this; at is not null; at = at.Parent)
                if (!at.isActive)
                    return false;
            return true;
        }
    }

    public Scene? Scene => scene;

    public GameEngine Engine => scene?.Engine ?? throw new InvalidOperationException($"{Name} stands in no scene.");

    /// <summary>Active, alive and in a loaded scene: its components run.</summary>
    internal bool IsLive { get; private set; }

    public int SiblingIndex => Parent?.children.IndexOf(this) ?? scene?.IndexOf(this) ?? 0;

    /// <summary>A copy to loop over while hooks run, which may add, move or destroy children. It is kept until they do.</summary>
    SceneObject[] ChildrenNow => childrenNow ??= [.. children];

    Component[] ComponentsNow => componentsNow ??= [.. components];

    public void Add(Component component)
    {
        components.Add(component);
        componentsNow = null;
        component.AttachTo(this);
        if (scene is null)
            return;
        scene.Inject(component);
        if (IsLive)
            component.Run();
    }

    /// <summary>Puts an object below this one; what consists of several objects may put it on one of them.</summary>
    public virtual void Add(SceneObject child) => child.SetParent(this, keepWorldPlace: false);

    public T AddComponent<T>() where T : Component, new()
    {
        var component = new T();
        Add(component);
        return component;
    }

    /// <summary>Moves the object below another one, or to the top of its scene.</summary>
    public void SetParent(SceneObject? parent, bool keepWorldPlace = true)
    {
        if (parent == Parent)
            return;
        for (var at = parent; at is not null; at = at.Parent)
            if (at == this)
                throw new InvalidOperationException($"{Name} can't stand below itself.");

        var (position, rotation) = keepWorldPlace ? (Transform.Position, Transform.Rotation) : default;
        var nextScene = parent is null ? scene : parent.scene;
        Detach();
        Parent = parent;
        parent?.children.Add(this);
        parent?.childrenNow = null;
        if (parent is null)
            scene?.AddRoot(this);
        parent?.ChildrenChanged();
        Transform.ParentChanged();
        if (keepWorldPlace)
        {
            Transform.Position = position;
            Transform.Rotation = rotation;
        }
        EnterScene(nextScene);
    }

    /// <summary>Draws the object above its siblings.</summary>
    public void MoveToLast() => MoveTo(int.MaxValue);

    public void MoveToFirst() => MoveTo(0);

    public void MoveTo(int index)
    {
        if (Parent is not { } parent)
            return;
        parent.children.Remove(this);
        parent.children.Insert(Math.Clamp(index, 0, parent.children.Count), this);
        parent.childrenNow = null;
        parent.ChildrenChanged();
    }

    /// <summary>The first component of a type on this object.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found)
                return found;
        return null;
    }

    /// <summary>The nearest one on the way up, this object included.</summary>
    public T? GetInParents<T>() where T : class
    {
        for (var at = this; at is not null; at = at.Parent)
            if (at.Get<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>The first one on this object or below it, in hierarchy order.</summary>
    public T? GetInChildren<T>(bool includeInactive = false) where T : class
    {
        if (!includeInactive && !isActive)
            return null;
        if (Get<T>() is { } own)
            return own;
        foreach (var child in children)
            if (child.GetInChildren<T>(includeInactive) is { } found)
                return found;
        return null;
    }

    /// <summary>All on this object and below it, depth first in child order.</summary>
    public List<T> GetAllInChildren<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        Collect(found, includeInactive);
        return found;
    }

    /// <summary>The first object of that name below this one, inactive ones included.</summary>
    public SceneObject? Find(string name)
    {
        foreach (var child in children)
        {
            if (child.Name == name)
                return child;
            if (child.Find(name) is { } found)
                return found;
        }
        return null;
    }

    /// <summary>Takes the object and all below it out of the game, at once.</summary>
    public void Destroy()
    {
        if (!IsAlive)
            return;
        var parent = Parent;
        Detach();
        parent?.ChildrenChanged();
        Parent = null;
        End();
    }

    public override string ToString() => Name;

    public IEnumerator<SceneObject> GetEnumerator() => children.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>Called when children were added, removed, reordered, activated or deactivated.</summary>
    protected virtual void ChildrenChanged() { }

    internal void Collect<T>(List<T> found, bool includeInactive) where T : class
    {
        if (!includeInactive && !isActive)
            return;
        foreach (var component in components)
            if (component is T match)
                found.Add(match);
        foreach (var child in children)
            child.Collect(found, includeInactive);
    }

    internal void EnterScene(Scene? next)
    {
        if (scene != next)
        {
            SwitchOff();
            scene = next;
            if (next is not null)
                foreach (var component in ComponentsNow)
                    next.Inject(component);
            foreach (var child in ChildrenNow)
                child.EnterScene(next);
        }
        RefreshLife();
    }

    internal void OnComponentToggled(Component component)
    {
        if (!IsLive)
            return;
        if (component.IsEnabled)
            component.Run();
        else
            component.Rest();
    }

    void RefreshLife()
    {
        var live = IsAlive && isActive && scene is { IsLoaded: true } && Parent is not { IsLive: false };
        if (live)
            SwitchOn();
        else
            SwitchOff();
    }

    void SwitchOn()
    {
        if (!IsLive)
        {
            IsLive = true;
            foreach (var component in ComponentsNow)
                if (IsLive)
                    component.Run();
        }
        foreach (var child in ChildrenNow)
            if (IsLive && child.isActive && child.Parent == this)
                child.SwitchOn();
    }

    void SwitchOff()
    {
        if (!IsLive)
            return;
        scene?.Engine.Input.Leave(this);
        IsLive = false;
        foreach (var child in ChildrenNow)
            child.SwitchOff();
        foreach (var component in ComponentsNow)
            component.Rest();
        scene?.Engine.Routines.StopAll(this);
    }

    void Detach()
    {
        Parent?.children.Remove(this);
        Parent?.childrenNow = null;
        if (Parent is null)
            scene?.RemoveRoot(this);
    }

    void End()
    {
        SwitchOff();
        IsAlive = false;
        foreach (var child in ChildrenNow)
            child.End();
        foreach (var component in components)
            component.Destroyed();
    }
}
