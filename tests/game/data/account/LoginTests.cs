/*
 * Plays registrations and logins against a fake server and checks what the game knows afterwards.
 * The server's reply names a file of design data and its checksum. That data comes from the copy
 * kept under gdf, from the file itself or, failing both, from GameData/Refresh. Enter runs a call
 * in the studio and notes its outcome in heard, next to the event of the loaded user. The
 * preferences last through a test, so a Login after a Register acts as the next start.
 */
using orvanta.corebase.user.events;
using orvanta.security;
using Orvanta.Core;
using Orvanta.Core.Analytics;
using Orvanta.Core.Server;

namespace Orvanta.Game.Tests.Data.Account;

public sealed class LoginTests : IDisposable
{
    const string Bundle = """{"gameData":{"resources":{"gems":{"id":"gems","premium":true},"builder":{"id":"builder"}}}}""";

    readonly MemoryPreferences preferences = new();
    readonly TestStudio studio;
    readonly List<string> heard = [];

    public LoginTests()
    {
        studio = new TestStudio(preferences: preferences);
        studio.Bus.Subscribe<EventUserLoaded>(_ => heard.Add("user loaded"));
        // The server as it normally answers. Tests that need another one replace this before they
        // enter.
        studio.Web.Answer = Answer;
    }

    /// <summary>
    /// The checksum is worked out from Bundle with the game's own signer, so a changed Bundle still
    /// fits its reply. Replace puts it in because the many braces of the json would clash with
    /// interpolation.
    /// </summary>
    static string Reply => """
        {"result":1,"errorCode":99,"session":"s1","time_reference":1000000,"first_session_of_day":false,
         "gameDataBundle":{"bundleName":"data.json","crc":"CRC"},
         "player":{"id_user":"index1234","resources":{"gems":50,"builder":0}},
         "dynamicData":{"main_player":{"id":"MAIN_PLAYER-index1234","level":3}},
         "rankingData":{"rankings":{"all":{"position":7}}}}
        """.Replace("CRC", new CallSecuritySigner(new CoreServerSettings()).Md5(Bundle));

    public void Dispose() => studio.Dispose();

    /// <summary>
    /// Whatever is not listed gets no answer, so a question nobody expected looks like a dead
    /// network.
    /// </summary>
    static WebReply Answer(string question) => question switch
    {
        "User/Register" or "User/Login" => new(false, 200, Reply),
        "http://cloud/data.json" => new(false, 200, Bundle),
        _ => FakeWeb.NoAnswer,
    };

    void Enter(Action<Action, Action<int, int>, GeoIpResult> enter) => studio.Play(() =>
        enter(() => heard.Add("ok"), (result, code) => heard.Add($"fail {result}/{code}"), new GeoIpResult { countryCode = "ES" }));

    void Register() => Enter(studio.Get<ICallUserController>().Register);

    void Login() => Enter(studio.Get<ICallUserController>().Login);

    [Fact]
    public void A_registration_fills_all_that_the_game_knows_and_is_remembered()
    {
        Register();

        Assert.Equal(["ok", "user loaded"], heard);
        Assert.Equal("index1234", studio.Get<IGameStaticModel>().LocalUserId);
        Assert.Equal("s1", studio.Get<CoreServerSettings>().session);
        Assert.Equal("gems", studio.Get<IGameStaticModel>().GetPremiumResourceId());
        Assert.Equal(7, studio.Get<IRankingController>().GetRanking("all")!.position);
        var level = studio.Get<IGameDynamicModel>().GetMainCharacter()!.level;
        Assert.Equal((50, 3), (studio.Get<UserController>().GetResourceAmount("gems"), level));
        // The reply says false, but a registration counts as the first session of the day all the
        // same.
        Assert.True(studio.User.isfirstSessionOfDay);
        // The 50 gems are reported as a starting amount, while the builder at 0 gives no event.
        Assert.Equal(
            [new ResourceEvent(ResourceEvent.EType.Addition, "START", "START", 50, "gems"), new CompleteRegistrationEvent()],
            studio.Analytics.Events.Where(each => each is ResourceEvent or CompleteRegistrationEvent));
        Assert.Contains("\"lang\":\"EN\",\"country\":\"ES\"", studio.Web.Forms[0][0].Value);
    }

    [Fact]
    public void The_next_login_takes_the_design_data_from_this_computer()
    {
        Register();
        // With the model emptied, the resources seen below can only come from the login. Emptying
        // Asked leaves just the login's own questions to compare.
        studio.Get<IGameStaticModel>().Clear();
        studio.Web.Asked.Clear();

        Login();

        Assert.Equal(["User/Login"], studio.Web.Asked);
        // Forms was not emptied with Asked: index 0 is still the registration and 1 is the login.
        Assert.Contains("\"id_user\":\"index1234\"", studio.Web.Forms[1][0].Value);
        Assert.Equal(["gems", "builder"], studio.Get<IGameStaticModel>().Resources);
        Assert.False(studio.User.isfirstSessionOfDay);
    }

    [Theory]
    [InlineData(200, "<html>not found</html>")]
    [InlineData(0, "")]
    public void Without_the_file_the_server_itself_gives_the_design_data(int status, string text)
    {
        // The file is either a page that is no design data or not reachable at all. The gold is
        // not in Bundle, so finding it proves that the refresh was used.
        studio.Web.Answer = question => question switch
        {
            "http://cloud/data.json" => new WebReply(status == 0, status, text),
            "GameData/Refresh" => new WebReply(false, 200, """{"result":1,"gameData":{"resources":{"gold":{"id":"gold"}}}}"""),
            _ => Answer(question),
        };

        Login();

        Assert.Equal(["ok", "user loaded"], heard);
        Assert.Equal(["gold"], studio.Get<IGameStaticModel>().Resources);
        // Data that came by this way is not kept as a copy.
        Assert.Equal("", preferences.GetString("gdf"));
    }

    [Fact]
    public void Without_any_design_data_the_login_fails()
    {
        // Only the registration is answered, so both the file and the refresh stay silent.
        studio.Web.Answer = question => question == "User/Register" ? Answer(question) : FakeWeb.NoAnswer;

        Register();

        Assert.Equal(["fail 0/5"], heard);
        // The server did accept the player, but without design data no user is taken over.
        Assert.Equal("", studio.Get<IGameStaticModel>().LocalUserId);
        Assert.Equal(3, studio.Web.Asked.Count(question => question == "http://cloud/data.json"));
        Assert.Contains(studio.Log, line => line.StartsWith("FATAL ERROR: Unable to download gameData bundle http://cloud/data.json"));
    }

    [Fact]
    public void A_refused_login_never_registers()
    {
        // This reply serves every question, so an attempt to register after the refusal would show
        // in Asked.
        studio.Web.Reply("""{"result":2,"errorCode":12}""");

        Login();

        Assert.Equal(["fail 2/12"], heard);
        Assert.Equal(["User/Login"], studio.Web.Asked);
    }

    [Fact]
    public void A_damaged_copy_on_this_computer_is_fetched_anew()
    {
        Register();
        // The added space leaves the json readable, so only the checksum can tell that the copy
        // has changed.
        preferences.SetString("gdf", Bundle + " ");
        studio.Web.Asked.Clear();

        Login();

        Assert.Equal(["User/Login", "http://cloud/data.json"], studio.Web.Asked);
        Assert.Contains(studio.Log, line => line.StartsWith("GameData cache file wrong CRC. Local="));
        Assert.Equal(Bundle, preferences.GetString("gdf"));
    }
}
