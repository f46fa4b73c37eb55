/*
 * Buys upgrades level by level in a studio and checks that the films change by what each level
 * promises. For a tier, the test opens the research, builds one workplace of each kind up to that
 * tier and sets percentage upgrades to 0. FindBrokenPromises then raises one upgrade at a time,
 * has ImprovementMeter measure before and after, and puts the level back. What comes out is a list
 * of sentences, so one run names all broken promises of a tier.
 */
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Upgrades;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Game.Tests.Economy;

public sealed class ImprovementTests : IDisposable
{
    readonly OpenedStudio studio = new();

    public void Dispose() => studio.Dispose();

    /// <summary>Each level is felt in the films of its time, at first mere clips, and changes them by what the card says.</summary>
    [Theory]
    [InlineData(1, eFilmLengthType.CLIP)]
    [InlineData(2, eFilmLengthType.REGULAR)]
    [InlineData(3, eFilmLengthType.REGULAR)]
    [InlineData(4, eFilmLengthType.LONG)]
    [InlineData(5, eFilmLengthType.AAA)]
    public void Whoever_buys_an_improvement_gets_what_its_card_promises(int tier, eFilmLengthType length)
    {
        studio.Own(1_000_000);
        // Tier 1 needs focus point research of level 1, tier 3 levels 1 to 5 and tier 5 levels 1
        // to 9.
        studio.Discover([.. Enumerable.Range(1, 2 * tier - 1).Select(level => "I_FOCUS_POINTS_LVL_" + level)]);
        var improved = studio.Zones.Where(zone => zone.StaticModel.tiers is not null);
        // Workplaces that share their first tier are alike for this test, and one of them is
        // enough.
        var workplaces = improved.DistinctBy(zone => zone.StaticModel.tiers![0]).ToList();
        foreach (var workplace in workplaces)
        {
            // The zone around the workplace is raised first, as the workplace lies inside it.
            Build((KinetraZoneController)workplace.Hierarchy.ParentZone!, 1);
            Build(workplace, tier);
        }
        // Percentages of the same figure add up. A card speaks of its own.
        foreach (var upgrade in workplaces.SelectMany(workplace => workplace.Upgrades.Upgrades))
            if (upgrade.StaticModel.valueType == eValueType.PERCENTAGE)
                upgrade.SetLevel(0);

        var meter = new ImprovementMeter(studio, length);
        // The query runs only inside the assertion, one upgrade after the other, which matters
        // because they all work on the same studio.
        var broken = from workplace in workplaces
                     from upgrade in workplace.Upgrades.Upgrades
                     from promise in FindBrokenPromises(upgrade, workplace, meter)
                     select promise;

        Assert.Empty(broken);
    }

    static void Build(KinetraZoneController zone, int level)
    {
        // Starting and finishing together raise the level by one. A zone that has reached the
        // level is left alone.
        while (zone.Level < level)
        {
            zone.Build.LevelUp();
            zone.Build.FinishBuildingProcess();
        }
    }

    static List<string> FindBrokenPromises(UpgradeController upgrade, KinetraZoneController workplace, ImprovementMeter meter)
    {
        var (broken, before) = (new List<string>(), upgrade.Level);
        var without = MeasureAt(0);
        var last = MeasureAt(upgrade.GetCurrentTierMinimumLevel());
        while (!upgrade.IsAtMaxLevel)
        {
            var now = MeasureAt(upgrade.Level + 1);
            // A percentage refers to the sum without the upgrade: a bonus of .1 on 200 promises
            // 20. A fixed value counts once for each figure: 2 over ten films is 20 as well.
            var promise = upgrade.GetBonusValue() * (upgrade.StaticModel.valueType == eValueType.PERCENTAGE ? without.Sum() : now.Count);
            // Two ways to break a promise: the level changes nothing against the one before, or
            // the change since level 0 misses the promise by 2 or more per figure, as rounding may
            // take one from either side. Absolute values let costs fall: 200 to 180 keeps a
            // promise of 20.
            if (now.Sum() == last.Sum() || Math.Abs(Math.Abs(now.Sum() - without.Sum()) - promise) >= 2 * now.Count)
                broken.Add($"{upgrade.ID} {upgrade.Level} promises {promise}, and turns {last.Sum()} into {now.Sum()}.");
            last = now;
        }
        // Later upgrades in the same studio must be measured without this one's extra levels.
        upgrade.SetLevel(before);
        return broken;

        List<double> MeasureAt(int level)
        {
            // Unlike a mere SetLevel, the workplace hears of it.
            upgrade.Load(new UpgradePersistentModel { id = upgrade.ID, level = level });
            // Copying into a list makes the meter work now, while this level is in force.
            return [.. meter.Measure(upgrade.StaticModel, workplace)];
        }
    }
}
