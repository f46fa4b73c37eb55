using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.Modules.Drafts;

public enum eDraftType { REGULAR, PREMIUM }

/// <summary>A casting: how many candidates come, and how likely they are to be stars.</summary>
public sealed class DraftStaticModel
{
    public string id = "";
    public eDraftType type;

    /// <summary>A regular casting is for studios of a fame between these two.</summary>
    public int minReputation;

    public int maxReputation;

    /// <summary>Percent for each rarity, beginners first.</summary>
    public float[] raritiesDistribution = [];

    public int actorsAmount;
    public int directorsAmount;

    /// <summary>Who comes to a casting that was bought.</summary>
    public eKinetraPeopleType peopleType;
}
