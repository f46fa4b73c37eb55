/*
 * Runs one state machine per component and joins the components below it in the scene into a tree.
 * Initialize comes first: it collects the children, injects the actions of the states, initialises
 * the children and leaves the machines disabled. After Enable, ticks and events go down through
 * the first enabled child of each machine until one has none, and that one does the work.
 * Variables belong to a single machine, and the SetGlobal methods write to those in Children as
 * well.
 */
using System.Numerics;

namespace Orvanta.StateMachines;

/// <summary>What both kinds of machine trees share: a machine of their own, children below them and typed variables.</summary>
public abstract class FsmComponent<TSelf>(StateMachineGraph graph) : Component, IFsm, IUpdated
    where TSelf : FsmComponent<TSelf>
{
    public string Name => Object.Name;

    public string FsmEnabled => EnabledChild?.Name ?? "Main";

    public IFsm? Parent { get; private set; }

    /// <summary>Not the component's switch but the machine's.</summary>
    public new bool IsEnabled => Machine.IsEnabled;

    /// <summary>Whether the machine goes on only when it is ticked, rather than in every frame by itself.</summary>
    public bool isManualUpdate { get; init; } = true;

    /// <summary>Made when the component is initialised for the first time.</summary>
    public StateMachine Machine => field ??= new StateMachine(graph, Engine.Log, Object);

    protected List<TSelf> Children { get; } = [];

    /// <summary>
    /// The list holds deeper machines too, each after its parent. With A, A1 and B listed and both
    /// A and A1 enabled, this gives A, and A in turn gives A1.
    /// </summary>
    TSelf? EnabledChild => Children.Find(child => child.IsEnabled);

    public virtual void Initialize()
    {
        CollectReferences();
        // Done before anything is enabled, so that an action has its services when it first runs.
        // Without a scene or an injector the actions stay as they are.
        foreach (var state in Machine.States)
            foreach (var action in state.Actions)
                Object.Scene?.Injector?.Inject(action);
        // A grandchild is initialised by its own parent and again from here, so an override of
        // InitializeInternal has to bear more than one call.
        foreach (var child in Children)
            child.Initialize();
        // Comes before the hook, so a subclass may enable its machine in InitializeInternal and it
        // stays enabled.
        Disable();
        InitializeInternal();
    }

    public void Dispose()
    {
        // The hook runs first, while the machines are still in the state they were working in.
        DisposeInternal();
        Disable();
        foreach (var child in Children)
            child.Dispose();
    }

    public void Tick(float deltaTime)
    {
        if (!IsEnabled)
            return;
        // This machine stands still while a child is enabled, and is updated again from the first
        // tick that finds none.
        if (EnabledChild is { } child)
            child.Tick(deltaTime);
        else
            Machine.Update(deltaTime);
    }

    void IUpdated.Update(float delta)
    {
        // By default the frame does nothing here and Tick drives the machine. Otherwise the frame
        // updates it directly, without asking for an enabled child.
        if (!isManualUpdate)
            Machine.Update(delta);
    }

    public void Enable() => Machine.Enable();

    public void Disable()
    {
        // Children stop before their parent. One that has already been stopped through its own
        // parent is skipped by the check.
        foreach (var child in Children)
            if (child.IsEnabled)
                child.Disable();
        Machine.Disable();
    }

    public virtual void SetReferences(object controller) { }

    public void SendEvent(string eventName)
    {
        if (EnabledChild is { } child)
            child.SendEvent(eventName);
        else
            Machine.SendEvent(eventName);
    }

    public void SetGlobalFloat(string parameterName, float value) => SetGlobal(parameterName, value);

    public void SetGlobalInt(string parameterName, int value) => SetGlobal(parameterName, value);

    public void SetGlobalString(string parameterName, string value) => SetGlobal(parameterName, value);

    public void SetGlobalBool(string parameterName, bool value) => SetGlobal(parameterName, value);

    public void SetFloat(string parameterName, float value) => Set(parameterName, value);

    public void SetInt(string parameterName, int value) => Set(parameterName, value);

    public void SetString(string parameterName, string value) => Set(parameterName, value);

    public void SetBool(string parameterName, bool value) => Set(parameterName, value);

    /// <summary>
    /// A missing variable is passed over in silence here, whereas SetFloat and its like log an
    /// error.
    /// </summary>
    public void SetVector3(string parameterName, Vector3 value) => SetIfPresent(parameterName, value);

    public void SetQuaternion(string parameterName, Quaternion value) => SetIfPresent(parameterName, value);

    public void SetSceneObject(string parameterName, SceneObject value) => SetIfPresent(parameterName, value);

    public float GetFloat(string parameterName) => Get(parameterName, 0f);

    public int GetInt(string parameterName) => Get(parameterName, 0);

    public string GetString(string parameterName) => Get(parameterName, "");

    public bool GetBool(string parameterName) => Get(parameterName, false);

    protected virtual void InitializeInternal() { }

    protected virtual void DisposeInternal() { }

    /// <summary>All machines below this one, depth first, so that grandchildren follow their parent.</summary>
    void CollectReferences()
    {
        // The search begins at the parent object, since from its own object a machine would find
        // itself.
        Parent = Object.Parent?.GetInParents<TSelf>();
        // Inactive objects count too, as a child may be switched off until it is needed. The check
        // keeps a repeated call from listing a machine twice.
        foreach (var below in Object.GetAllInChildren<TSelf>(includeInactive: true))
            if (below != this && !Children.Contains(below))
                Children.Add(below);
    }

    void SetGlobal<T>(string name, T value)
    {
        Set(name, value);
        // Set is enough for each child, because the list already holds the deeper machines. Each
        // one that lacks the variable logs its own error.
        foreach (var child in Children)
            child.Set(name, value);
    }

    void Set<T>(string name, T value)
    {
        if (Find<T>(name) is { } variable)
            variable.Value = value;
    }

    void SetIfPresent<T>(string name, T value)
    {
        if (Machine.FindVariable<T>(name) is { } variable)
            variable.Value = value;
    }

    T Get<T>(string name, T neutral) => Find<T>(name) is { } variable ? variable.Value : neutral;

    Variable<T>? Find<T>(string name)
    {
        var variable = Machine.FindVariable<T>(name);
        if (variable is null)
            Engine.Log.Error($"Fsm {Name} has no variable named {name}");
        return variable;
    }
}
