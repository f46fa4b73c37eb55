/*
 * Measures quests on designs written by the tests, with statistics and listener replaced by
 * substitutes. Count sets what the statistic returns; HandOut puts a quest into both models
 * through HandOutQuest, initializes the quest system and returns the controller. The tests then
 * change the count, the model or the server's verdict, refresh or sync, and read progress and
 * calls to the listener. Count has to come before HandOut where the start amount matters, since
 * that is taken on initialization.
 */
using Autofac;
using NSubstitute;
using Orvanta.Core;
using Orvanta.Core.Game.Base.Model.Quests;
using Orvanta.Kinetra.Modules.Quests;
using Orvanta.Kinetra.Modules.Statistics;

namespace Orvanta.Game.Tests.Guidance;

/// <summary>How quests are measured, on designs that the test writes.</summary>
public sealed class QuestModuleTests : IDisposable
{
    const string Group = "GROUP";

    readonly IStatisticsSystem statistics = Substitute.For<IStatisticsSystem>();
    readonly IQuestEventListener listener = Substitute.For<IQuestEventListener>();
    readonly KinetraQuestPersistenceService persistence = new();
    readonly TestStudio studio;

    /// <summary>
    /// Autofac lets the last registration of a service win by default, so the instances come after
    /// the module.
    /// </summary>
    public QuestModuleTests() => studio = new TestStudio(services: builder =>
    {
        builder.RegisterModule(new QuestsInstaller());
        builder.RegisterInstance(statistics);
        builder.RegisterInstance(listener);
        builder.RegisterInstance<IQuestPersistentService>(persistence);
    });

    QuestSystem Quests => studio.Get<QuestSystem>();

    public void Dispose() => studio.Dispose();

    /// <summary>
    /// QUEST subtracts the start amount of 7, GLOBAL doesn't: with a count of 12 and a goal of 10,
    /// QUEST gives 12 - 7 = 5, so .5 and "5/10". A count of 5 gives -2, as progress may fall below
    /// zero, while 37 gives 30 and is capped at the goal.
    /// </summary>
    [Theory]
    [InlineData("QUEST", 12, 10, .5f, "5/10")]
    [InlineData("GLOBAL", 5, 10, .5f, "5/10")]
    [InlineData("QUEST", 5, 10, -.2f, "-2/10")]
    [InlineData("QUEST", 37, 10, 1, "10/10")]
    [InlineData("GLOBAL", 500_000, 1_000_000, .5f, "500,000/1,000,000")]
    [InlineData("GLOBAL", 0, 12_345_678, 0, "0/12,345,678")]
    public void A_goal_counts_from_its_start_amount(string context, int later, int goal, float progress, string text)
    {
        Count(7);
        var quest = HandOut(context, goal);

        Count(later);
        Quests.RefreshAllGroups();

        Assert.Equal((progress, text), (quest.GetDynamicModel().progress[0], quest.GetDynamicModel().visual_progress[0]));
        Assert.Equal(progress == 1, quest.IsCompleted);
    }

    [Fact]
    public void Completion_is_told_each_time_it_is_reached_anew()
    {
        var quest = HandOut("GLOBAL", 2);

        // The goal of 2 is reached at 2, stays reached at 3, is lost at 1 and is reached anew at
        // the last 2, which makes two messages.
        foreach (var amount in new[] { 2, 3, 1, 2 })
        {
            Count(amount);
            Quests.RefreshById(Group);
        }

        listener.Received(2).OnQuestComplete(quest);
        listener.Received(2).OnQuestGoalCompleted(quest, 0);
    }

    [Fact]
    public void The_start_amount_survives_the_next_reply_and_the_next_session()
    {
        Count(7);
        var quest = HandOut("QUEST", 10);
        Quests.Save();

        // Overwrites the start amount as a new reply would. Initialize must bring the saved 7
        // back: 9 - 7 gives "2/10", whereas a start of 0 would give "9/10".
        studio.Get<IGameDynamicModel>().GetQuest("Q")!.goal_start_amount[0] = 0;
        Count(9);
        Quests.Initialize(null);

        Assert.Same(quest.GetDynamicModel(), Quests.GetQuestGroup(Group)!.Quests["Q"].GetDynamicModel());
        Assert.Equal("2/10", quest.GetDynamicModel().visual_progress[0]);
    }

    [Fact]
    public void A_goal_that_nobody_can_measure_is_reported_and_never_met()
    {
        // The amount of 7 is far above the goal of 1, so the quest stays open only because its
        // check is unknown.
        Count(7);

        var quest = HandOut("GLOBAL", 1, check: "CHECK_LUCK");

        Assert.False(quest.IsCompleted);
        Assert.Single(studio.Log, line => line.Contains("CHECK_LUCK can't be initialized"));
    }

    [Fact]
    public void A_quest_that_the_server_checks_tells_its_completion_once()
    {
        Count(7);
        var quest = HandOut("GLOBAL", 1, isCheckedByServer: true);
        // The count already exceeds the goal, but here only is_completed from the server decides.
        Assert.False(quest.IsCompleted);

        studio.Get<IGameDynamicModel>().GetQuest("Q")!.is_completed = true;
        Quests.GetQuestGroup(Group)!.SyncWithServer();
        // The second sync finds the same completed state and must not tell the listener again.
        Quests.GetQuestGroup(Group)!.SyncWithServer();

        listener.Received(1).OnQuestComplete(quest);
    }

    [Fact]
    public void Groups_outside_the_list_unknown_claims_and_a_disposed_system_do_nothing()
    {
        HandOut("GLOBAL", 1);
        var answers = new List<QuestController?>();
        studio.Play(() => Quests.GetQuestGroup(Group)!.Claim("OTHER", answers.Add));
        // A claim for an unknown quest still answers, once and with null, and asks nothing of the
        // server.
        Assert.Equal([null], answers);
        Assert.Empty(studio.Web.Asked);

        // A list limits the system to the named groups, so the group handed out before disappears;
        // null, as in HandOut, sets no such limit.
        Quests.Initialize(["ANOTHER_GROUP"]);
        Assert.Null(Quests.GetQuestGroup(Group));

        Quests.Dispose();
        Quests.Save();
        Assert.Contains("#Quests# Not an error really, but...trying to save a disposed QuestSystem. Nothing happens.", studio.Log);
    }

    /// <summary>
    /// The added half shows that fractions are dropped: a count of 5 reads as 5.5, yet a GLOBAL
    /// goal of 10 must show "5/10".
    /// </summary>
    void Count(int amount) => statistics.GetFloat("FILMS").Returns(amount + .5f);

    QuestController HandOut(string context, int goal, string check = "CHECK_STATISTIC", bool isCheckedByServer = false)
    {
        studio.HandOutQuest(Group, new KinetraQuestStaticModel
        {
            id = "Q", goal_check = [check], goal_context = [context], goal_parameter = ["FILMS"], goal_value = [goal],
            resolved_at_server = isCheckedByServer,
        });
        // The models must be filled before this call, which builds the controllers from them.
        Quests.Initialize(null);
        return Quests.GetQuestGroup(Group)!.Quests["Q"];
    }
}

static class HandedOutQuests
{
    /// <summary>Puts a quest with one goal, alone in its group, where a login would.</summary>
    public static void HandOutQuest(this TestStudio studio, string group, KinetraQuestStaticModel template, int endDate = int.MaxValue)
    {
        // A quest needs its design in the static model and its state in the dynamic one, joined by
        // equal ids. The lists of the state have one entry for the single goal. The start amount
        // of 5 is only a filler that initialization replaces; otherwise a count of 12 would give 7
        // instead of the expected 5.
        var (designs, player) = (studio.Get<IGameStaticModel>(), studio.Get<IGameDynamicModel>());
        designs.SetQuest(template.id, template);
        designs.SetQuestGroup(group, new QuestGroupStaticModel { id = group, end_date = endDate });
        player.SetQuestsGroup(group, new QuestGroupDynamicModel { id = group, template_id = group, quests = [template.id] });
        player.SetQuest(template.id, new QuestDynamicModel
        {
            id = template.id, template_id = template.id,
            progress = [0], visual_progress = [""], goal_start_amount = [5], goal_completed = [false],
        });
    }
}
