using System.Security.Cryptography;
using Newtonsoft.Json.Linq;
using Orvanta.Kinetra.Server;

namespace Orvanta.Server.Tests;

/// <summary>What a player can count on from one session to the next.</summary>
public sealed class PlayerTests(RunningServer server) : IClassFixture<RunningServer>
{
    string Cloud => GameServer.CloudPathFor(server.Secret);

    [Fact]
    public async Task A_new_player_gets_all_that_the_start_of_the_game_needs()
    {
        using var game = new StudioClient(server.Url, server.Secret);

        var reply = await game.Call("User/Register", """{"version":0.1,"device":"Desk PC"}""");

        var id = (string)reply["player"]!["id_user"]!;
        Assert.Matches("^index[0-9]{5,}$", id);
        Assert.Null(reply["first_session_of_day"]);
        reply.AssertHas($$$"""
            {"result":1, "errorCode":99, "time_reference":{{{server.Clock.Now.ToUnixTimeSeconds()}}},
             "gameDataBundle":{"bundleName":"gamedata.json"},
             "player":{"funnel":-1,"nick":"","device":"Desk PC","data_save_time":0,"resources":{"gems":50,"builder":1}},
             "dynamicData":{
               "main_player":{"id":"MAIN_PLAYER-{{{id}}}","templateId":"MAIN_PLAYER","level":0},
               "questGroups":{"NEW_QUEST_GROUP_MAIN":{"quests":["FILM","SET"]}},
               "quests":{"FILM":{"id":"FILM","template_id":"FILM","progress":[0.0],"goal_start_amount":[0],
                 "goal_completed":[false],"is_completed":false,"is_claimed":false} } } }
            """);
    }

    [Fact]
    public async Task The_bundle_that_the_login_names_is_the_one_that_is_served()
    {
        using var game = new StudioClient(server.Url, server.Secret);
        var named = (await game.Login("index77777"))["gameDataBundle"]!;

        var bundle = await (await game.Get(Cloud + named["bundleName"])).Content.ReadAsByteArrayAsync();

        Assert.Equal(named["crc"], Convert.ToHexStringLower(MD5.HashData(bundle)));
        var gameData = (JObject)JObject.Parse(System.Text.Encoding.UTF8.GetString(bundle))["gameData"]!;
        Assert.Equal(36, gameData.Count);
        Assert.Equal("TIER", gameData["improvementTiers"]!["TIER"]!["id"]);
    }

    [Fact]
    public async Task A_player_from_a_lost_server_is_let_in_under_the_old_id()
    {
        using var game = new StudioClient(server.Url, server.Secret);

        (await game.Login("index54321")).AssertHas("""
            {"first_session_of_day":true,"player":{"id_user":"index54321","resources":{"gems":50}}}
            """);

        (await game.Login("index54321")).AssertHas("""{"first_session_of_day":false}""");
        server.Clock.Now += TimeSpan.FromHours(13);
        (await game.Login("index54321")).AssertHas("""{"first_session_of_day":true}""");
    }

    [Fact]
    public async Task Whoever_asks_again_because_the_server_was_slow_gets_the_first_answer()
    {
        const string Registration = """{"version":0.1,"device":"Slow line"}""";
        using var game = new StudioClient(server.Url, server.Secret);
        var last = await Register();
        game.IdempotencyKey = "first";
        server.Clock.Answers.Reset();
        var unheard = game.Call("User/Register", Registration);
        await server.Clock.UntilSomebodyWaits();
        game.GiveUp();
        await Assert.ThrowsAnyAsync<OperationCanceledException>(() => unheard);
        server.Clock.Answers.Set();

        Assert.Equal(last + 1, await Register());
        Assert.Equal(last + 1, await Register());
        game.IdempotencyKey = "second";
        Assert.Equal(last + 2, await Register());
        server.Clock.Now += TimeSpan.FromHours(1);
        Assert.Equal(last + 3, await Register());

        async Task<int> Register() =>
            int.Parse((await game.Call("User/Register", Registration))["player"]!.Value<string>("id_user")!["index".Length..]);
    }

    [Fact]
    public async Task New_players_never_share_an_id()
    {
        using var old = new StudioClient(server.Url, server.Secret);
        using var first = await server.NewPlayer();
        await old.Login($"index{int.Parse(first.Id["index".Length..]) + 2}");

        using var second = await server.NewPlayer();
        using var third = await server.NewPlayer();

        Assert.Equal(4, new[] { old.Id, first.Id, second.Id, third.Id }.Distinct().Count());
    }

    [Fact]
    public async Task An_older_session_stays_good_after_a_new_login_and_a_restart()
    {
        using var player = await server.NewPlayer();
        await player.Call("User/UsePremium", """{"amount":10}""");
        var old = player.Session;
        await player.Login(player.Id);
        Assert.NotEqual(old, player.Session);

        await server.Restart();

        using var again = new StudioClient(server.Url, server.Secret) { Session = old };
        (await again.Call("User/UsePremium", """{"amount":10}""")).AssertHas("""{"player":{"resources":{"gems":30}}}""");
    }

    [Fact]
    public async Task A_refused_payment_takes_nothing()
    {
        using var player = await server.NewPlayer();

        (await player.Call("User/UsePremium", """{"amount":51}""")).AssertRefused(802);

        (await player.Call("User/UsePremium", """{"amount":50}""")).AssertHas("""{"player":{"resources":{"gems":0}}}""");
    }

    /// <param name="steps">Pay or Refund, the transaction, and the gems that are left of 50 at a price of 10.</param>
    [Theory]
    [InlineData("Pay a 40, Pay a 40, Pay b 30")]
    [InlineData("Pay a 40, Pay b 30, Refund a 40, Refund a 40, Refund c 40")]
    [InlineData("Refund a 50, Pay a 50, Refund a 50")]
    public async Task A_payment_is_taken_once_and_refunded_once_in_any_order(string steps)
    {
        using var player = await server.NewPlayer();

        foreach (var step in steps.Split(", ").Select(step => step.Split(' ')))
        {
            var command = step[0] == "Pay" ? "User/UsePremium" : "User/RefundPremium";
            var reply = await player.Call(command, $$"""{"amount":10,"transactionId":"{{step[1]}}"}""");
            Assert.Equal(step[2], (string?)reply["player"]!["resources"]!["gems"]);
        }
    }

    /// <summary>A refund is for what only the game can hand out.</summary>
    [Fact]
    public async Task What_the_account_holds_comes_with_the_charge_once_or_not_at_all()
    {
        using var player = await server.NewPlayer();

        foreach (var step in (string[])["ConvertResource a", "ConvertResource a", "RefundPremium a", "RefundPremium b", "ConvertResource b"])
        {
            var (command, id) = (step.Split(' ')[0], step.Split(' ')[1]);
            await player.Call("User/" + command, $$"""{"resource":"time","amount":55,"transactionId":"{{id}}"}""");
        }

        (await player.Call("Quests/Refresh")).AssertHas("""{"player":{"resources":{"gems":47,"time":55}}}""");
    }

    [Fact]
    public async Task A_refused_claim_is_refused_again_and_a_granted_one_is_confirmed_again()
    {
        using var player = await server.NewPlayer();
        string Claim(string id) => $$"""{"office_name":"RESEARCH_1","office_tier":0,"prize_index":1,"transactionId":"{{id}}"}""";

        for (var round = 0; round < 2; round++)
        {
            (await player.Call("OfficeRoom/ClaimPrize", Claim("a"))).AssertHas("""{"player":{"resources":{"gems":57}}}""");
            (await player.Call("OfficeRoom/ClaimPrize", Claim("b"))).AssertRefused(50001);
        }
    }

    [Fact]
    public async Task Two_videos_whose_claims_come_late_are_both_paid()
    {
        using var player = await server.NewPlayer();
        await player.Call("User/DroneKill");

        await player.Call("User/DroneClaim", """{"transactionId":"a"}""");
        await player.Call("User/DroneClaim", """{"transactionId":"a"}""");

        (await player.Call("User/DroneClaim", """{"transactionId":"b"}""")).AssertHas("""{"player":{"resources":{"gems":56}}}""");
    }

    [Fact]
    public async Task A_prize_of_a_building_is_given_once_and_money_is_left_to_the_game()
    {
        using var player = await server.NewPlayer();
        const string Money = """{"office_name":"RESEARCH_1","office_tier":0,"prize_index":0}""";
        const string Gems = """{"office_name":"RESEARCH_1","office_tier":0,"prize_index":1}""";

        (await player.Call("OfficeRoom/ClaimPrize", Money)).AssertHas("""{"player":{"resources":{"gems":50}}}""");
        (await player.Call("OfficeRoom/ClaimPrize", Gems)).AssertHas("""{"player":{"resources":{"gems":57}}}""");

        (await player.Call("OfficeRoom/ClaimPrize", Money)).AssertRefused(50001);
        (await player.Call("OfficeRoom/ClaimPrize", Gems)).AssertRefused(50001);
    }

    [Fact]
    public async Task A_claimed_quest_is_paid_once_and_never_comes_back()
    {
        using var player = await server.NewPlayer();
        const string Film = """{"quest_group":"NEW_QUEST_GROUP_MAIN","quest_id":"FILM"}""";

        var claimed = await player.Call("Quests/Claim", Film);

        claimed.AssertHas("""
            {"player":{"resources":{"gems":55}},"dynamicData":{"questGroups":{"NEW_QUEST_GROUP_MAIN":{"quests":["SET"]}}}}
            """);
        Assert.Null(claimed["player"]!["resources"]!["gold"]);
        Assert.Equal("""{"gacha":[]}""", claimed["questGachaReward"]!.ToString(Newtonsoft.Json.Formatting.None));
        (await player.Call("Quests/Claim", Film)).AssertRefused(1103);
        Assert.Equal(["SET"], (await player.Login(player.Id))["dynamicData"]!["quests"]!.Children<JProperty>().Select(quest => quest.Name));
    }

    [Fact]
    public async Task The_gems_of_a_video_are_paid_once_for_each_promise()
    {
        using var player = await server.NewPlayer();

        await player.Call("User/DroneKill");
        await player.Call("User/DroneKill");

        (await player.Call("User/DroneClaim")).AssertHas("""{"player":{"resources":{"gems":53}}}""");
        (await player.Call("User/DroneClaim")).AssertHas("""{"player":{"resources":{"gems":53}}}""");
    }

    [Fact]
    public async Task A_save_comes_back_unchanged_from_the_server_and_from_the_cloud()
    {
        using var player = await server.NewPlayer();
        const string Body = "2030-05-01T00:00:00Z+/==";
        var number = player.Id["index".Length..];
        var cloud = $"{number[..1]}/{number[..2]}/{number[..3]}/{number[..4]}/{player.Id}/Save";
        Assert.Equal(404, (int)(await player.Get(Cloud + "index/user_data/" + cloud)).StatusCode);

        await player.Call("Save/SaveData", """{"data_time":"4000","data_name":"Save","body":"older"}""");
        await player.Call("Save/SaveData", $$"""{"data_time":"5000","data_name":"Save","body":"{{Body}}"}""");

        (await player.Call("Save/LoadData", """{"data_name":"Save"}""")).AssertHas($$"""{"result":1,"body":"{{Body}}"}""");
        Assert.Equal(Body, await (await player.Get(Cloud + "index/user_data/" + cloud)).Content.ReadAsStringAsync());
        Assert.Equal(Body, await (await player.Get(Cloud + "index/test_user_data/" + cloud)).Content.ReadAsStringAsync());
        (await player.Login(player.Id)).AssertHas("""{"player":{"data_save_time":5000}}""");
        foreach (var guess in (string[])["cloud/", GameServer.CloudPathFor("another secret")])
            Assert.Equal(404, (int)(await player.Get(guess + "index/user_data/" + cloud)).StatusCode);
    }

    [Theory]
    [InlineData("localhost", 200)]
    [InlineData("[::1]", 200)]
    [InlineData("example.com", 421)]
    public async Task The_server_answers_only_to_the_names_of_this_machine(string host, int status)
    {
        using var http = new HttpClient { DefaultRequestHeaders = { Host = host } };

        Assert.Equal(status, (int)(await http.GetAsync(server.Url + "country", TestContext.Current.CancellationToken)).StatusCode);
    }

    [Theory]
    [InlineData("players.db")]
    [InlineData("index/user_data/1/10/100/1000/index10001/..%2F..%2Fserver.secret")]
    [InlineData("index/user_data/index10001/Save")]
    [InlineData("index/user_data/Save")]
    [InlineData("")]
    public async Task The_cloud_holds_nothing_but_saves_and_game_data(string path)
    {
        using var player = await server.NewPlayer();

        Assert.Equal(404, (int)(await player.Get(Cloud + path)).StatusCode);
    }

    [Fact]
    public async Task A_linked_member_leads_to_the_account_until_it_is_moved_on_purpose()
    {
        using var first = await server.NewPlayer();
        using var second = await server.NewPlayer();
        const string Link = """{"id":"g-42","idUser":"x","socialNetwork":"GooglePlay"}""";
        await first.Call("User/UpdateLink", Link);

        (await second.Call("User/CheckLink", """{"id":"g-42"}"""))
            .AssertHas($$$"""{"player":{"id_user":"{{{first.Id}}}"},"playerLevel":0}""");
        (await second.Call("User/UpdateLink", Link)).AssertRefused(1901);

        await second.Call("User/UpdateLink", Link.Replace("}", ""","forceOverride":true}"""));
        (await first.Call("User/CheckLink", """{"id":"g-42"}""")).AssertHas($$$"""{"player":{"id_user":"{{{second.Id}}}"}}""");
        Assert.Empty((await first.Login(first.Id))["player"]!["social_network_data"]!);
    }

    [Fact]
    public async Task The_country_is_always_answered()
    {
        using var game = new StudioClient(server.Url, server.Secret);

        var reply = await game.Get("country");

        Assert.Equal(200, (int)reply.StatusCode);
        Assert.Matches("^[A-Z]{2}$", (string?)JObject.Parse(await reply.Content.ReadAsStringAsync())["countryCode"]);
    }
}
