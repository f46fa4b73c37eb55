/*
 * Drives the inbox, friends, translated texts and combat log against a studio whose clock stands
 * at 1000. The server tests prepare an answer with Reply, Refuse or Accept, play a command, and
 * then compare what the callbacks received with the text of LastCommand. Fights skip the server:
 * AddFight puts them straight into the warehouse that the combat log reads. The studio and the
 * list of heard outcomes are new for each test case.
 */
using orvanta;
using Orvanta.Core;
using Orvanta.Core.Game.Base.Model.Inbox;
using Orvanta.Core.Game.Base.Systems;
using Orvanta.Frameworks.CombatLog.Model;
using Orvanta.Frameworks.CombatLog.Systems;

namespace Orvanta.Game.Tests.Meta;

/// <summary>The inbox, friends and the combat log.</summary>
public sealed class SocialTests : IDisposable
{
    readonly TestStudio studio = MetaStudio.At(1000);
    readonly List<string> heard = [];

    CoreInBoxSystem Inbox => studio.Get<CoreInBoxSystem>();

    public void Dispose() => studio.Dispose();

    [Fact]
    public void The_inbox_is_what_the_last_reply_brought()
    {
        var counts = new List<int>();
        // Subscribing reports the current count at once, which is the leading 0 in the final list.
        var subscription = Inbox.SubscribeToMessageCount(counts.Add);
        Assert.Equal((0, null), (Inbox.GetMessagesIds().Count, Inbox.GetMessage("a")));

        ReplyWithInbox(7, """ "a": { "expiration": 300, "type": " rewards " }, "b": { "expiration": 100 }, "c": { "expiration": 200 } """);
        studio.Play(() => Inbox.Refresh(null, null));
        // The second refresh brings the same count of 7 and is not announced again. The 7 is the
        // reply's message_count, not the number of messages, which is three.
        studio.Play(() => Inbox.Refresh(null, null));
        Assert.Equal(["a", "b", "c"], Inbox.GetMessagesIds());
        // Sorted ids go by rising expiration, 100, 200, 300, while GetMessagesIds keeps the order
        // of the reply.
        Assert.Equal(["b", "c", "a"], Inbox.GetSortedMessagesIds());
        // The type is matched without regard to case or surrounding spaces; an unknown or missing
        // one becomes NONE. This GetType is the message's own method and hides the one from
        // object.
        Assert.Equal(Message.MessageType.REWARDS, Inbox.GetMessage("a")!.GetType());
        Assert.Equal(Message.MessageType.NONE, new Message { type = "postcard" }.GetType());
        Assert.Equal(Message.MessageType.NONE, new Message { type = null }.GetType());

        // The reply to the claim holds no messages, and the inbox takes over that state, so "a" is
        // gone afterwards.
        ReplyWithInbox(6, "");
        studio.Play(() => Inbox.Claim("a", call => heard.Add(call.prizes!.Single().json!), null));
        Assert.Equal(("InBox/Claim message_id=a", "gold"), (studio.LastCommand, Assert.Single(heard)));
        Assert.Null(Inbox.GetMessage("a"));
        Assert.Equal("#InBox# The InBoxModel does not contains a message with key: a", studio.Log[^1]);

        // Disposed before the count of 5 arrives, so 5 must not show up among the counts.
        subscription.Dispose();
        ReplyWithInbox(5, "");
        studio.Play(() => Inbox.Refresh(null, null));
        Assert.Equal([0, 7, 6], counts);
    }

    [Fact]
    public void A_refused_command_of_the_inbox_is_handed_back_with_its_reason()
    {
        studio.Refuse(ErrorCodes.InBoxMessageNotFound);

        // Single also proves that the success callback stayed silent: only the error code 1201 may
        // be heard.
        studio.Play(() => Inbox.Delete("a", _ => heard.Add("deleted"), call => heard.Add($"{call.errorCode}")));

        Assert.Equal(("InBox/Delete message_id=a", "1201"), (studio.LastCommand, Assert.Single(heard)));
    }

    [Fact]
    public void A_text_comes_from_a_sheet_or_from_its_own_translations()
    {
        var sheets = Directory.CreateTempSubdirectory();
        var spanish = sheets.CreateSubdirectory("es").FullName;
        File.WriteAllText(Path.Combine(spanish, "MESSAGES.json"), """{ "WELCOME": "Hola" }""");
        File.WriteAllText(Path.Combine(spanish, "EVENTS.json"), """{ "WELCOME": "Fiesta" }""");
        GameLanguage.Texts = new Localization(sheets.FullName, new EngineLog());
        GameLanguage.Texts.SetLanguage("ES");

        // In order: a bare key is looked up in MESSAGES; "EVENTS/WELCOME/more" names the sheet,
        // then the key, and the third part is ignored; a missing key gives an empty text. Own
        // translations use the current language ES, then fall back to EN, and with none at all the
        // text is empty.
        TextType[] texts =
        [
            new() { translate = true, key = "WELCOME" },
            new() { translate = true, key = "EVENTS/WELCOME/more" },
            new() { translate = true },
            new() { translations = { ["EN"] = "Gift", ["ES"] = "Regalo" } },
            new() { translations = { ["FR"] = "Cadeau", ["EN"] = "Gift" } },
            new(),
        ];

        Assert.Equal(["Hola", "Fiesta", "", "Regalo", "Gift", ""], texts.Select(text => text.GetText()));
        sheets.Delete(recursive: true);
    }

    [Fact]
    public void Each_wish_about_friends_is_one_command_with_one_outcome()
    {
        // Pairs the expected command text with the call that should send it. A new friends command
        // needs only another row here.
        var friends = studio.Get<FriendsSystem>();
        (string Command, Action<Action?, Action<int>?> Send)[] wishes =
        [
            ("Friends/Invite nick=bea", (ok, fail) => friends.InviteFriend("bea", ok, fail)),
            ("Friends/Accept message_id=m nick=bea", (ok, fail) => friends.AcceptFriend("bea", "m", ok, fail)),
            ("Friends/Cancel message_id=m nick=bea", (ok, fail) => friends.CancelFriend("bea", "m", ok, fail)),
            ("Friends/Delete nicks=[bea,cy]", (ok, fail) => friends.DeleteFriends(["bea", "cy"], ok, fail)),
            ("Friends/SendGift nick=bea", (ok, fail) => friends.SendGift("bea", ok, fail)),
            ("Friends/Refresh", friends.RefreshFriends),
        ];

        foreach (var (command, send) in wishes)
        {
            heard.Clear();
            studio.Web.Reply("""{"result":1,"dynamicData":{"friends":{"friendsCount":1,"friends":{"bea":{"Level":4}}}}}""");
            // Each wish is sent twice, once accepted without a failure callback and once refused
            // without a success callback, so either one may be null.
            studio.Play(() => send(() => heard.Add("done"), null));
            studio.Refuse(ErrorCodes.FriendsNotFriends);
            studio.Play(() => send(null, code => heard.Add($"{code}")));

            Assert.Equal(command, studio.LastCommand);
            Assert.Equal(["done", "1506"], heard);
        }
        // The friends come from the accepted replies; the refusal that ended each round has not
        // removed them.
        var list = studio.Get<IGameDynamicModel>().friends!;
        Assert.Equal((4, 1), (list.GetFriendByNick("bea")!.Level, list.WatchedCount.Value));
    }

    /// <summary>
    /// A null or empty context matches every fight. Otherwise case counts: "arena" leaves out b,
    /// which was fought in "Arena". A fight not marked as a victory is a defeat, and one not marked
    /// as a defense is an attack.
    /// </summary>
    [Theory]
    [InlineData(null, EVictoryFilter.None, ETypeFilter.None, "abcd")]
    [InlineData("arena", EVictoryFilter.Victory, ETypeFilter.Defense, "a")]
    [InlineData("", EVictoryFilter.Defeat, ETypeFilter.None, "c")]
    [InlineData("arena", EVictoryFilter.None, ETypeFilter.Attack, "d")]
    public void Fights_are_filtered_when_they_are_read(string? context, EVictoryFilter victory, ETypeFilter type, string expected)
    {
        // Asked before any fight exists. The query runs only when the result is enumerated in the
        // assertion, so it still finds the four added below.
        var found = studio.Get<ICombatLogSystem>().FindEntries(context, victory, type);

        AddFight(new() { id = "a", context = "arena", isVictory = true, isDefense = true });
        AddFight(new() { id = "b", context = "Arena", isVictory = true, isDefense = true });
        AddFight(new() { id = "c", context = "arena", isDefense = true });
        AddFight(new() { id = "d", context = "arena", isVictory = true });

        Assert.Equal(expected, string.Concat(found.Select(entry => entry.Id)));
    }

    [Fact]
    public void What_a_fight_does_not_record_is_nothing()
    {
        var fight = AddFight(new() { id = "a", resourceDeltas = { ["gold"] = -5 } });

        // Resources and items are kept apart: "gold" has a resource delta of -5 but an item delta
        // of 0. Of these lookups, only the missing visual writes to the log.
        Assert.Equal((-5, 0, ""), (fight.GetResourceDelta("gold"), fight.GetItemDelta("gold"), fight.GetOpponentClanVisual("flag")));
        Assert.Equal(["No visual element flag found in combat log entry a for the opponents clan."], studio.Log);
    }

    [Fact]
    public void Refreshing_the_combat_log_tells_whether_it_worked()
    {
        var (log, outcomes) = (studio.Get<ICombatLogSystem>(), new List<bool>());
        studio.User.id_user = "ada";

        // No answer has been prepared for this first call, so it reports false; the one after
        // Accept reports true.
        studio.Play(() => log.RefreshData(outcomes.Add));
        studio.Web.Accept();
        studio.Play(() => log.RefreshData(outcomes.Add));

        Assert.Equal([false, true], outcomes);
        Assert.Equal("CombatLog/RefreshData id_user=ada time=1000", studio.LastCommand);
    }

    /// <summary>
    /// Every reply also carries one prize, which only the claim test reads. In this raw string
    /// double braces insert a value and single ones are literal JSON.
    /// </summary>
    void ReplyWithInbox(int count, string messages) => studio.Web.Reply($$"""
        { "result": 1, "prizes": [{ "json": "gold" }],
          "dynamicData": { "inbox": { "message_count": {{count}}, "messages": { {{messages}} } } } }
        """);

    ICombatLogEntry AddFight(CombatLogEntryDynamicModel record)
    {
        var entry = studio.Get<CombatLogEntryFactory>()();
        entry.AssociateWith(record);
        studio.Get<IWarehouse<ICombatLogEntry>>().Register(entry.Id, entry);
        return entry;
    }
}
