/*
 * Checks the support provider against a substituted library, and the game's own help pages in a
 * running studio. The first two tests build a SupportProvider by hand, drive it through its
 * screens or through push events, and count the calls that reach the library. The third clicks its
 * way from the settings to the help menu, and ShownPage tells which page is visible there.
 */
using NSubstitute;
using Orvanta.Core;
using Orvanta.Core.Push;
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Modules.Support;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.Services;

public sealed class SupportTests
{
    readonly ISupportLibrary library = Substitute.For<ISupportLibrary>();
    readonly IPushService push = Substitute.For<IPushService>();
    readonly MemoryPreferences preferences = new();

    [Fact]
    public void The_player_is_logged_in_anew_before_every_screen()
    {
        using var provider = CreateProvider();
        // No token is stored yet, so creating the provider registers none; the two registrations
        // counted below belong to the two screens.
        library.DidNotReceiveWithAnyArgs().RegisterDeviceToken("");
        preferences.SetString("last_token", "t1");

        provider.ShowFAQS();
        provider.ShowFAQS("SHOP");

        // One installation and one login come from creating the provider and one more from each of
        // the two screens, which makes three.
        library.Received(3).Install("key", "", "", Arg.Is<IReadOnlyDictionary<string, object>>(options =>
            options.Count == 9 && Equals(options["enableLogging"], "yes") && Equals(options["screenOrientation"], 1)));
        library.Received(3).Login(new SupportUser("index7", "index7"));
        library.Received(2).RegisterDeviceToken("t1");
        library.Received(1).ShowFAQs(Arg.Is<IReadOnlyDictionary<string, object>>(options =>
            options.Count == 9 && Equals(options["enableContactUs"], "after_viewing_faqs") && Equals(options["requireEmail"], "no")));
        library.Received(1).ShowFAQSection("SHOP", Arg.Any<IReadOnlyDictionary<string, object>>());
    }

    [Theory]
    [InlineData("origin", "desk", 1)]
    [InlineData("origin", "shop", 0)]
    [InlineData("title", "desk", 0)]
    public void Only_its_own_push_messages_reach_the_library_and_none_after_the_scene(string key, string value, int handled)
    {
        library.PushOrigin.Returns("desk");
        // Not a using declaration, because the test disposes of the provider halfway to show that
        // it stops listening.
        var provider = CreateProvider();
        var message = new Dictionary<string, string> { [key] = value };

        Push();
        provider.Dispose();
        Push();

        // The argument is ignored here. Two messages are raised, but the second comes after
        // Dispose, so even a fitting one is handled once.
        library.ReceivedWithAnyArgs(handled).HandlePushNotification(null!);
        library.Received(1).RegisterDeviceToken("t2");

        void Push()
        {
            push.TokenReceived += Raise.Event<Action<string>>("t2");
            push.MessageReceived += Raise.Event<Action<IReadOnlyDictionary<string, string>>>(message);
        }
    }

    [Theory]
    [InlineData("EN")]
    [InlineData("ES")]
    public void The_settings_lead_to_help_pages_that_fit_every_window(string language)
    {
        using var studio = new OpenedStudio();
        var player = new Playtester(studio);
        studio.Game.Engine.Texts.SetLanguage(language);
        player.Click("SettingsButton");
        // SaveWideAndTall returns what didn't fit, so an empty result is the pass.
        Assert.Empty(player.SaveWideAndTall("settings-" + language));

        player.Click("SupportButton");
        foreach (var page in studio.Game.Get<HelpSettings>().pages)
        {
            player.Click("Tab_" + page.id);
            Assert.Equal(page.id, ShownPage(studio));
            Assert.Empty(player.SaveWideAndTall($"help-{page.id}-{language}"));
        }

        player.GoBack();
        Assert.IsType<SettingsPopup>(studio.Game.Get<KinetraUISystem>().CurrentMenu);
        player.Click("SupportButton");
        // The loop above ended on the last page, yet reopening from the settings starts at
        // CONTROLS again.
        Assert.Equal("CONTROLS", ShownPage(studio));
        player.GoBack();
        // Asking for a conversation opens the same menu at another page, GAME.
        studio.Game.Get<IHelpSystem>().ShowConversation();
        player.Wait(1);
        Assert.Equal("GAME", ShownPage(studio));
    }

    /// <summary>
    /// Single throws unless exactly one page is visible, so this also catches two pages lying on
    /// top of each other.
    /// </summary>
    static string ShownPage(OpenedStudio studio) =>
        studio.Game.Get<HelpMenu>().Object.GetAllInChildren<HelpPage>().Single(page => page.IsVisible).Content.id;

    SupportProvider CreateProvider() =>
        new(new UserModel { id_user = "index7" }, new SupportSettings { _apiKey = "key" }, library, push, preferences);
}
