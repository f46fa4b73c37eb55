namespace Orvanta.Core;

/// <summary>Answers how far the player is, and notes progress. An unknown statistic gives the default.</summary>
public interface IStatisticsProvider
{
    /// <summary>Adds a positive amount; others change nothing.</summary>
    /// <exception cref="ArgumentException">The server has made no such statistic.</exception>
    void AddProgress(string id, int amount);

    int GetProgressValue(string id, int defaultvalue);

    string GetProgressValueAsString(string id, string defaultvalue);

    string GetProgressMessage(string id, string defaultvalue);
}

public sealed class StatisticsSystem(
    Statistic.Factory factory, IWarehouse<Statistic> warehouse, IGameDynamicModel dynamicData) : IStatisticsProvider
{
    public void AddProgress(string id, int amount)
    {
        var statistic = Find(id) ?? throw new ArgumentException(
            $"No statistic found with id {id}. Make sure it's being created by the server "
            + "and loaded in the game dynamic model during login/register.");
        statistic.Data.int_value += Math.Max(0, amount);
    }

    public int GetProgressValue(string id, int defaultvalue) => Find(id)?.Data.int_value ?? defaultvalue;

    public string GetProgressValueAsString(string id, string defaultvalue) => GetProgressMessage(id, defaultvalue);

    public string GetProgressMessage(string id, string defaultvalue) => Find(id)?.Data.string_value ?? defaultvalue;

    Statistic? Find(string id) =>
        warehouse.Find(id) ?? (dynamicData.GetStatistic(id) is { } record ? factory(record) : null);
}
