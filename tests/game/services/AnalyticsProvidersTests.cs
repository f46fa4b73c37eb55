/*
 * Sends analytics events through the container's IAnalyticsProvider and compares the journal lines
 * that the services write to a temporary folder. The constructor builds a TestStage from the
 * analytics installer and the Settings module, which points the journal at that folder. Tests then
 * send events and call Read(), which finishes pending file work before parsing the journal.
 * Start-up writes lines of its own, so a test that initializes first has to skip or expect them.
 * The app provider's refusals and the developers' log text are checked directly, without the
 * stage.
 */
using System.Text.RegularExpressions;
using Autofac;
using NSubstitute;
using Orvanta.Core.Analytics;
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.Game;
using static Orvanta.Core.Analytics.VideoAdEvent.VIDEO_AD_EVENT_ACTION;

namespace Orvanta.Game.Tests.Services;

public sealed class AnalyticsProvidersTests : IDisposable
{
    /// <summary>
    /// Maps a case name to an event, the answer expected from SendEvent and the journal lines in
    /// writing order. The answer doesn't follow from the lines: "resource" writes a gameplay line
    /// yet returns false, and "level" writes nothing. Names differ by service: "gem pack &amp;
    /// more" becomes "gempackAndmore" for gameplay and app but stays whole for social and
    /// attribution, and "gems_2" is journaled as "gems". Custom fields of a design event and the
    /// name of an error event leave no trace, and the undefined severity 9 is written as "error".
    /// </summary>
    static readonly Dictionary<string, (IEvent Event, bool IsTaken, string[] Lines)> cases = new()
    {
        ["design"] = (new DesignEvent("Success", new Dictionary<string, string> { ["not"] = "sent" }, ["Social", "Games"]), true,
            ["gameplay design Social:Games:Success"]),
        ["design with a value"] = (new DesignEvent("Stars", Value: 3), true, ["gameplay design Stars {value:3.0}"]),
        ["purchase"] = (new BusinessEvent("Pack", "gem pack & more", 4.99f, "$4.99", "USD", "Shop"), true,
        [
            "gameplay business {currency:USD,amount:498,itemType:Pack,itemId:gempackAndmore,cartType:Shop}",
            "app event BUSSINESS_Pack_gempackAndmore",
            "social purchase {amount:4.99,currency:USD,parameters:"
                + "{fb_num_items:1,fb_content_type:Pack,fb_content_id:gem pack & more,fb_currency:USD}}",
            "attribution event af_purchase "
                + "{af_content_type:Pack,af_content_id:gem pack & more,af_currency:USD,af_quantity:1,af_revenue:4.99}",
        ]),
        ["resource"] = (new ResourceEvent(ResourceEvent.EType.Substraction, "Shop", "BOX", 5, "gems_2"), false,
            ["gameplay resource sink {currency:gems,amount:5,itemType:Shop,itemId:BOX}"]),
        ["error"] = (new ErrorEvent("NOT_SENT", (ErrorEvent.ESeverity)9, "Cut!"), true, ["gameplay error error {message:Cut!}"]),
        ["video printed"] = (new VideoAdEvent(Printed, "SHOP", "Net"), true,
            ["gameplay design Printed:SHOP:VIDEO", "app event AD_IMPRESSION"]),
        ["video seen"] = (new VideoAdEvent(Saw, "SHOP", "Net"), true,
            ["gameplay design Saw:Net:SHOP:VIDEO", "app event V_Saw_Net_SHOP_VIDEO"]),
        ["video canceled"] = (new VideoAdEvent(Cancelled, "SHOP", "Net"), true,
            ["gameplay design Cancelled:SHOP:VIDEO", "app event V_Cancelled_SHOP_VIDEO"]),
        ["no more videos"] = (new VideoAdEvent(MaxVideos, "SHOP", "Net"), true,
            ["gameplay design MaxVideos:Statistics:VIDEO", "app event V_MaxVideos_Stat_VIDEO"]),
        ["ad watched"] = (new AdWatchEvent("Watch", "USD", .000123456, "exact", "Net", "ES", "a", "v"), true,
        [
            "app event Watch "
                + "{currency:USD,value:0.000123456,source:exact,ad_network_click_id:Net,location:ES,item_id:a,item_location_id:v}",
            "attribution event Watch {af_currency:USD,af_revenue:0.00012,Precision:exact,AdNetwork:Net,Country:ES}",
        ]),
        ["ad shown"] = (new AdImpressionEvent("Shown", "p", "s", "u", "f", "USD", .5), true,
            ["app event Shown {ad_platform:p,ad_source:s,ad_unit_name:u,ad_format:f,currency:USD,value:0.5}"]),
        ["checkout"] = (new CheckoutInitiatedEvent("Pack", "P1", 2.5f, "USD"), true,
        [
            "social event fb_mobile_initiated_checkout {value:2.5,parameters:"
                + "{fb_num_items:1,fb_content_type:Pack,fb_content_id:P1,fb_currency:USD,fb_payment_info_available:1}}",
        ]),
        ["tutorial"] = (new TutorialCompletionEvent("T1"), false,
            ["app event TUTORIAL_COMPLETE", "social event fb_mobile_tutorial_completion {parameters:{fb_success:1,fb_content_id:T1}}"]),
        ["rating"] = (new RateEvent(5, 4), true,
        [
            "social event fb_mobile_rate {value:4.0,parameters:{fb_content_type:APP_RATE,fb_content_id:APP_RATE,fb_max_rating_value:5.0}}",
            "attribution event af_rate {af_rating_value:4,af_content_type:APP_RATE,af_content_id:APP_RATE,af_max_rating_value:5}",
        ]),
        ["achievement"] = (new AchievementUnlockedEvent("Hit"), false,
            ["social event fb_mobile_achievement_unlocked {parameters:{fb_description:Hit}}"]),
        ["level"] = (new LevelAchievedEvent(2, 10), false, []),
        ["share"] = (new SocialShareEvent("Hit"), true, ["attribution event af_share {af_description:Hit}"]),
        ["invite"] = (new SocialInviteEvent("Come"), true, ["attribution event af_invite {af_description:Come}"]),
        ["login"] = (new LoginEvent(), true, ["attribution event af_login {}"]),
        ["push"] = (new OpenedFromPushNotificationEvent(), true, ["attribution event af_opened_from_push_notification {}"]),
    };

    readonly string folder = Directory.CreateTempSubdirectory("kinetra-analytics-").FullName;
    readonly TestStage stage;

    /// <summary>
    /// xUnit creates a new instance for every test case, so no case sees the folder, container or
    /// journal of another.
    /// </summary>
    public AnalyticsProvidersTests() => stage = new TestStage(new DIAnalyticsControllerInstaller(), new Settings(folder));

    /// <summary>
    /// Hands out only the names, which xUnit can show and serialize; the test looks the event
    /// itself up in the table.
    /// </summary>
    public static TheoryData<string> Cases => [.. cases.Keys];

    /// <summary>
    /// Resolved anew at each use, so the tests rely on the container returning the same provider:
    /// an Initialize() through one call must count for a SendEvent() through the next.
    /// </summary>
    IAnalyticsProvider Analytics => stage.Services.Resolve<IAnalyticsProvider>();

    public void Dispose()
    {
        // The stage has to go first, so that it no longer works with files in the folder when that
        // is deleted.
        stage.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Theory]
    [MemberData(nameof(Cases))]
    public void Each_service_gets_an_event_under_its_own_names(string name)
    {
        var (sent, isTaken, lines) = cases[name];
        // Without this the app provider refuses every event, and the cases with app lines would
        // fail.
        Analytics.Initialize();
        stage.Services.Resolve<IAppAnalyticsService>().EnableCollection();
        // Counted after the start, because Initialize() has already written lines such as
        // "gameplay start" that don't belong to the event.
        var before = Read().Count;

        Assert.Equal(isTaken, Analytics.SendEvent(sent));
        Assert.Equal(lines, Read().Skip(before));
    }

    /// <summary>
    /// The first Resume() comes before Initialize() and leaves no line, since the journal begins
    /// with "gameplay start". Initialize() then writes three lines, one of them a social
    /// activation, and the second Resume() adds the other activation.
    /// </summary>
    [Fact]
    public void The_start_repairs_currency_names_and_every_return_is_an_activation()
    {
        Analytics.Resume();
        Assert.False(Analytics.SendEvent(new LevelAchievedEvent(1, 1)));
        Analytics.Initialize();
        Analytics.Resume();

        Assert.Equal(["gameplay start", "social activation", "attribution start", "social activation"], Read());
        // The settings list "coins" and "coins1". The digit is removed from the second name, and
        // the resulting duplicate is kept.
        Assert.Equal(["coins", "coins"], stage.Services.Resolve<IGameplayAnalyticsService>().ResourceCurrencies);
    }

    /// <summary>
    /// A message of 8192 characters passes whole, while one of 8193 is cut to 8191, one below the
    /// longest length that passes.
    /// </summary>
    [Theory]
    [InlineData(8192, 8192)]
    [InlineData(8193, 8191)]
    public void A_long_error_is_shortened_in_the_event_itself(int length, int left)
    {
        var error = new ErrorEvent("LONG", ErrorEvent.ESeverity.Warning, new string('x', length));
        Analytics.SendEvent(error);

        // Reads the sent object again: the provider shortens the event's own Message, so the
        // caller sees the change too. As nothing was initialized, the journal holds just the error
        // line.
        Assert.Equal(left, error.Message.Length);
        Assert.Equal([$"gameplay error warning {{message:{error.Message}}}"], Read());
    }

    [Fact]
    public void The_app_provider_refuses_before_its_start_and_when_its_service_fails()
    {
        var service = Substitute.For<IAppAnalyticsService>();
        var provider = new AppAnalyticsProvider(service);
        Assert.False(provider.SendEvent(new DesignEvent("Early")));

        provider.Initialize();
        // Set up after the start and for this one name, so "Later" still goes through. The
        // exception must not reach the caller but turn into a false answer.
        service.When(each => each.LogEvent("TUTORIAL_COMPLETE")).Throw<InvalidOperationException>();
        Assert.True(provider.SendEvent(new DesignEvent("Later")));
        Assert.False(provider.SendEvent(new TutorialCompletionEvent("T1")));
    }

    /// <summary>
    /// The log text stays closer to the event than the journal does: categories are joined by
    /// slashes, the unsent field "not:sent" is shown, "gems_2" keeps its suffix and a subtraction
    /// of 5 reads -5. An event without a description, such as the login, gives null.
    /// </summary>
    [Theory]
    [InlineData("design", "#Analytics# [Design -> Social/Games/Success]\nnot:sent")]
    [InlineData("design with a value", "#Analytics# [Design -> Stars]\n3")]
    [InlineData("resource", "#Analytics# [Resource -> -5 gems_2 in BOX (Shop)")]
    [InlineData("login", null)]
    public void Developers_read_events_in_the_log(string name, string? line) =>
        Assert.Equal(line, EditorAnalyticsProvider.Describe(cases[name].Event));

    [Fact]
    public void The_journal_keeps_the_latest_lines_within_two_files()
    {
        // Writes about a million characters, 200 names of some 5000 each, to make the journal pass
        // its size limit and start over in another file.
        for (var i = 0; i < 200; i++)
            Analytics.SendEvent(new DesignEvent(new string('x', 5000) + i));

        // The newest event must be the last line of the current file, whatever older lines were
        // dropped.
        Assert.EndsWith("x199", Read()[^1]);
        Assert.Equal(2, Directory.GetFiles(folder).Length);
        Assert.All(new DirectoryInfo(folder).GetFiles(), file => Assert.InRange(file.Length, 1, AnalyticsJournal.SizeLimit));
    }

    [Fact]
    public void A_journal_that_cannot_be_written_disturbs_nobody_and_goes_on_later()
    {
        // A directory under the journal's name makes it impossible to open a file there.
        var obstacle = Directory.CreateDirectory(Path.Combine(folder, AnalyticsJournal.FileName));
        Analytics.SendEvent(new DesignEvent("Lost"));
        // Read() also finishes pending file work, so the attempt to write "Lost" is over before
        // the obstacle goes. Otherwise that event could still reach the journal.
        Assert.Empty(Read());

        // Deletes only an empty directory and would throw if anything had been written into it.
        obstacle.Delete();
        Analytics.SendEvent(new DesignEvent("Kept"));
        Assert.Equal(["gameplay design Kept"], Read());
        Assert.Empty(stage.Log);
    }

    [Fact]
    public void A_first_session_with_a_film_is_in_the_journal_without_anything_secret()
    {
        using var studio = new OpenedStudio();
        var player = new Playtester(studio);
        player.StartFilm();
        studio.PlayUntil(() => studio.Film.IsRecording);
        player.FinishFilmForGems();
        player.HoldPremiere();
        player.Wait(2);

        var lines = studio.ReadJournal();
        // Lists chosen lines of the session in their expected order. Amounts are left out, as the
        // comparison removes them.
        string[] story =
        [
            "gameplay start",
            "gameplay design Social:Google Play Game Services:Authentication:Success",
            "app event login",
            "gameplay design Server:Calls:Success:USER_REGISTER",
            "gameplay resource source {currency:gems,itemType:START,itemId:START}",
            "social event fb_mobile_complete_registration {}",
            "attribution event af_complete_registration {}",
            "gameplay resource sink {currency:Money,itemType:FilmCreation,itemId:Money}",
            "gameplay design Server:Calls:Success:USER_USEPREMIUM",
            "gameplay resource source {currency:Money,itemType:InstantEarnings,itemId:Money}",
            "gameplay resource source {currency:IdeaPoints,itemType:FilmRelease,itemId:IdeaPoints}",
        ];
        // Cuts "amount:5," and the like, then drops lines that aren't in the story. Equality
        // therefore demands each listed line once and in this order, while other lines may stand
        // between them.
        Assert.Equal(story, lines.Select(line => Regex.Replace(line, @"amount:\d+,", "")).Where(story.Contains));
        Assert.DoesNotContain(lines, line => line.Contains(studio.Server.Account.Player.id_user) || line.StartsWith("gameplay error"));
    }

    List<string> Read()
    {
        stage.Engine.Files.Finish();
        return Journal.Read(folder);
    }

    /// <summary>
    /// Supplies the options and settings that the installer's services need. The two currency names
    /// are there for the test of their repair.
    /// </summary>
    sealed class Settings(string folder) : Module
    {
        protected override void Load(ContainerBuilder builder)
        {
            builder.RegisterInstance(new GameOptions { DataFolder = folder, ServerUrl = "" });
            builder.RegisterInstance(new AnalyticsSettings { resourceCurrencies = ["coins", "coins1"] });
            builder.RegisterInstance(new AttributionSettings());
        }
    }
}
