/*
 * Logs every change of a statistic to the debug log. The three typed callbacks share one generic
 * helper, so the message has the same form for each type.
 */
namespace Orvanta.Kinetra.Modules.Statistics;

public sealed class StatisticsEventsListener : IStatisticsEventsListener
{
    public void OnStatisticIntValueChanged(string id, int value) => Note(id, value);

    public void OnStatisticDoubleValueChanged(string id, double value) => Note(id, value);

    public void OnStatisticFloatValueChanged(string id, float value) => Note(id, value);

    static void Note<T>(string id, T value) => Debug.Log("#Statistics# Updated statistic " + id + " to " + value);
}
