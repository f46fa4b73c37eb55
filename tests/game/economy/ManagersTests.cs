/*
 * Checks that hired managers give their bonuses, stand in the city as figures and are still there
 * after the game has been killed and reopened. Each test opens its own studio, in one case from a
 * save written out here. Managers are hired or loaded through IManagerService, and the results are
 * read from the services and, by InTheCity, from the views in the scenes.
 */
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Kernel;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.Managers;
using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Game.Tests.Economy;

public sealed class ManagersTests
{
    [Fact]
    public void A_hired_manager_counts_once_stands_in_the_city_and_stays()
    {
        using var studio = new OpenedStudio();
        Assert.Empty(InTheCity(studio));

        // One manager is hired twice and one id belongs to nobody. Neither may raise the bonus or
        // lengthen the list, so two are left.
        foreach (var id in (string[])["MANAGER_AFK_2", "MANAGER_AFK_1", "MANAGER_AFK_2", "MANAGER_NOBODY"])
            studio.Game.Get<IManagerService>().HireManager(id);
        AssertTwoAreHired();

        studio.Kill();
        studio.Reopen();
        AssertTwoAreHired();

        void AssertTwoAreHired()
        {
            // The services are fetched inside the function, so that the second call asks the
            // reopened game and not the one that was killed.
            var (managers, shop) = (studio.Game.Get<IManagerService>(), studio.Game.Get<IKinetraManagerService>());
            // The two hired give 6 of the 12 that can be had, with MANAGER_AFK_3 still missing.
            Assert.Equal((6, 12), (managers.GetUnlockedManagerBonusByType("CASH_AFK"), managers.GetManagerMaxBonusByType("CASH_AFK")));
            // The service keeps the order of hiring, number 2 before number 1, whereas InTheCity
            // sorts by id.
            Assert.Equal(["MANAGER_AFK_2", "MANAGER_AFK_1"], shop.GetUnlockedManagersOfType("CASH_AFK").Select(manager => manager.id));
            Assert.Equal("MANAGER_AFK_3", Assert.Single(shop.GetLockedManagersOfType("CASH_AFK")).id);
            Assert.Equal(["MANAGER_AFK_1", "MANAGER_AFK_2"], InTheCity(studio));
        }
    }

    [Fact]
    public void Half_a_pair_brings_the_other_half_and_the_save_loses_nothing()
    {
        using var studio = new OpenedStudio($$"""
            { "version": 1, "timestamp": {{PlayedClock.FirstTimestamp}}, "currentCityLevel": 1,
              "managers": { "unlockedManagers": ["MANAGER_IC_2", "MANAGER_RETIRED", "MANAGER_DC_1"] },
              "investigations": { "InvestigationSaveModels": [{ "Id": "I_UNLOCK_FX", "Level": 1 }] } }
            """);
        // A second start shows that the managers added at the first one were saved, and are not
        // added again.
        studio.Kill();
        studio.Reopen();

        // The three ids of the save stay in their order, MANAGER_RETIRED included, and the two
        // partners are put behind them.
        Assert.Equal(
            ["MANAGER_IC_2", "MANAGER_RETIRED", "MANAGER_DC_1", "MANAGER_AC_1", "MANAGER_LTC_2"],
            studio.Game.Get<IManagerService>().Save().unlockedManagers);
        Assert.Equal(.1f, studio.Game.Get<IBonusService>().GetStatBonusForMovieWorker(eKinetraPeopleType.ACTOR));
        var multipliers = studio.Game.Get<IKinetraManagerMultipliersService>();
        Assert.Equal((120, 130), (multipliers.GetTotalLongTermProfitsPercent(), multipliers.GetMaxLongTermProfitsPercent()));
        // Completing the managers must leave other parts of the same save as they were.
        Assert.Equal(1, studio.Research("I_UNLOCK_FX").Model.Level);
    }

    [Fact]
    public void Every_manager_has_a_figure()
    {
        using var studio = new OpenedStudio();
        // Sorted, because InTheCity returns sorted ids and the lists are compared in order.
        var all = studio.Game.Get<KinetraGameStaticModel>().managers.Keys.Order().ToList();

        all.ForEach(studio.Game.Get<IManagerService>().HireManager);

        Assert.Equal(all, InTheCity(studio));
        new Playtester(studio).SavePicture("managers");
    }

    /// <summary>
    /// A view counts only if a figure is drawn somewhere below its object, so a manager's empty
    /// place is left out.
    /// </summary>
    static IEnumerable<string> InTheCity(OpenedStudio studio) => studio.Game.Engine.Scenes.FindAll<ManagerView>()
        .Where(view => view.Object.GetInChildren<FigureRenderer>() is not null).Select(view => view.GetId()).Order();
}
