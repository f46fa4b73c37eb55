using Orvanta.Game.Tests.Economy;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Reputation;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Game.Tests.City;

static class StudioGrowth
{
    /// <summary>
    /// Makes a new studio one of about twelve hours, without playing a frame: every building at level 7, every workplace at its best,
    /// all research done, fame, four stars and a full purse. It has released no film and knows no relation.
    /// </summary>
    public static void Grow(this OpenedStudio studio)
    {
        studio.Discover([.. studio.Game.Get<IInvestigationSystem>().Investigations.Select(research => research.Id)]);
        foreach (var zone in studio.Zones.OrderBy(zone => zone.Hierarchy.ParentZone is not null))
            Raise(zone, Math.Min(7, zone.StaticModel.maxLevel));
        studio.Game.Get<IReputationService>().AddAmount(15_000);
        studio.Hire(eRarityStat.SUPER_STAR, eKinetraPeopleType.DIRECTOR);
        for (var i = 0; i < 3; i++)
            studio.Hire(eRarityStat.SUPER_STAR);
        studio.Own(15_000_000, ideaPoints: 200);
    }

    static void Raise(KinetraZoneController zone, int level)
    {
        while (zone.Level < level)
        {
            zone.Build.LevelUp();
            zone.Build.FinishBuildingProcess();
        }
        foreach (var upgrade in zone.Upgrades.Upgrades)
            while (!upgrade.IsAtMaxLevel)
                upgrade.LevelUp();
    }
}
