namespace Orvanta.Kinetra.Modules.Bonus;

/// <summary>What a research grants, level by level.</summary>
public class BonusStaticModel
{
    public string id = "";
    public int maxLevel;
    public float[] bonus = [];
    public string type = "";
}

/// <summary>A bonus of the film studio.</summary>
public sealed class KinetraBonusStaticModel : BonusStaticModel
{
    /// <summary>The theme, genre, campaign or zone that the bonus opens or raises.</summary>
    public string externalId = "";
}
