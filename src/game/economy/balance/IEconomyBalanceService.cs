namespace Orvanta.Kinetra.Modules.EconomyBalance;

/// <summary>The studio's books: what its films and buildings bring in and what its staff costs, paid period by period.</summary>
public interface IEconomyBalanceService
{
    /// <summary>Server time of the last payment.</summary>
    int LastEConomyBalanceTimestamp { get; }

    float BalanceValue { get; }

    float TotalIncomePerTick { get; }

    float TotalCostsPerTick { get; }

    /// <summary>Before the bonus for advertisements.</summary>
    float TotalStudioIncomePerTick { get; }

    /// <inheritdoc cref="TotalStudioIncomePerTick"/>
    float TotalFilmsIncomePerTick { get; }

    void Initialize();

    void Dispose();

    void Tick(float deltaTime);

    /// <summary>A source gives one income; a new value replaces the old one. Without a value nothing changes.</summary>
    void AddExternalIncome(string id, float value);

    void RemoveExternalIncome(string id);
}

public interface IEconomyBalanceEventsListener
{
    /// <param name="moneyEarned">What was moved, in whichever direction.</param>
    void OnEconomyBalanceTick(float moneyEarned);

    void OnExternalIncomeAdded();

    void OnExternalIncomeRemoved();
}
