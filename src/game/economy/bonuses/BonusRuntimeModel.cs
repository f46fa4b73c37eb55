namespace Orvanta.Kinetra.Modules.Bonus;

/// <summary>What research has granted so far. It isn't saved: research grants it anew whenever its levels are loaded.</summary>
public sealed class BonusRuntimeModel
{
    public AccumulatedBonus FilmQualities { get; } = new();

    public AccumulatedBonus BlockBustersCapacity { get; } = new();

    public AccumulatedBonus ActorStats { get; } = new();

    public AccumulatedBonus DirectorStats { get; } = new();

    public AccumulatedBonus ContactListSpots { get; } = new();

    public AccumulatedBonus FocusPoints { get; } = new();

    public AccumulatedBonus TicketPrice { get; } = new();

    public AccumulatedBonus LongTermEarnings { get; } = new();

    public List<string> UnlockedCampaignIDs { get; } = [];
}
