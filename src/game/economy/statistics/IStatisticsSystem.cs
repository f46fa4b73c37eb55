namespace Orvanta.Kinetra.Modules.Statistics;

/// <summary>How far the player has come, in numbers with names. Quests and requirements read them; what was never written is 0.</summary>
public interface IStatisticsSystem
{
    void Initialize();

    void Dispose();

    int GetInt(string id);

    double GetDouble(string id);

    float GetFloat(string id);

    void SetInt(string id, int value);

    void SetDouble(string id, double value);

    void SetFloat(string id, float value);

    void AddInt(string id, int value);

    void AddDouble(string id, double value);

    void AddFloat(string id, float value);

    void Save();
}

/// <summary>Hears of every statistic that is written.</summary>
public interface IStatisticsEventsListener
{
    void OnStatisticIntValueChanged(string id, int value);

    void OnStatisticDoubleValueChanged(string id, double value);

    void OnStatisticFloatValueChanged(string id, float value);
}
