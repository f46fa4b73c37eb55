/*
 * Holds the player's statistics in memory, in one dictionary per value type, apart from the record
 * in the save. Initialize copies the stored record in, the setters change the memory and tell the
 * listener, and Save copies the values back out. Whatever has changed since the last Save is
 * dropped by Dispose.
 */
using Orvanta.Kinetra.Game;

namespace Orvanta.Kinetra.Modules.Statistics;

public sealed class StatisticsSystem(IStatisticsPersistentDataService persistence, IStatisticsEventsListener listener) : IStatisticsSystem
{
    StatisticsSaveModel values = new();

    public void Initialize() => values = Copy(persistence.LoadStatisticsPersistenceData());

    public void Dispose() => values = new StatisticsSaveModel();

    public void Save() => persistence.SaveStatisticsPersistentData(Copy(values));

    /// <summary>
    /// An id that was never set reads as 0. The same id may hold an int and a double at once,
    /// independent of each other.
    /// </summary>
    public int GetInt(string id) => values.intValues.GetValueOrDefault(id);

    public double GetDouble(string id) => values.doubleValues.GetValueOrDefault(id);

    public float GetFloat(string id) => values.floatValues.GetValueOrDefault(id);

    /// <summary>
    /// The assignment runs as an argument, so the value is already stored when the listener is
    /// called.
    /// </summary>
    public void SetInt(string id, int value) => listener.OnStatisticIntValueChanged(id, values.intValues[id] = value);

    public void SetDouble(string id, double value) => listener.OnStatisticDoubleValueChanged(id, values.doubleValues[id] = value);

    public void SetFloat(string id, float value) => listener.OnStatisticFloatValueChanged(id, values.floatValues[id] = value);

    /// <summary>
    /// Goes through SetInt, so the listener hears the new total and not the step: 5 plus 3 reports
    /// 8.
    /// </summary>
    public void AddInt(string id, int value) => SetInt(id, GetInt(id) + value);

    public void AddDouble(string id, double value) => SetDouble(id, GetDouble(id) + value);

    public void AddFloat(string id, float value) => SetFloat(id, GetFloat(id) + value);

    /// <summary>The record of the save must not change until the next save.</summary>
    static StatisticsSaveModel Copy(StatisticsSaveModel record) => new()
    {
        intValues = new(record.intValues),
        doubleValues = new(record.doubleValues),
        floatValues = new(record.floatValues),
    };
}
