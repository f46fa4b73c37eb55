namespace Orvanta.Kinetra.Modules.Away;

/// <summary>What the studio did without the player.</summary>
public interface IAwaySimulationResult
{
    double MoneyGenerated { get; set; }

    double MoneySpent { get; set; }

    double MoneyBalance { get; }

    /// <summary>By the city's clock: days × 2400 + hours × 100 + minutes.</summary>
    int GameTimeElapsed { get; }

    IEnumerable<string> DeltaKeys { get; }

    /// <summary>Counts a change of something other than money.</summary>
    void AddAmountDelta(string key, int delta);

    int GetAmountDelta(string key);
}

public sealed class SimulationResult : IAwaySimulationResult
{
    readonly Dictionary<string, int> deltas = [];

    public double MoneyGenerated { get; set; }

    public double MoneySpent { get; set; }

    public double MoneyBalance => MoneyGenerated - MoneySpent;

    public int GameTimeElapsed { get; init; }

    /// <summary>In seconds.</summary>
    public int RealTimeElapsed { get; init; }

    public IEnumerable<string> DeltaKeys => deltas.Keys;

    public void AddAmountDelta(string key, int delta) => deltas[key] = GetAmountDelta(key) + delta;

    public int GetAmountDelta(string key) => deltas.GetValueOrDefault(key);
}
