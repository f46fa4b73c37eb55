/*
 * Calls the cheats directly on their scene components, without the panel, and checks the state of
 * the game or the lines they log. Each test has a studio of its own, because xUnit creates the
 * class anew for each test and disposes it afterwards. Cheats that take effect over time are
 * followed by a stretch of play or by a wait for a condition.
 */
using Autofac;
using NSubstitute;
using Orvanta.Core;
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Films;
using Orvanta.Game.Tests.Services;
using Orvanta.Kinetra.Game.HackShortcuts;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.Managers;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.Quests;
using Orvanta.Kinetra.Modules.Relations;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.VideoBoosters;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Saves;
using Orvanta.Zones;

namespace Orvanta.Game.Tests.DevTools;

public sealed class CheatsTests : IDisposable
{
    readonly OpenedStudio studio = new(isDevelopment: true);

    /// <summary>
    /// Read from the service at each access, so a test must copy it before a cheat to have
    /// something to compare with.
    /// </summary>
    double Money => studio.Game.Get<ICurrencyService>().MoneyAmount;

    public void Dispose() => studio.Dispose();

    [Fact]
    public void One_press_takes_every_building_and_upgrade_to_its_top_and_is_saved()
    {
        // With a build under way, the cheat must also finish it: the check below wants IsBuilding
        // to be false for every zone.
        studio.Cheats<ZoneHacks>().StartBuildLocal2();

        studio.Cheats<ZoneHacks>().LevelUpAllZonesAndBaseUpgrades();
        // The studio is killed straight after the cheat, so the levels found after reopening must
        // come from what the cheat itself saved.
        studio.Kill();
        studio.Reopen();

        Assert.All(studio.Zones, zone => Assert.True(zone is { IsAtMaxLevel: true, IsBuilding: false }, zone.ID));
        Assert.All(studio.Zones.SelectMany(zone => zone.Upgrades.Upgrades), upgrade => Assert.True(upgrade.IsAtMaxLevel, upgrade.ID));
    }

    [Fact]
    public void Only_buildings_that_may_rise_do_so_by_one_level()
    {
        studio.Cheats<ZoneHacks>().LevelUpBaseUpgrades();
        // Worked out before the press, because the rise of one building can change whether another
        // may rise. A zone at level 3 is expected at 4 if it can level up now, and at 3 if it
        // can't.
        var expected = studio.Zones.ToDictionary(zone => zone.ID, zone => zone.Level + (zone.CanLevelUp() ? 1 : 0));
        // Both kinds of zone must be present, or one half of the rule would go untested. Order
        // puts false before true.
        Assert.Equal([false, true], studio.Zones.Select(zone => zone.CanLevelUp()).Distinct().Order());

        studio.Cheats<ZoneHacks>().LevelUpAllZones();

        // Booths come with their building.
        Assert.All(studio.Zones.Where(zone => !zone.ID.Contains("BOOTH")), zone => Assert.Equal(expected[zone.ID], zone.Level));
    }

    [Fact]
    public void A_bulk_cheat_saves_once_and_leaves_saving_on_when_it_fails()
    {
        // This ZoneHacks is created by hand instead of being taken from the scene, so that it can
        // be injected with the substitutes below while the studio keeps its real services.
        var (calls, zones, hacks) = (new List<string>(), Substitute.For<IZonesSystem>(), new ZoneHacks());
        // The first search finds no zones and the second throws, which gives one press that
        // succeeds and one that fails.
        zones.Find(Arg.Any<Predicate<KinetraZoneController>>()).Returns(_ => [], _ => throw new InvalidOperationException());
        using var services = studio.Game.Get<ILifetimeScope>().BeginLifetimeScope(builder =>
        {
            builder.RegisterInstance(zones);
            builder.RegisterInstance(CallLog.Substitute<IKinetraSaveService>(calls));
        });
        Injector.Inject(hacks, services);

        hacks.LevelUpAllZones();
        Assert.Throws<InvalidOperationException>(hacks.LevelUpAllZones);

        // The first three calls belong to the press that succeeds: saving is off during the work,
        // then on again, then done once. The failing press switches saving back on but doesn't
        // save. Entries of the log have the method name after a dot, hence the split.
        Assert.Equal(["DisableSave", "EnableSave", "Save", "DisableSave", "EnableSave"], calls.Select(call => call.Split('.')[1]));
    }

    [Fact]
    public void The_sample_film_is_free_takes_a_set_of_its_own_and_can_be_released()
    {
        studio.Erect("F01_R_FX", "F01_R_FX_BOOTH_01");
        var money = Money;

        studio.Cheats<FilmsHacks>().CreateSampleFilm();
        studio.Cheats<FilmsHacks>().CreateSampleFilm();

        // Compared before the game plays on, so money earned over time can't hide a cost.
        Assert.Equal(money, Money);
        // The release cheat works from this widget, which appears only after some play, so it has
        // to exist before the cheat is called.
        studio.PlayUntil(() => studio.Game.Engine.Scenes.Find<LocalReadyWidget>() is not null);
        Assert.Equal([eFilmResourceType.PHOTO, eFilmResourceType.FX], studio.Film.Resources.Invested.Select(each => each.Type).Order());
        studio.Cheats<ReleaseHacks>().ReleaseFromLocalReadyWidget();
        studio.Game.Play(1);
        Assert.Contains("Release", studio.OpenMenus[0]);
    }

    [Fact]
    public void Script_pages_without_a_film_are_written_up_to_their_goal()
    {
        var hacks = studio.Cheats<FilmResourcesHacks>();
        hacks.RegisterScriptResource();

        // Seven presses against a goal of five: the expected 5/5 shows that the two surplus ones
        // add nothing.
        for (var page = 0; page < 7; page++)
            hacks.ProduceScriptResource();
        hacks.LogFilmResourcesInfo();

        // Reads the last line of the log, so nothing that logs may come between the info cheat and
        // this check.
        Assert.StartsWith("#FILMRESOURCES# Resource of type SCRIPT: 5/5. LastProduce: ", studio.Game.Log[^1]);
    }

    [Fact]
    public void Unlocking_thematics_leaves_the_unlocked_ones_as_they_are()
    {
        var thematics = studio.Game.Get<IThematicSystem>().Thematics.Values;
        studio.Cheats<ThematicHacks>().UnlockAllThematics();
        // The second press meets thematics that are already unlocked and must leave them at level
        // 1.
        studio.Cheats<ThematicHacks>().UnlockAllThematics();
        Assert.All(thematics, thematic => Assert.Equal(1, thematic.Level));

        // The number of presses is the highest MaxLevel, fixed before the first one. Starting from
        // level 1 that is one more than needed: a maximum of 5 takes four presses and gets five.
        // Thematics with a lower maximum are pressed further still and must stop at it.
        for (var press = thematics.Max(thematic => thematic.MaxLevel); press > 0; press--)
            studio.Cheats<ThematicHacks>().UpgradeAllThematicsOneLevel();
        Assert.All(thematics, thematic => Assert.Equal(thematic.MaxLevel, thematic.Level));
    }

    [Fact]
    public void Research_rises_by_one_level_a_press_whether_it_was_running_or_not()
    {
        var nodes = studio.Game.Get<IInvestigationSystem>().Investigations.ToList();
        var (before, money) = (nodes.ConvertAll(node => node.Model.Level), Money);
        // Picks a node whose next level takes time, so that it is still running when the cheat
        // comes. It too must end exactly one level higher, not two.
        nodes.First(node => node.Model.NextLevelTime > 0).StartLevelUp();

        studio.Cheats<InvestigationsHacks>().UnlockAllInvestigations();

        Assert.Equal(before.Select(level => level + 1), nodes.Select(node => node.Model.Level));
        Assert.DoesNotContain(nodes, node => node.Model.IsLeveling);
        Assert.Equal(money, Money);
    }

    [Fact]
    public void The_contact_list_is_overfilled_and_only_the_last_addition_is_undone()
    {
        var (hacks, contacts) = (studio.Cheats<ContactListHacks>(), studio.Game.Get<IContactListService>());
        // Nothing has been added yet, so there is nothing to undo, and the call must simply
        // return.
        hacks.RemoveWorker();

        hacks.FillContactList();
        hacks.FillContactList();
        var filled = contacts.Contacts.ToList();
        hacks.RemoveWorker();
        hacks.RemoveWorker();

        Assert.True(filled.Count >= 2 * contacts.MaxCurrentContacts);
        // Two removals take away one contact only, the first of the list, which is where the last
        // addition stands. The second removal has nothing left to undo.
        Assert.Equal(filled[1..], contacts.Contacts);
    }

    [Fact]
    public void Relations_are_unlocked_until_none_is_left()
    {
        var hacks = studio.Cheats<RelationsHacks>();
        for (var left = studio.Game.Get<IRelationsSystem>().GetLockedRelationsCount(); left > 0; left--)
            hacks.UnlockRandomRelation();

        // The loop used up the locked relations, so this extra press must be turned down with a
        // message instead of failing.
        hacks.UnlockRandomRelation();
        hacks.ShowLockedRelations();

        Assert.Equal(
            ["#HACK# Random relation unlocked", "#HACK# Can't unlock more relations", "#HACK# Locked relations (0):\n"],
            studio.Game.Log.Where(line => line.StartsWith("#HACK#")).TakeLast(3));
    }

    [Fact]
    public void Employees_and_managers_are_hired_for_nothing()
    {
        studio.Erect("F01_LOCAL01_BOOTH_01");
        var (staff, crew, money) = (studio.Cheats<EmployeesHacks>(), studio.Zone("F01_LOCAL01_BOOTH_01").Employees, Money);
        // The booth comes with one employee, who has to be fired before hiring can be seen to
        // work.
        Assert.Single(crew.EmployeesHired);
        staff.FireLocal0Employee();
        Assert.Empty(crew.EmployeesHired);

        staff.HireLocal0Employee();
        // The booth is already staffed at the second press, which must not add another employee.
        staff.HireLocal0Employee();
        studio.Cheats<HiringHacks>().HireManagerAC_2();

        Assert.Single(crew.EmployeesHired);
        // The manager hired by HireManagerAC_2 is known to the service under the id MANAGER_DC_1.
        Assert.True(studio.Game.Get<IManagerService>().HasManager("MANAGER_DC_1"));
        Assert.Equal(money, Money);
    }

    [Fact]
    public void A_quest_is_claimed_by_its_id()
    {
        var hacks = studio.Cheats<QuestsHacks>();
        // No id has been set, so the message ends right after the word "id" and its space.
        hacks.ClaimQuest();
        Assert.Equal("No active quest found with id ", studio.Game.Log[^1]);

        var quest = studio.Game.Get<IKinetraQuestSystem>().ActiveQuests.Keys.First();
        hacks.QuestIdClaim = quest;
        hacks.ClaimQuest();
        studio.Game.Play(1);
        // Searches the whole log, as other lines may follow the message while the game plays.
        Assert.Contains($"Quest with id {quest} claimed correctly", studio.Game.Log);
    }

    [Fact]
    public void A_purchase_reports_how_it_ended()
    {
        var gems = studio.Gems;
        // The answer has to be arranged before the purchase starts. Null leads to a successful
        // checkout here, as the log line and the added gems show.
        studio.AnswerCheckouts(answer: null);

        studio.Cheats<PurchasesHacks>().PurchaseInApp();
        studio.Game.Play(5);

        Assert.Contains("#HACKS# On Purchase success called", studio.Game.Log);
        Assert.True(studio.Gems > gems);
    }

    [Fact]
    public void A_waiting_booster_is_claimed_only_after_it_has_been_advanced()
    {
        var hacks = studio.Cheats<VideoBoosterHacks>();
        var booster = studio.DrawBooster(eVideoBoosterType.SOFT_CURRENCY);
        // A claim before the advance must change nothing: the status stays NONE.
        hacks.ClaimBoosters();
        Assert.Equal(VideoBoosterModel.eStatus.NONE, booster.Model.status);

        var money = Money;
        hacks.AdvanceBoosters();
        hacks.ClaimBoosters();
        studio.Game.Play(3);

        // The booster drawn above pays soft currency, so a higher balance is the proof that it was
        // claimed.
        Assert.True(Money > money);
    }

    [Fact]
    public void Three_steps_earn_the_daily_bonus_and_a_reset_forgets_it()
    {
        var hacks = studio.Cheats<VideoProfitsHacks>();
        for (var step = 0; step < 3; step++)
            hacks.AddStep();
        Assert.EndsWith("Current Watches: 3\n Bonus Available: True\n Bonus Claimed: False", PrintedState());

        hacks.ClaimBonus();
        Assert.EndsWith("Bonus Claimed: True", PrintedState());

        hacks.ResetDaily();
        Assert.EndsWith("Current Watches: 0\n Bonus Available: False\n Bonus Claimed: False", PrintedState());

        // Takes the newest printed state. The prefix stops before the remaining time, which
        // differs from run to run, while the callers compare the end of the text. Last throws if
        // no active state has been printed.
        string PrintedState() => studio.Game.Log.Last(line => line.StartsWith("#VideoProfits#\n IsActive: True\n RemainigTime: "));
    }

    [Fact]
    public void The_bus_drives_to_the_studio_and_out_of_town()
    {
        var hacks = studio.Cheats<VisitorsVehiclesHacks>();
        // There is no vehicle yet, so this call must be harmless.
        hacks.GoToEntry();
        hacks.SpawnVisitorsVehicle();

        hacks.GoToEntry();
        studio.PlayUntil(() => Arrivals() == 1);
        hacks.GoToExit();
        studio.PlayUntil(() => Arrivals() == 2);

        // Counts from the start of the log, so the drive to the entry makes it 1 and the drive to
        // the exit makes it 2.
        int Arrivals() => studio.Game.Log.Count(line => line == "#VisitorsVehicles# On Navigation Completed");
    }

    [Fact]
    public void A_parked_car_is_sent_home()
    {
        var hacks = studio.Cheats<VehiclesHacks>();
        var crew = studio.ShootFilm(until: eFilmState.BUILDING_SET).Crew.ToList();
        hacks.SpawnCar();
        studio.Game.Play(60);
        Assert.True(HasCar());

        hacks.SendGoToExitEventToCars();
        studio.PlayUntil(() => !HasCar(), patience: 60);

        // A car shows only through the crew: one worker with a vehicle id other than None is
        // enough.
        bool HasCar() => crew.Exists(worker => worker.MovieWorkerModel.vehicleAssignedID != MovieWorkerModel.None);
    }
}
