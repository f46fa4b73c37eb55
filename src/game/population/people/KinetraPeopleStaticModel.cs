using Orvanta.People;

namespace Orvanta.Kinetra.Modules.People;

/// <summary>What a kind of the studio's people costs: the first of them in a zone, the second, and so on.</summary>
public sealed class KinetraPeopleStaticModel : PeopleStaticModel
{
    public float[] hireCost = [];
    public float[] wageCost = [];
}
