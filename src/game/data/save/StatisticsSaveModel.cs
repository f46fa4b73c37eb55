namespace Orvanta.Kinetra.Game;

/// <summary>The player's statistics as they are stored, each under its id.</summary>
public sealed class StatisticsSaveModel
{
    public Dictionary<string, int> intValues = [];
    public Dictionary<string, double> doubleValues = [];
    public Dictionary<string, float> floatValues = [];
}
