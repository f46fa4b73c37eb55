/*
 * Simulates a player second by second against a running studio and records what was done and how
 * much money was left. Each second first advances the engine, then lets the producer act on its
 * film, and every fourth second buys at most one thing. Purchases use only the money above the
 * producer's reserve, so the two share one purse without starving the next film. Play is the entry
 * point; the moves and the timeline are read afterwards.
 */
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.Upgrades;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.City;

/// <summary>
/// Plays by the rules and without gems, quests or menus: makes one film after the other, and every few seconds spends what the next
/// film can spare on research, buildings and improvements.
/// </summary>
sealed class EagerPlayer(OpenedStudio studio)
{
    const int SecondsBetweenLooks = 4, PeriodsWorthWaiting = 240;
    /// <summary>
    /// Half a second is exact in binary, so the inner loop of Play takes exactly two steps for each
    /// second. A value such as .1 would add up with rounding errors and could take one step too
    /// many.
    /// </summary>
    const float Frame = .5f;

    public List<Move> Moves { get; } = [];

    public EagerProducer Producer { get; } = new(studio);

    /// <summary>A line for each minute in which something was done.</summary>
    public IEnumerable<string> Timeline =>
        from minute in Moves.GroupBy(move => move.Second / 60)
        select $"{minute.Key,4} min  {minute.Last().Money,9:0} left  {string.Join(", ", minute.Select(move => move.What))}";

    double Money => Get<ICurrencyService>().MoneyAmount;

    /// <summary>
    /// Negative while the purse holds less than the reserve; anything with a price is then out of
    /// reach.
    /// </summary>
    double Spare => Money - Producer.Reserve;

    public void Play(int seconds)
    {
        for (var second = 0; second < seconds; second++)
        {
            for (var played = 0f; played < 1; played += Frame)
                studio.Game.Engine.Step(Frame);
            Note(Producer.Act(second));
            // The order is the priority: a building is tried only if no research started, and an
            // improvement only if neither did. Second 0 counts as a look too.
            if (second % SecondsBetweenLooks == 0)
                Note(TryResearch() ?? TryRaise() ?? TryImprove());

            // Reads the purse after the action, so a move shows what was left and not what was
            // there before.
            void Note(string? what)
            {
                if (what is not null)
                    Moves.Add(new Move(second, what, Money));
            }
        }
    }

    T Get<T>() where T : notnull => studio.Game.Get<T>();

    string? TryResearch()
    {
        var laboratory = Get<IInvestigationsService>();
        var next = Get<IInvestigationSystem>().Investigations.Cast<KinetraInvestigationController>()
            .Where(research => !research.Model.IsAtMaxLevel && research.PreviousInvestigationResearched() && research.MoneyCost <= Spare)
            .FirstOrDefault(research => laboratory.CanStartInvestigation(research) == eInvestigationAvailableResult.AVAILABLE);
        // Nothing starts while the laboratory is at level 0, even if a research passed the checks
        // above.
        if (next is null || laboratory.InvestigationBuildingLevel == 0)
            return null;
        laboratory.StartInvestigation(next);
        return next.Id;
    }

    /// <summary>Whatever the studio hasn't got yet comes first, then what is cheapest.</summary>
    string? TryRaise()
    {
        // False sorts before true, so unbuilt zones lead whatever they cost. The loop goes on past
        // zones that are too dear or refuse to start.
        foreach (var zone in studio.Zones.OrderBy(zone => zone.IsBuilt).ThenBy(zone => zone.GetLevelUpCost()))
            if (zone.GetLevelUpCost() <= Spare && Get<ZoneLevelUpService>().TryStartLevelUp(zone))
                return $"{zone.ID} {zone.Level + 1}";
        return null;
    }

    /// <summary>What pays back soonest; of all that doesn't, the cheapest.</summary>
    string? TryImprove()
    {
        // The lowest score wins. A money upgrade costing 480 with a gain of 2 scores 480 / (2 *
        // 240) = 1, while one of another kind costing 300 scores 300, so money upgrades usually go
        // first.
        var best = studio.Zones.Where(zone => zone.IsBuilt).SelectMany(zone => zone.Upgrades.Upgrades)
            .Where(upgrade => upgrade.CanLevelUp() && upgrade.GetLevelUpCost() <= Spare)
            .MinBy(upgrade => upgrade.GetLevelUpCost() / (EarnsMoney(upgrade) ? Gain(upgrade) * PeriodsWorthWaiting : 1));
        if (best is null)
            return null;
        Get<ImprovementTierMenuController>().OnLevelUpUpgrade(best);
        return $"{best.ID} {best.Level}";
    }

    static float Gain(UpgradeController upgrade) => upgrade.GetBonusValue(upgrade.Level + 1) - upgrade.CurrentValue;

    static bool EarnsMoney(UpgradeController upgrade) =>
        upgrade.StaticModel is { systemType: eSystemType.CURRENCY, resourceType: eResourceType.MONEY };

    public sealed record Move(int Second, string What, double Money);
}
