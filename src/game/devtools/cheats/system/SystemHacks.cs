/*
 * Sets the engine's time scale, and adds or spends money, idea points and reputation through the
 * injected services. The amounts are public fields read at each call, so a changed value counts
 * from the next call on.
 */
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Reputation;

namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>Changes the speed of the game, and what the studio owns.</summary>
public sealed class SystemHacks : Hacks
{
    public float moneyToApply = 100_000_000;
    public int ideaPointsToApply = 10;
    public uint reputationToApply = 1000;

    [Inject]
    ICurrencyService Currency { get; set; } = null!;

    [Inject]
    IReputationService Reputation { get; set; } = null!;

    [Presets(0, .5f, 1, 2, 10)]
    public void SetGameSpeed(float speed)
    {
        // The scale is replaced, not multiplied: 2 followed by 10 leaves 10, not 20.
        Engine.Time.Scale = speed;
        Log.Warning($"#TIME HACK# Time x{speed}");
    }

    public void AddMoney() => Currency.AddMoney(moneyToApply, itemType: "", eCurrencyConcept.UNKNOWN);

    public void RemoveMoney() => Currency.SpendMoney(moneyToApply, itemType: "", eCurrencyConcept.UNKNOWN);

    public void AddIdeaPoints() => Currency.AddIdeaPoints(ideaPointsToApply, itemType: "", eCurrencyConcept.UNKNOWN);

    public void AddReputation() => Reputation.AddAmount(reputationToApply);
}
