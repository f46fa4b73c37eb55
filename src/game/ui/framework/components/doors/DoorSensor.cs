namespace Orvanta.Core;

/// <summary>Keeps a door open for as long as anybody stands in the box on its object.</summary>
public sealed class DoorSensor : Component, ITriggerListener
{
    const float Reach = 1;

    readonly List<DoorActivator> activators = [];

    /// <summary>The door; one on the sensor's own object, unless another one is named.</summary>
    public DoorView? view { get; set; }

    public void OnTriggerEnter(SceneObject visitor)
    {
        if (visitor.Get<DoorActivator>() is { canActivateDoors: true } activator)
            OnCharacterEnter(activator);
    }

    public void OnTriggerExit(SceneObject visitor)
    {
        if (visitor.Get<DoorActivator>() is { } activator)
            OnCharacterExit(activator);
    }

    public void OnCharacterEnter(DoorActivator activator)
    {
        if (!activators.Contains(activator))
            activators.Add(activator);
        Refresh();
    }

    public void OnCharacterExit(DoorActivator activator)
    {
        activators.Remove(activator);
        Refresh();
    }

    /// <summary>Whoever is very near counts as having come in.</summary>
    public void ForceOverlap()
    {
        foreach (var near in Engine.World.Overlap(Transform.Position, Reach))
            OnTriggerEnter(near);
    }

    public void Refresh()
    {
        if (activators.Count == 0)
            view?.Close();
        else
            view?.Open();
    }

    /// <summary>Forgets everybody; the door stays as it is.</summary>
    public void Dispose() => activators.Clear();

    protected override void OnAwake()
    {
        view ??= Get<DoorView>();
        Get<BoxCollider>()?.IsTrigger = true;
        Refresh();
    }
}
