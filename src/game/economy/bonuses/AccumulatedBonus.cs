namespace Orvanta.Kinetra.Modules.Bonus;

/// <summary>A sum of contributions, each under the id of what made it. Giving one again replaces it, so it never counts twice.</summary>
public sealed class AccumulatedBonus
{
    readonly Dictionary<string, float> bonuses = [];

    /// <summary>For what is multiplied by it: 1 and all contributions.</summary>
    public float PercentageBonus => 1 + AdditiveBonusFloat;

    public int AdditiveBonus => (int)MathF.Round(AdditiveBonusFloat);

    public float AdditiveBonusFloat => bonuses.Values.Sum();

    public void AddBonus(string staticId, float value) => bonuses[staticId] = value;

    public void RemoveBonus(string staticId) => bonuses.Remove(staticId);

    public void Reset() => bonuses.Clear();
}
