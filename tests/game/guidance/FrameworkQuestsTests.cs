/*
 * Checks how QuestsSystem measures goals, takes in the server's replies and claims rewards. The
 * system runs in a test studio with its own module registered, against a fake web. Tests either
 * put models straight into the warehouses with Keep, or let HandOut send a quest through Refresh
 * as a reply would. Requests are answered while studio.Play runs, so a test can look at the state
 * before and after the answer.
 */
using Autofac;
using orvanta.buildings;
using Orvanta.Core;
using Orvanta.Core.Analytics;
using Orvanta.Core.Game.Base.Model.Quests;
using Orvanta.Core.Game.Base.Model.Quests.Events;

namespace Orvanta.Game.Tests.Guidance;

public sealed class FrameworkQuestsTests : IDisposable
{
    readonly TestStudio studio = new(services: builder => builder.RegisterModule(new DIQuestsSystemInstaller()));

    /// <summary>
    /// Every test starts with 3 wood and a web that accepts; the amounts below build on that 3.
    /// </summary>
    public FrameworkQuestsTests()
    {
        Quests.Initialize();
        studio.User.resources["wood"] = new(3);
        studio.Web.Accept();
    }

    QuestsSystem Quests => studio.Get<QuestsSystem>();

    int Wood => studio.Get<UserController>().GetResourceAmount("wood");

    public void Dispose() => studio.Dispose();

    /// <summary>
    /// Each measure is the highest value that still meets the goal. A castle that nobody built
    /// measures 0, and a character of stored level 2 measures 3.
    /// </summary>
    [Theory]
    [InlineData("CHECK_RESOURCE_AMOUNT", "wood", 3)]
    [InlineData("CHECK_RESOURCE_COLLECTION_AMOUNT", "wood", 40)]
    [InlineData("CHECK_PROGRESS_AMOUNT", "wood_COLLECTED", 40)]
    [InlineData("CHECK_BUILDING_LEVEL", "MILL", 5)]
    [InlineData("CHECK_BUILDING_LEVEL", "CASTLE", 0)]
    [InlineData("CHECK_CHARACTER_LEVEL", "MILLER", 3)]
    [InlineData("CHECK_ITEM_QUANTITY", "SACK", 2)]
    [InlineData("CHECK_ARENA_LEVEL", "", 1)]
    [InlineData("CHECK_STATISTIC", "WINS", 9)]
    public void A_goal_is_met_at_its_measure_and_not_above(string check, string parameter, int measure)
    {
        // Serves two rows: the collection check finds it from "wood" alone, the progress check by
        // the full key.
        Keep("wood_COLLECTED", new Progress(new() { currentLevel = 40 }));
        // Two sacks give quantity 2. The lower mill is registered last, so taking simply the last
        // one would not reach 5.
        foreach (var level in new[] { 4, 1 })
        {
            Keep($"mill{level}", new Building(new() { id = "MILL" }, new() { level = level }));
            Keep($"sack{level}", new Item(new() { id = "SACK", type = "ITEM" }, new()));
        }
        Keep("miller", studio.NewCharacter(new() { level = 2 }, new() { id = "MILLER" }));
        ArenaStaticModel[] arenas = [new() { id = "A", max_elo = 100 }, new() { id = "B", min_elo = 100, max_elo = 200 }];
        foreach (var arena in arenas)
        {
            studio.Get<IGameStaticModel>().SetArena(arena.id, arena);
            Keep(arena.id, new Arena(arena));
        }
        // 100 is the upper bound of A and the lower bound of B, so the arena row stands on the
        // border.
        studio.User.elo.Value = 100;
        studio.Get<IGameDynamicModel>().SetStatistic("WINS", new() { id = "WINS", int_value = 9 });

        Assert.True(Quests.CheckGoal(check, parameter, measure));
        Assert.False(Quests.CheckGoal(check, parameter, measure + 1));
        // Progress is the measure less the initial value, and it may fall below zero: the castle
        // gives 0 - 1 = -1.
        Assert.Equal(measure - 1, Quests.GetCurrentProgress(check, Quest.EContext.LOCAL, parameter, initialValue: 1));
    }

    /// <summary>
    /// A measure of 0 would be met by anything read as zero, so false shows that a missing progress
    /// or quest is not taken for one.
    /// </summary>
    [Theory]
    [InlineData("none")]
    [InlineData("CHECK_PROGRESS_AMOUNT")]
    [InlineData("CHECK_QUEST_COMPLETED")]
    public void What_is_unknown_is_never_met(string check) => Assert.False(Quests.CheckGoal(check, "MISSING", 0));

    [Fact]
    public void Every_reply_fills_the_warehouses_and_completion_is_announced_once()
    {
        var announced = new List<EventQuestCompleted>();
        studio.Bus.Subscribe<EventQuestCompleted>(announced.Add);
        var (group, quest) = HandOut();
        // The quest has a single goal; asking for index 1 gives NONE and "none" instead of
        // throwing.
        Assert.Equal((Quest.EContext.LOCAL, Quest.EContext.NONE, "none"),
            (quest.GetContext(0), quest.GetContext(1), quest.GetCheckType(1)));
        Assert.True(Quests.IsQuestAvailable(group, quest));
        Assert.False(Quests.CheckQuestsCompletion());

        quest.IsCompleted = true;
        // Another reply with the same quest must neither announce it again nor replace the object
        // that was marked completed.
        studio.Play(() => Quests.Refresh(null, null));

        Assert.Equal([new EventQuestCompleted("Q")], announced);
        Assert.Same(quest, Assert.Single(group.Quests.Values));
        Assert.True(Quests.CheckQuestsCompletion());
        Assert.True(Quests.CheckGoal("CHECK_QUEST_COMPLETED", "Q", 0));
    }

    [Fact]
    public void A_group_that_has_ended_is_left_out()
    {
        var (group, _) = HandOut(endDate: -1);

        Assert.False(Quests.CheckQuestsCompletion(group));
        // The goal of 15 wood is still unmet, so this is true only because the ended group does
        // not count.
        Assert.True(Quests.CheckQuestsCompletion());
    }

    [Theory]
    [InlineData(true, 13)]
    [InlineData(false, 3)]
    public void A_claim_pays_at_once_and_is_taken_back_when_it_fails(bool succeeds, int wood)
    {
        var (group, quest) = HandOut();
        bool? outcome = null;
        // Set after HandOut, which needs an answered request to get its quest.
        if (!succeeds)
            studio.Web.Answer = _ => FakeWeb.NoAnswer;

        // With no frames played the answer is still out, so the next line sees what Claim does in
        // advance: 3 + 10 = 13 wood and the quest gone from its group.
        studio.Play(() => Quests.Claim(group, quest, _ => outcome = true, _ => outcome = false), frames: 0);
        Assert.Equal((13, 0), (Wood, group.Quests.Count));
        studio.Play();

        // A failure takes the 10 wood back and returns the quest unclaimed; the checks below add
        // that the saved quest goes, and the gain is logged, on success alone.
        Assert.Equal((succeeds, wood, succeeds), (outcome, Wood, quest.IsClaimed));
        Assert.Equal(succeeds, studio.Get<IGameDynamicModel>().GetQuest("Q") is null);
        Assert.Equal(succeeds ? 0 : 1, group.Quests.Count);
        Assert.Equal(succeeds, studio.Analytics.Events.Contains(new ResourceEvent(ResourceEvent.EType.Addition, "Quest", "Q", 10, "wood")));
    }

    void Keep<T>(string id, T model) where T : class => studio.Get<IWarehouse<T>>().Register(id, model);

    (QuestGroup, Quest) HandOut(int endDate = int.MaxValue)
    {
        // The goal wants 15 wood where the player has 3, so the quest begins unmet.
        studio.HandOutQuest("GROUP", new KinetraQuestStaticModel
        {
            id = "Q", reward_resource = ["wood"], reward_amount = [10],
            goal_check = ["CHECK_RESOURCE_AMOUNT"], goal_context = ["local"], goal_parameter = ["wood"], goal_value = [15],
        }, endDate);
        // The group is looked up in the warehouse afterwards, so the reply has to be played first.
        studio.Play(() => Quests.Refresh(null, null));
        var group = studio.Get<IWarehouse<QuestGroup>>().Find("GROUP")!;
        return (group, group.Quests["Q"]);
    }
}
