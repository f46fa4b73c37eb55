using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Economy;
using Orvanta.Game.Tests.Kernel;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.Upgrades;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.Pace;

/// <summary>
/// Spends the <see cref="EagerPlayer"/>'s money: on what is cheapest, where research and what a quest asks for seem cheaper than they
/// are. If the purse doesn't hold that much, it is saved up for.
/// </summary>
sealed class EagerInvestor(OpenedStudio studio, Playtester player, Goals goals)
{
    const float ResearchAppeal = 4, QuestAppeal = 6, WantedThemeAppeal = 1.5f, NewBuildingAppeal = 3, MereLooksAppeal = .2f;

    public string? Research()
    {
        if (studio.Laboratory.IsAnyInvestigationInProcess || FindNextResearch() is not { } next
            || studio.Laboratory.CanStartInvestigation(next) != eInvestigationAvailableResult.AVAILABLE)
            return null;
        player.Click("ResearchButton");
        foreach (var tab in (string[])["MoviesTab", "EconomyTab", "BuildingTab"])
            if (player.Engine.Scenes.FindObject("Button_" + next.Id) is null)
                player.Click(tab, secondsAfter: .5f);
        player.ScrollAndClick("Button_" + next.Id);
        player.Click("InvestigateButton", secondsAfter: .5f);
        Assert.True(next.Model.IsLeveling, $"{next.Id} doesn't start.");
        return next.Id;
    }

    /// <summary>One visit to one building, which lasts as long as the next purchase is for the same workplace.</summary>
    public string? Invest()
    {
        if (FindNextPurchase() is not { } first)
            return null;
        player.Visit(first.Building);
        List<string> bought = [];
        for (var next = first; next?.Zone == first.Zone; next = FindNextPurchase())
        {
            Buy(next);
            bought.Add(next.Upgrade is { } upgrade ? $"{upgrade.ID} {upgrade.Level}" : $"{next.Zone.ID} {next.Zone.Level + 1}");
        }
        return string.Join(", ", bought);
    }

    /// <summary>The cheapest that is open, or the way to a theme that a quest asks for; none until there are ideas enough for it.</summary>
    KinetraInvestigationController? FindNextResearch()
    {
        if (studio.Laboratory.InvestigationBuildingLevel == 0)
            return null;
        var (open, all) = (goals.Open, studio.Game.Get<IInvestigationSystem>().Investigations.Cast<KinetraInvestigationController>());
        var left = all.Where(research => research is { IsPremium: false, Model: { IsAtMaxLevel: false, IsLeveling: false } }).ToList();
        var wanted = left.Where(research => open.ContainsKey($"TOTAL_{research.BonusExternalID}_FILMS_COUNT")).Select(FirstStepTo).ToList();
        var next = left.Where(research => research.PreviousInvestigationResearched())
            .MinBy(research => research.MoneyCost / (wanted.Contains(research) ? WantedThemeAppeal : 1));
        return next is not null && studio.Purse.CanAffordIdeaPoints(next.IdeaPointsCost) ? next : null;

        static KinetraInvestigationController FirstStepTo(KinetraInvestigationController research) =>
            research.PreviousInvestigationResearched() ? research : FirstStepTo(research.PreviousInvestigation!);
    }

    Offer? FindNextPurchase()
    {
        var open = goals.Open;
        if (studio.Zones.SelectMany(zone => OffersOf(zone, open)).MinBy(offer => offer.Price / offer.Appeal) is not { } best)
            return null;
        var researchCost = FindNextResearch()?.MoneyCost ?? 0;
        var reserved = researchCost / ResearchAppeal <= best.Price / best.Appeal ? researchCost : 0;
        return best.Price + reserved <= player.Money ? best : null;
    }

    IEnumerable<Offer> OffersOf(KinetraZoneController zone, Dictionary<string, double> open)
    {
        if (studio.Game.Get<ZoneLevelUpService>().CanStartLevelUp(zone))
            yield return new Offer(zone, null, zone.GetLevelUpCost(), AppealOfNextLevel(zone, open));
        if (!zone.IsBuilt || zone.IsBuilding)
            yield break;
        var appeal = open.ContainsKey($"{zone.StaticModel.id}_UPGRADE_TOTAL_LVL") ? QuestAppeal : 1;
        foreach (var upgrade in zone.Upgrades.Upgrades.Where(upgrade => !upgrade.IsAtMaxLevel))
            yield return new Offer(zone, upgrade, upgrade.GetLevelUpCost(), appeal);
    }

    /// <summary>A building whose workplaces have all that they can get gains nothing but looks.</summary>
    static float AppealOfNextLevel(KinetraZoneController zone, Dictionary<string, double> open)
    {
        if (open.Keys.Any(goal => goal.StartsWith(zone.StaticModel.id, StringComparison.Ordinal)))
            return QuestAppeal;
        if (!zone.IsBuilt)
            return NewBuildingAppeal;
        var workplaces = zone.Hierarchy.Find<KinetraZoneController>(_ => true);
        return workplaces.Count > 0 && workplaces.All(workplace => workplace.IsAtMaxLevel) ? MereLooksAppeal : 1;
    }

    /// <summary>In the building's menu, or in that of the workplace.</summary>
    void Buy(Offer offer)
    {
        var (zone, level) = (offer.Zone, offer.Upgrade?.Level);
        var row = offer.Building.Hierarchy.Find<KinetraZoneController>(child => child.IsBuilt || child.IsBuildable).IndexOf(zone);
        if (zone == offer.Building)
            player.Click(zone.IsBuilt ? "UpgradeButton" : "BuildButton", secondsAfter: .5f);
        else if (!zone.IsBuilt)
            player.ScrollAndClick("HireButton" + row, secondsAfter: .5f);
        else
            Improve(offer, row);
        Assert.True(offer.Upgrade is null ? zone.IsBuilding : offer.Upgrade.Level > level, $"A click buys nothing for {zone.ID}.");
    }

    void Improve(Offer offer, int row)
    {
        if (player.OpenMenu is not ImprovementTierMenu)
            player.ScrollAndClick("ImproveButton" + row);
        // The money may have come in this very frame, as a prize does; its button lights up in the next.
        player.Wait(PlayedGame.ShortFrame);
        var upgrades = offer.Zone.Upgrades.Upgrades.ToList();
        var button = offer.Upgrade is { } upgrade ? "BuyButton" + upgrades.IndexOf(upgrade) : "NextLevelButton";
        player.ScrollAndClick(button, secondsAfter: .5f);
        player.WaitWhileBusy();
    }

    /// <param name="Upgrade">None for the zone's next level.</param>
    sealed record Offer(KinetraZoneController Zone, UpgradeController? Upgrade, double Price, float Appeal)
    {
        public KinetraZoneController Building => (KinetraZoneController?)Zone.Hierarchy.ParentZone ?? Zone;
    }
}
