/*
 * Opens the in-game editor with a long press, moves through its menus and uses their fields,
 * pickers and buttons. The constructor starts watching for errors before a test acts, and tests
 * that care inspect the shared list at their end. Open is the usual way in: it holds the pointer
 * long enough to show the editor and then clicks a menu by name.
 */
using NSubstitute;
using orvanta.gameeditor;
using Orvanta.Core;
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Services;

namespace Orvanta.Game.Tests.DevTools;

public sealed class GameEditorTests : IDisposable
{
    readonly OpenedStudio studio = new(isDevelopment: true);
    readonly Playtester player;
    readonly List<string> errors;

    public GameEditorTests() => (player, errors) = (new Playtester(studio), studio.WatchErrors());

    /// <summary>
    /// Fetched from the static instance at each use, so it is whichever editor currently holds that
    /// place.
    /// </summary>
    static GameEditor Editor => GameEditor.instance!;

    public void Dispose() => studio.Dispose();

    /// <summary>
    /// A drift of 1 still counts as holding still, a drift of 2 doesn't. Holding for 2.5 seconds
    /// must not toggle the editor shut again.
    /// </summary>
    [Theory]
    [InlineData(.8f, 0, false)]
    [InlineData(1.2f, 1, true)]
    [InlineData(2.5f, 0, true)]
    [InlineData(1.2f, 2, false)]
    public void A_press_held_still_for_a_second_opens_the_editor_once(float seconds, float drift, bool opens)
    {
        studio.HoldPointer(seconds, drift);

        Assert.Equal(opens, studio.Shows("CoreServer"));
        // The point (600, 44) belongs to the editor only while it is open, and (100, 45) not even
        // then.
        Assert.Equal((opens, false), (Editor.InGameEditor(600, 44), Editor.InGameEditor(100, 45)));
    }

    [Fact]
    public void The_way_back_leads_through_the_menus_that_were_left()
    {
        Open("Player");
        studio.ClickControl("TestUI");
        studio.ClickControl("TestUI2");
        studio.ClickControl("Back");
        Assert.Contains("GameSceneController", studio.ShownTexts);

        // A name without a menu is logged as one error and must not break the way back: two steps
        // later Player is open again.
        Editor.PushMenu("Nowhere");
        Editor.GoBack();
        Editor.GoBack();
        Assert.Equal("Player", Editor.GetCurrentMenu()?.name);
        Assert.Equal("The editor has no menu named \"Nowhere\".", Assert.Single(errors));

        // Clicking the name of the menu that is already open closes it, so none is selected.
        studio.ClickControl("Player");
        Assert.False(Editor.isMenuSelected);
    }

    [Fact]
    public void Only_the_open_menu_is_enabled()
    {
        var menu = Substitute.For<IGameEditorMenu>();
        menu.name.Returns("Mine");
        Editor.RegisterMenu(menu);
        // A name can be registered only once.
        Assert.Throws<ArgumentException>(() => Editor.RegisterMenu(menu));

        Editor.PushMenu("Mine");
        Editor.PushMenu("TestUI");
        // Pushing TestUI disabled the first menu, and taking TestUI off again must enable it a
        // second time.
        Editor.PopMenu();

        Received.InOrder(() =>
        {
            menu.Enable();
            menu.Disable();
            menu.Enable();
        });
    }

    [Fact]
    public void A_second_editor_removes_itself()
    {
        var (first, second) = (Editor, new GameEditor());
        // The newcomer finds the instance taken and removes itself within the short wait, without
        // an error.
        studio.Game.Engine.Scenes.Lasting.Add(new SceneObject { second });
        player.Wait(.2f);

        Assert.False(second.IsAlive);
        Assert.Same(first, Editor);
        Assert.Empty(errors);
    }

    [Fact]
    public void Fields_keep_what_can_be_read_of_a_text()
    {
        // The cases build on each other, since a text that can't be read leaves the value before
        // it. Thus "12a3" loses its letter and gives 123, which then survives both the empty text
        // and "5-3". A float field drops the minus sign, and ".." leaves the 1.5 from the case
        // before.
        Open("TestUI");
        (string Field, string Typed, string Kept)[] cases =
        [
            ("IntField", "12a3", "123"), ("IntField", "", "123"), ("IntField", "5-3", "123"), ("IntField", "-4", "-4"),
            ("FloatField", "0", ".0"), ("FloatField", "-1.5", "1.5"), ("FloatField", "..", "1.5"), ("TextField", "a b", "a b"),
        ];

        foreach (var (field, typed, kept) in cases)
        {
            studio.Write(field, typed);
            Assert.Equal(kept, studio.TextOf(field));
        }
    }

    [Fact]
    public void A_picker_closes_on_the_name_that_is_picked()
    {
        Open("TestUI");
        studio.ClickControl("Toggle");
        studio.ClickControl("▷ Collapsible");
        studio.ClickControl("Value1");
        player.SaveWideAndTall("editor");
        studio.ClickControl("Value3");

        // A picker that was still open would add its other names to this list.
        Assert.Equal(["Value3", "Value1"], studio.ShownTexts.Where(text => text.StartsWith("Value")));
        Assert.True(studio.Game.Engine.FindOnScreen("Toggle").Get<Toggle>()!.IsOn);
    }

    [Fact]
    public void The_echo_tells_whether_the_server_answers()
    {
        Open("CoreServer");
        Assert.Contains("Not sent", studio.ShownTexts);
        player.Click("Echo");
        Assert.Contains("echo success", studio.ShownTexts);

        // The success text is still on show from the first press, so the label really has to
        // change once the server is away.
        studio.Server.IsAway = true;
        player.Click("Echo", 5);
        Assert.Contains("echo fail", studio.ShownTexts);
    }

    [Fact]
    public void A_product_is_bought_past_the_shop()
    {
        var (gems, product) = (studio.Gems, studio.Game.Get<IGameStaticModel>().GetInApp("GEMS_POUCH")!);
        studio.AnswerCheckouts(answer: null);
        Open("InApp");
        studio.ClickControl("▷ InApps");

        // The button's label joins the product's code and its id, which is why the product is
        // looked up first.
        studio.ClickControl($"{product.code}(GEMS_POUCH)");
        player.Wait(2);

        Assert.Contains("InApp success", studio.ShownTexts);
        Assert.Contains("inapp result: SUCCESS", studio.Game.Log);
        Assert.Equal(gems + product.amount1, studio.Gems);
    }

    [Fact]
    public void The_game_restarts_as_a_new_player_and_again_as_the_old_one()
    {
        // Both ids are noted before registering, because the new player replaces them in the
        // running game.
        var (localId, userId) = (studio.Game.Get<IGameStaticModel>().LocalUserId, UserId());
        Open("Player");

        Restart("Register");
        Assert.NotEqual(userId, UserId());
        studio.Write("LocalUserId", localId);
        Restart("Relogin");

        Assert.Contains("ID: " + userId, studio.ShownTexts);
        // Restarting may log this one sync error, any number of times or not at all. Other errors
        // fail the test.
        Assert.All(errors, error => Assert.Equal("Sync Error event received", error));

        // Asks the game anew at each call, since a restart changes the user.
        string UserId() => studio.Game.Get<UserModel>().id_user;

        void Restart(string button)
        {
            player.Click(button);
            studio.WaitUntilOpen();
        }
    }

    void Open(string menu)
    {
        // Longer than the one second needed, and without drift.
        studio.HoldPointer(1.2f);
        studio.ClickControl(menu);
    }
}
