/*
 * Claims quests in the popup of a running studio and checks rewards, texts and the cards on offer,
 * also when the game is killed or replies are lost. WithFirstQuests moves four known quests to the
 * front of the designs, and the constructor counts two films and saves, which makes two of the
 * first three cards claimable. The tests click through a Playtester, while Quests and Designs are
 * looked up afresh after each reopening. AssertPaidOnce closes the tests about rewards in money.
 */
using System.Numerics;
using Newtonsoft.Json.Linq;
using Orvanta.Core;
using Orvanta.Core.Game.Base.Model.Quests;
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Quests;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Server;
using Orvanta.Kinetra.UI;
using Orvanta.Saves;

namespace Orvanta.Game.Tests.Guidance;

/// <summary>The studio's own quests, claimed in their popup from the real server.</summary>
public sealed class QuestsTests : IDisposable
{
    const string Claim = "Quests/Claim";
    const string PaysGems = "QUEST_FIRST_FILM";
    const string Unfinished = "QUEST_BETTER_CAMERA";
    const string PaysMoney = "QUEST_TWO_FILMS";
    const string Next = "QUEST_OPEN_RESEARCH";

    /// <summary>
    /// Three quests are shown at a time, so the first three fill the cards and Next waits for a
    /// free place.
    /// </summary>
    readonly OpenedStudio studio = new(content: WithFirstQuests(PaysGems, Unfinished, PaysMoney, Next));
    readonly Playtester player;

    public QuestsTests()
    {
        player = new Playtester(studio);
        studio.Game.Get<IStatisticsSystem>().SetInt(KinetraStatisticsService.TotalFilmsCountId, 2);
        // Without the save, the count of films could be lost when a test kills or reopens the
        // game.
        studio.Game.Get<IKinetraSaveService>().Save();
    }

    IKinetraQuestSystem Quests => studio.Game.Get<IKinetraQuestSystem>();

    KinetraGameStaticModel Designs => studio.Game.Get<KinetraGameStaticModel>();

    public void Dispose() => studio.Dispose();

    [Fact]
    public void The_main_menu_marks_a_prize_that_waits_without_being_asked()
    {
        player.Wait(2);
        Assert.True(IsMarked());

        studio.Reopen();
        Assert.True(IsMarked());

        // Looks for a label that is exactly "!" anywhere below the button.
        bool IsMarked() => player.Engine.FindOnScreen("QuestsButton").GetAllInChildren<Label>().Exists(label => label.Text == "!");
    }

    [Fact]
    public void A_claimed_quest_pays_and_makes_room_for_the_next()
    {
        var gems = studio.Game.Get<ICurrencyService>().GemsAmount;
        player.Click("QuestsButton");
        Assert.Equal([PaysGems, Unfinished, PaysMoney], Quests.ActiveQuests.Keys);
        Assert.Contains("<color=#2934ED>Photographer</color>: buy <color=#2934ED>3</color> improvements", Texts());
        Assert.Empty(player.SaveWideAndTall("quests"));

        player.Click("Claim_" + Unfinished);
        // A click on the card of an unfinished quest must not even reach the server.
        Assert.DoesNotContain(Claim, studio.Server.Received);
        player.Click("Claim_" + PaysGems, secondsAfter: 3);

        Assert.Equal(gems + 5, studio.Game.Get<ICurrencyService>().GemsAmount);
        // The new quest takes the place of the claimed one instead of joining at the end.
        Assert.Equal([Next, Unfinished, PaysMoney], Quests.ActiveQuests.Keys);
        studio.Game.Engine.Texts.SetLanguage("ES");
        // The popup is closed and opened again, so that its cards are built in the new language.
        player.GoBack();
        player.Click("QuestsButton");
        Assert.Empty(player.SaveWideAndTall("quests-es"));
    }

    /// <summary>At once, whenever in the second the popup was opened.</summary>
    [Theory]
    [InlineData(1.5f)]
    [InlineData(2)]
    public void A_goal_that_is_reached_while_its_card_is_read_can_be_claimed(float secondsOfReading)
    {
        var statistics = studio.Game.Get<IStatisticsSystem>();
        statistics.SetInt(KinetraStatisticsService.TotalFilmsCountId, 1);
        player.Click("QuestsButton", secondsOfReading);
        Assert.False(IsOpen());

        statistics.SetInt(KinetraStatisticsService.TotalFilmsCountId, 2);
        // Waits at most 15 steps of a tenth of a second and stops as soon as the quest is
        // completed. The button is then checked without further delay, so card and quest must
        // change together.
        for (var frames = 15; frames > 0 && !Quests.ActiveQuests[PaysMoney].IsCompleted; frames--)
            player.Wait(.1f);

        Assert.True(IsOpen());

        bool IsOpen() => player.Engine.FindOnScreen("Claim_" + PaysMoney).Get<ButtonBase>()!.Interactable;
    }

    /// <summary>From the click until the coins have landed, frame by frame.</summary>
    [Theory]
    [InlineData(.1f)]
    [InlineData(.3f)]
    [InlineData(.4f)]
    [InlineData(.5f)]
    [InlineData(.7f)]
    [InlineData(2.5f)]
    public void A_reward_arrives_once_whenever_the_game_is_killed(float secondsAfterClick)
    {
        player.Click("QuestsButton");
        // Read with the popup already open and before the claim, so that only the reward and pay
        // days can add to it.
        var money = player.Money;
        player.Click("Claim_" + PaysMoney, secondsAfterClick);

        studio.Kill();
        studio.Reopen();
        // A quest that is still active was not claimed before the kill, so it is claimed now. If
        // it is gone, its reward must already have arrived or must come by itself.
        if (Quests.ActiveQuests.ContainsKey(PaysMoney))
            OpenAndClaim(PaysMoney);
        // One more opening shows that the reward is kept and not paid a second time.
        studio.Reopen();

        AssertPaidOnce(money);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_reward_arrives_once_when_every_reply_is_lost(bool reopens)
    {
        var money = player.Money;
        // Three lost replies are enough to bring up the error popup, and until then no money may
        // be shown as earned.
        studio.Server.LoseReply(Claim, times: 3);
        OpenAndClaim(PaysMoney);
        Assert.IsType<ErrorPopup>(studio.Game.Get<KinetraUISystem>().CurrentMenu);
        Assert.Equal(money, player.Money);

        if (reopens)
        {
            // No second claim is made on this path, yet the reward is expected: the server has
            // booked the claim although its reply was lost.
            studio.Reopen();
        }
        else
        {
            // Closes the error popup first, as the card to be claimed again lies behind it.
            player.GoBack();
            player.Click("Claim_" + PaysMoney, secondsAfter: 3);
        }

        AssertPaidOnce(money);
    }

    [Fact]
    public void A_quest_may_be_claimed_while_the_card_of_the_last_one_still_fades()
    {
        player.Click("QuestsButton");
        var money = player.Money;
        // After .9 seconds the first card is still fading, and the second claim falls into that
        // time.
        player.Click("Claim_" + PaysGems, secondsAfter: .9f);
        player.Click("Claim_" + PaysMoney, secondsAfter: 3);

        AssertPaidOnce(money);
        // The interrupted fading must not leave a card partly transparent.
        Assert.All(studio.Game.Engine.Scenes.FindAll<QuestWidget>(), card => Assert.Equal(1, card.group.Alpha));
    }

    [Theory]
    [InlineData(4, true)]
    [InlineData(3, false)]
    [InlineData(0, false)]
    public void The_next_goal_is_promised_only_while_there_is_one(int goalsLeft, bool isPromised)
    {
        var all = Designs.questGroups[KinetraQuestSystem.ACTIVE_QUEST_GROUP].quests;
        // Marks all quests but the last goalsLeft as claimed in the server's account; the game
        // learns of it on reopening. With 4 left, three are shown and one can still be promised;
        // with 3, nothing waits behind the cards.
        studio.Server.ChangeAccount(account => account.ClaimedQuests.UnionWith(all.SkipLast(goalsLeft)));
        studio.Reopen();

        player.Click("QuestsButton");

        Assert.Equal(Math.Min(3, goalsLeft), Quests.ActiveQuests.Count);
        Assert.Equal(isPromised, Texts().Contains("Reach one, and the next one appears"));
        Assert.Empty(player.SaveWideAndTall($"quests-last-{goalsLeft}"));
    }

    [Fact]
    public void Every_quest_has_its_text_and_asks_for_something_that_the_studio_counts()
    {
        var counters = studio.Game.Get<KinetraStatisticsService>();
        foreach (var zone in studio.Zones)
        {
            // Zones and upgrades are raised directly in their models, so the statistics have to be
            // set by hand afterwards.
            zone.model.level = zone.StaticModel.maxLevel;
            foreach (var upgrade in zone.Upgrades.Upgrades)
                upgrade.SetLevel(1);
            counters.SetZoneStatistics(zone);
            counters.SetUpgradesZoneCount(zone);
        }
        // Releases one film per theme and goes round the genres by the remainder: with 4 genres,
        // theme 5 gets genre 1.
        foreach (var (index, theme) in Designs.thematics.Keys.Index())
            counters.SetFilmReleaseStatistics(Film(theme, Designs.genres.Keys.ElementAt(index % Designs.genres.Count)), criticsScore: 1);
        counters.SetFilmEarningsInstantStatistics(1);
        counters.SetFilmAnalysisStatistics();
        counters.SetMarketingCampaignStatistics(1);
        counters.SetInvestigationStatistics(Designs.investigations.Values.First());

        var texts = studio.Game.Engine.Texts;
        Assert.All(Quests.GetQuestGroup(KinetraQuestSystem.ACTIVE_QUEST_GROUP)!.Quests.Values, quest =>
        {
            var template = (KinetraQuestStaticModel)quest.GetStaticModel();
            // Everything countable has been raised above, so an amount of 0 means that no counter
            // feeds the quest's parameter.
            Assert.True(quest.GetActualAmount(0) > 0, $"Nothing counts {template.goal_parameter[0]}.");
            Assert.True(texts.Has(template.description, "QUESTS"));
            Assert.All(template.format_fields, field => Assert.True(texts.Has(field)));
        });
    }

    /// <summary>Most free lots are out of sight at first.</summary>
    [Fact]
    public void A_goal_to_build_says_on_which_side_of_another_building_the_lot_is()
    {
        var texts = studio.Game.Engine.Texts;
        var goals = Designs.quests.Values.OfType<KinetraQuestStaticModel>().Where(goal => goal.description.StartsWith("QUEST_BUILD_")).ToList();
        Assert.Equal(8, goals.Count);
        Assert.All(goals, goal =>
        {
            var text = texts.Get(goal.description, "QUESTS");
            // The lot is the zone whose name key stands among the goal's format fields; its
            // neighbour is the one whose translated name occurs in the text.
            var lot = FindPlace(name => goal.format_fields.Contains(name));
            var neighbor = FindPlace(name => text.Contains(texts.Get(name), StringComparison.OrdinalIgnoreCase));
            // A text with "right" needs a larger X. Any other text must contain "in front of" and
            // needs a smaller Y, so a text with neither phrase fails.
            Assert.True(text.Contains("right") ? lot.X > neighbor.X : text.Contains("in front of") && lot.Y < neighbor.Y, text);
        });

        // Only zones without a parent are considered, and the first match counts. If none matches,
        // the test ends in an exception.
        Vector2 FindPlace(Predicate<string> isMeant) =>
            player.Sees(studio.Zones.Find(zone => zone.Hierarchy.ParentZone is null && isMeant($"UI_{zone.ID}_NAME"))!.model.id);
    }

    /// <summary>Designers may offer the quests in any order.</summary>
    static GameContent WithFirstQuests(params string[] first)
    {
        var data = DesignData.ReadAll();
        var group = data["questGroups"]![KinetraQuestSystem.ACTIVE_QUEST_GROUP]!;
        // Union keeps the order and drops repetitions: C and A before a group of A, B, C give C,
        // A, B. No quest is lost, only moved.
        group["quests"] = new JArray(first.Union(group["quests"]!.Values<string>()));
        return new GameContent(data);
    }

    /// <summary>With three actors and some hype.</summary>
    FilmController Film(string theme, string genre)
    {
        // Enum.Parse throws when a key of the designs has no enum value of the same name. The
        // first actor is added twice more, since it is the number of actors that counts here and
        // not who they are.
        var film = studio.PlanFilm();
        film.SetMainThematic(Enum.Parse<eThematicType>(theme));
        film.SetGenre(Enum.Parse<eGenreStat>(genre));
        film.model.actors.AddRange(Enumerable.Repeat(film.Actors.First(), 2));
        film.AddHype(1);
        return film;
    }

    IEnumerable<string> Texts() => studio.Game.Engine.Scenes.FindAll<Label>().Select(label => label.Text);

    void OpenAndClaim(string quest)
    {
        // Leaves the game a second to settle after a reopening before the popup is opened.
        player.Wait(1);
        player.Click("QuestsButton");
        player.Click("Claim_" + quest, secondsAfter: 3);
    }

    /// <summary>Pay days go on meanwhile, but bring less than the reward.</summary>
    void AssertPaidOnce(double moneyBefore)
    {
        var reward = Designs.GetQuest(PaysMoney)!.reward_amount[0];
        // For a reward of 100 the gain must lie between 100 and 150: a missing reward falls below
        // the range, and a second payment of 200 goes beyond it.
        Assert.InRange(player.Money - moneyBefore, reward, 1.5 * reward);
        Assert.DoesNotContain(PaysMoney, Quests.ActiveQuests.Keys);
    }
}
