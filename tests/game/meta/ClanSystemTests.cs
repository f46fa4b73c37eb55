/*
 * Follows the clan system through founding, joining, leaving, leading and searching. The
 * constructor gives player "ada" exactly what founding demands, and ReplyWithClan prepares the
 * server's answer. The Hear overloads put each callback into the shared list heard, while the
 * studio's analytics hold the reported events. AssertRefused covers operations that must fail
 * locally, and Join brings the player into "reels" for tests that start from membership. Since
 * Join leaves a callback and an event behind, some tests skip the first entry.
 */
using Autofac;
using orvanta.coreserver.controllers;
using Orvanta.Core;
using Orvanta.Core.Analytics;
using Orvanta.Frameworks.Clans;
using Orvanta.Frameworks.Clans.Events;
using static Orvanta.Frameworks.Clans.EClanOperationError;
using Severity = Orvanta.Core.Analytics.ErrorEvent.ESeverity;

namespace Orvanta.Game.Tests.Meta;

public sealed class ClanSystemTests : IDisposable
{
    const int Now = 1_000_000;
    const int Hour = 3600;

    static readonly Dictionary<string, string> Flag = new() { ["flag"] = "red" };

    /// <summary>
    /// Replaces the player's data with a version that also holds clans, because the clans in a
    /// reply need somewhere to go.
    /// </summary>
    readonly TestStudio studio = MetaStudio.At(Now, builder => builder.BindSingle<DataWithClans>());
    /// <summary>
    /// Clans is null when none was handed over and empty when an empty list was.
    /// </summary>
    readonly List<(string? Clans, EClanOperationError Error)> heard = [];
    readonly Character hero;

    public ClanSystemTests()
    {
        // The rules the tests count with: 50 gold and level 3 to found, 24 hours of waiting after
        // leaving and 48 after being expelled.
        studio.Get<IJsonSystem>().PopulateObject("""
            { "config": { "config": { "clan_creation_resource": "gold", "clan_creation_resource_amount": 50,
              "clan_creation_min_level": 3, "clan_join_min_hours": 24, "clan_expel_min_hours": 48 } } }
            """, studio.Get<IGameStaticModel>());
        studio.User.id_user = "ada";
        // Exactly the price, as level 3 below is exactly the minimum, so taking one from either
        // makes founding fail.
        studio.User.resources["gold"] = new(50);
        hero = studio.NewCharacter(new() { level = 3 }, new());
        // The key joins a fixed prefix with the user id, so it must match the id set above.
        studio.Get<IWarehouse<Character>>().Register("MAIN_PLAYER-ada", hero);
    }

    IClanSystem Clans => studio.Get<IClanSystem>();

    List<IEvent> Events => studio.Analytics.Events;

    public void Dispose() => studio.Dispose();

    [Fact]
    public void The_founder_leads_the_clan_and_its_cost_is_reported()
    {
        // Made of the user id and the server time. The client chooses it, so the reply can be
        // prepared before the call.
        const string id = "CLAN_ada_1000000";
        ReplyWithClan(id, leader: "ada", ownClan: id);

        studio.Play(() => Assert.True(Clans.Create("Reels", "We film", Flag, Hear)));

        Assert.Equal($"Clan/CreateClan clanId={id} description=We film name=Reels visuals={{flag:red}}", studio.LastCommand);
        Assert.Equal([(id, None)], heard);
        // Without arguments IsLeader asks about the player. The other member, bea, belongs to the
        // clan but does not lead it.
        Assert.Equal((true, true, false), (Clans.IsLeader(), Clans.IsMember("bea", id), Clans.IsLeader("bea", id)));
        Assert.Equal(["CLAN_CREATION name=Reels"], Reported());
        Assert.Contains(new ResourceEvent(ResourceEvent.EType.Substraction, "Clan Operations", "Creation", 50, "gold"), Events);
    }

    [Fact]
    public void Founding_needs_no_clan_then_resources_then_a_level()
    {
        // Confirms that all conditions hold at first, so each refusal below is due to the step
        // before it.
        Assert.True(Clans.CanCreate());
        // Conditions are broken from the last checked to the first and stay broken. Each new error
        // therefore outranks the earlier ones: clan before resources, resources before level.
        hero.Level = 2;
        AssertRefused(() => Clans.Create("Reels", "", Flag, Hear), NotEnoughLevel, "CLAN_CREATION_FAILED", Severity.Debug);
        studio.User.resources["gold"].Value = 49;
        AssertRefused(() => Clans.Create("Reels", "", Flag, Hear), NotEnoughResources, "CLAN_CREATION_FAILED", Severity.Debug);
        Join(leader: "bea");
        AssertRefused(() => Clans.Create("Reels", "", Flag, Hear), AlreadyInClan, "CLAN_CREATION_FAILED", Severity.Debug);
    }

    [Fact]
    public void A_member_may_leave_but_neither_join_nor_lead()
    {
        var (joins, leaves) = (studio.Record<ClanMemberJoinEvent>(), studio.Record<ClanMemberLeaveEvent>());
        // Before joining, both operations fail for lack of a clan; afterwards the kick fails for
        // lack of rights.
        AssertRefused(() => Clans.Leave("reels", Hear), NotInClan, "CLAN_LEAVE_FAILED", Severity.Error);
        AssertRefused(() => Clans.KickPlayer("reels", "bea", Hear), NotInClan, "CLAN_KICK_PLAYER_FAILED", Severity.Error);
        Join(leader: "bea");
        AssertRefused(() => Clans.Join("other", Hear), AlreadyInClan, "CLAN_JOIN_FAILED", Severity.Warning);
        AssertRefused(() => Clans.KickPlayer("reels", "bea", Hear), NotEnoughPermissions, "CLAN_KICK_PLAYER_FAILED", Severity.Warning);
        AssertRefused(() => Clans.UpdateVisuals(Flag, Hear), NotEnoughPermissions, "CLAN_UPDATE_DETAILS_FAILED", Severity.Error);

        // The reply takes the player out of the clan and sets the leave date to Now, which starts
        // the wait that the last check runs into.
        studio.Web.Reply($$$"""{"result":1,"player":{"clanId":"none","clanLeaveDate":{{{Now}}}}}""");
        studio.Play(() => Clans.Leave("reels", Hear));

        Assert.Equal(("Clan/LeaveClan clanId=reels", None), (studio.LastCommand, heard[^1].Error));
        // The leave event must still name "reels", although the player's data no longer does.
        Assert.Equal(("reels", "reels"), (Assert.Single(joins).ClanId, Assert.Single(leaves).ClanId));
        Assert.Equal(["CLAN_JOIN clanId=reels", "CLAN_LEAVE clanId=reels"], Reported());
        AssertRefused(() => Clans.Join("reels", Hear), ExitDelayNotExpired, "CLAN_JOIN_FAILED", Severity.Warning);
    }

    [Fact]
    public void The_leader_expels_members_and_sends_only_the_details_that_change()
    {
        Join(leader: "ada");

        // The founder's rights come from leaderId in the reply, which Join set to "ada".
        studio.Play(() => Clans.KickPlayer("reels", "bea", Hear));
        Assert.Equal("Clan/KickPlayer clanId=reels memberId=bea", studio.LastCommand);
        studio.Play(() => Clans.UpdateVisuals(Flag, Hear));
        Assert.Equal("Clan/UpdateClanVisuals visuals={flag:red}", studio.LastCommand);
        studio.Play(() => Clans.UpdateDescription("New", Hear));
        // Only the description is sent; the visuals changed a moment ago are not repeated.
        Assert.Equal("Clan/UpdateClanVisuals description=New", studio.LastCommand);

        // Skips the entry from Join. The kick reports no clan, while the two updates hand back the
        // changed one.
        Assert.Equal([(null, None), ("reels", None), ("reels", None)], heard[1..]);
        Assert.Equal(["CLAN_KICK_PLAYER clanId=reels userId=bea", "CLAN_UPDATE_DETAILS", "CLAN_UPDATE_DETAILS"], Reported()[1..]);
    }

    /// <summary>
    /// One hour after leaving, 24 - 1 = 23 hours remain; if also expelled then, 48 - 1 = 47 win. An
    /// expulsion date of 0 adds nothing, since 48 hours are 172,800 seconds and Now is 1,000,000.
    /// Waits that are over give 0, not a negative number.
    /// </summary>
    [Theory]
    [InlineData(Now - Hour, 0, 23 * Hour)]
    [InlineData(Now - Hour, Now - Hour, 47 * Hour)]
    [InlineData(Now - 24 * Hour, 0, 0)]
    [InlineData(-24 * Hour, 0, 0)]
    public void The_longer_of_two_waits_keeps_a_player_from_joining(int leftAt, int expelledAt, int wait)
    {
        (studio.User.clanLeaveDate, studio.User.clanExpelDate) = (leftAt, expelledAt);

        Assert.Equal((wait, wait == 0), (Clans.CalculateRemainigTimeToJoin(), Clans.CanJoin()));
    }

    [Fact]
    public void A_clan_is_fetched_again_after_a_minute_or_after_a_search_has_brought_part_of_it()
    {
        ReplyWithClan("reels", leader: "bea", ownClan: "");
        var serverTime = studio.Get<ServerTimeController>();

        Assert.True(IsFetched());
        // At 59 seconds the known clan still serves; the one second added below completes the
        // minute and leads to a new request.
        serverTime.ServerReferenceTime += 59;
        Assert.False(IsFetched());
        serverTime.ServerReferenceTime += 1;
        Assert.True(IsFetched());
        // No time passes here, so the request that follows is due to the search alone.
        studio.Play(() => Clans.Find("ree", Hear));
        Assert.Equal("Clan/FindClan fuzzyName=ree", studio.LastCommand);
        Assert.True(IsFetched());

        // Four fetches and one search give five callbacks, so a clan served from memory is handed
        // over just like a fetched one.
        Assert.Equal(Enumerable.Repeat<(string?, EClanOperationError)>(("reels", None), 5), heard);

        bool IsFetched()
        {
            // Clearing first leaves only the requests of this call, and the pattern below accepts
            // exactly one.
            studio.Web.Asked.Clear();
            studio.Play(() => Clans.GetClan("reels", Hear));
            return studio.Web.Asked is ["Clan/GetClanInfo"];
        }
    }

    [Fact]
    public void A_reply_without_the_clan_finds_none_and_the_servers_codes_pass_through()
    {
        // Success without clan data: looking up or joining one clan counts as not found, but
        // suggestions are merely an empty list.
        studio.Web.Accept();
        studio.Play(() => Clans.GetClan("reels", Hear));
        studio.Play(() => Clans.Join("reels", Hear));
        studio.Play(() => Clans.FindSuggestions(Hear));
        studio.Refuse(1799);
        studio.Play(() => Clans.FindSuggestions(Hear));

        // The code 1799 reaches the caller as a cast number, so it needs no named enum member.
        Assert.Equal([(null, NoClanFound), (null, NoClanFound), ("", None), (null, (EClanOperationError)1799)], heard);
        Assert.Contains(
            new ErrorEvent("CLAN_FIND_SUGGESTIONS_FAILED", Severity.Error, "Failed to find clan suggestions with error 1799"), Events);
    }

    void Hear(EClanOperationError error) => heard.Add((null, error));

    void Hear(IClan? clan, EClanOperationError error) => heard.Add((clan?.Id, error));

    /// <summary>
    /// Separates a failed search, null, from one without results, which joins to an empty string.
    /// </summary>
    void Hear(IEnumerable<IClan>? clans, EClanOperationError error) =>
        heard.Add((clans == null ? null : string.Join(' ', clans.Select(clan => clan.Id)), error));

    /// <summary>
    /// Reduces the clan events to a name and its parameters; an event without parameters gives the
    /// bare name.
    /// </summary>
    List<string> Reported() => [.. Events.OfType<DesignEvent>()
        .Where(each => each.Categories is ["Clan", "Operations"])
        .Select(each => each.Name + string.Concat(each.Parameters?.Select(pair => $" {pair.Key}={pair.Value}") ?? []))];

    /// <summary>
    /// The leading "unknown" id has no data behind it, so searches must leave it out. An empty
    /// ownClan describes a clan that the player does not belong to.
    /// </summary>
    void ReplyWithClan(string id, string leader, string ownClan) => studio.Web.Reply($$"""
        { "result": 1, "player": { "clanId": "{{ownClan}}" }, "clanIds": ["unknown", "{{id}}"], "dynamicData": { "clans": { "{{id}}":
          { "id": "{{id}}", "leaderId": "{{leader}}", "members": { "ada": { "id": "ada" }, "bea": { "id": "bea" } } } } } }
        """);

    /// <summary>
    /// The reply stays in force afterwards, so later requests in the same test are answered with it
    /// too, until another is set.
    /// </summary>
    void Join(string leader)
    {
        ReplyWithClan("reels", leader, ownClan: "reels");
        studio.Play(() => Assert.True(Clans.Join("reels", Hear)));
        Assert.Equal(("reels", None), heard[^1]);
    }

    /// <summary>
    /// A refusal has to be immediate: the call returns false, and the callback and the error event
    /// are already there. Severity is compared because it differs between operations and reasons.
    /// </summary>
    void AssertRefused(Func<bool> operation, EClanOperationError error, string eventName, Severity severity)
    {
        var asked = studio.Web.Asked.Count;

        Assert.False(operation());

        Assert.Equal((null, error), heard[^1]);
        var report = Assert.IsType<ErrorEvent>(Events[^1]);
        Assert.Equal((eventName, severity), (report.Name, report.Severity));
        Assert.EndsWith($" with error {error}", report.Message);
        // Gives a request that was wrongly started the chance to go out before the count is
        // compared.
        studio.Play();
        Assert.Equal(asked, studio.Web.Asked.Count);
    }

    /// <summary>The player's data of a game that has clans.</summary>
    sealed class DataWithClans(IJsonSystem json) : GameDynamicModel(json), IClansContainer
    {
        public Dictionary<string, ClanDynamicModel> clans { get; } = [];

        public IReadOnlyCollection<string> Clans => clans.Keys;

        /// <summary>
        /// An id without data gives null, which is how "unknown" can be told from a clan that was
        /// received.
        /// </summary>
        public ClanDynamicModel? GetClan(string id) => clans.GetValueOrDefault(id);
    }
}
