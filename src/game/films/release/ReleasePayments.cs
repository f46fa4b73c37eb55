using System.Numerics;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.ResourcesEffects;

namespace Orvanta.Kinetra.Modules.FilmRelease;

/// <summary>What a release has earned but not yet sent on its way to the purse.</summary>
public readonly record struct UnpaidEarnings(double money, double ideaPoints);

/// <summary>
/// Pays a release with some ceremony: first the money, a second later the idea points. Until then they are saved as
/// <see cref="Unpaid"/>, so the player gets them once however the game ends in between.
/// </summary>
public sealed class ReleasePayments(IResourcesEffectsService effects, ICurrencyService currencies, Tweens tweens) : IDisposable
{
    const string MoneyReason = "InstantEarnings";
    const string IdeaPointsReason = "FilmRelease";
    const float Interval = 1;

    Sequence? sequence;

    public UnpaidEarnings Unpaid { get; private set; }

    /// <summary>What is left of an earlier release is sent first.</summary>
    public void Pay(double money, double ideaPoints)
    {
        sequence?.Complete();
        Unpaid = new UnpaidEarnings(money, ideaPoints);
        sequence = tweens.Sequence().Append(effects.ShowMoneyExplosion).Append(SendMoney).AppendInterval(Interval).Append(SendIdeaPoints);
    }

    /// <summary>Pays at once what a saved studio was still owed.</summary>
    public void Settle(UnpaidEarnings unpaid)
    {
        if (unpaid.money > 0)
            currencies.AddMoney(unpaid.money, MoneyReason, eCurrencyConcept.FILM_EARNINGS);
        if (unpaid.ideaPoints > 0)
            currencies.AddIdeaPoints(unpaid.ideaPoints, IdeaPointsReason, eCurrencyConcept.FILM_EARNINGS);
    }

    public void Dispose() => sequence?.Kill();

    void SendMoney()
    {
        effects.AddMoneyAnimated(Unpaid.money, Vector2.Zero, MoneyReason, eCurrencyConcept.FILM_EARNINGS);
        Unpaid = Unpaid with { money = 0 };
    }

    void SendIdeaPoints()
    {
        effects.AddIdeaPointsAnimated(Unpaid.ideaPoints, Vector2.Zero, IdeaPointsReason, eCurrencyConcept.FILM_EARNINGS);
        Unpaid = Unpaid with { ideaPoints = 0 };
    }
}
