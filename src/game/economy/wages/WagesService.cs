using orvanta.coreserver.controllers;

namespace Orvanta.Kinetra.Modules.Wages;

/// <summary>What the studio's staff costs with every balance.</summary>
public interface IWagesService
{
    /// <summary>Server time of the start.</summary>
    int LastWageUpdateTimestamp { get; }

    float TotalWageCost { get; }

    void Initialize();

    void Dispose();

    /// <summary>Reckons anew and tells the listener.</summary>
    void UpdateWageCost();
}

public interface IWagesEventsListener
{
    void OnWagesUpdated(float totalWageCost);
}

/// <summary>Employees of this studio work for free.</summary>
public sealed class WagesService(IWagesEventsListener listener, ITimeProvider serverTime) : IWagesService
{
    public int LastWageUpdateTimestamp { get; private set; }

    public float TotalWageCost => 0;

    public void Initialize() => LastWageUpdateTimestamp = serverTime.Time;

    public void Dispose() => LastWageUpdateTimestamp = 0;

    public void UpdateWageCost() => listener.OnWagesUpdated(TotalWageCost);
}
