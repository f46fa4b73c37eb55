namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Hangs over a building and shows how far something in it has come.</summary>
public interface IInProcessWidget
{
    Transform Transform { get; }

    void SetData(IInProgressService inProgressService);

    void Tick(float deltaTime);

    void Show();

    void Hide();
}

public interface IInProcessWidgetsPool
{
    IInProcessWidget Spawn();

    void Despawn(IInProcessWidget widget);
}

/// <summary>Something that takes its time in a building.</summary>
public interface IInProgressService
{
    string IconName { get; }

    /// <summary>Seconds.</summary>
    int RemainingTime { get; }

    /// <summary>0 to 1.</summary>
    float Progress { get; }
}
