using Orvanta.Cities;

namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>The constants of a city's film business: what waiting costs, what a release earns in fame, when events come up.</summary>
/// <remarks>The reputation lists follow the critics' notation, from 1 to 10.</remarks>
public sealed class KinetraCityStaticModel : CityStaticModel
{
    /// <summary>Seconds of waiting that one gem buys.</summary>
    public int secsPerHardCurrency;

    /// <summary>Gems for the rest of a recording are multiplied by this, from the shortest length to the longest.</summary>
    public float[] hardCurrencyPerLengthMultiplier = [];

    public int[] baseReputationClip = [];
    public int[] baseReputationVeryShort = [];
    public int[] baseReputationShort = [];
    public int[] baseReputationMedium = [];
    public int[] baseReputationRegular = [];
    public int[] baseReputationLong = [];
    public int[] baseReputationVeryLong = [];
    public int[] baseReputationAAA = [];

    /// <summary>Seconds from one special event to the next.</summary>
    public int specialEventDelay;

    /// <summary>Seconds from the start of the program to the first special event.</summary>
    public int specialEventMinPlayTime;

    public int specialEventMinProductionTime;

    /// <summary>Money that the studio earns by itself with each balance.</summary>
    public int baseLongTermEarnings;

    public int refreshCooldown;
}
