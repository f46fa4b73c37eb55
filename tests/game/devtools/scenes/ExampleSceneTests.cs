/*
 * Tests the example scene's menus, from the navigation menu to the samples, the level list and the
 * settings. Stack lists the names of the open menus with the topmost first, so a sample opened
 * from the navigation menu comes before it. Keys go through Press, which also steps a frame, and
 * clicks go through the player.
 */
using Orvanta.Core;
using Orvanta.Walk.Tests;
using Ovranta.Game;

namespace Orvanta.Game.Tests.DevTools;

public sealed class ExampleSceneTests() : PlayedScene("example")
{
    const string Navigation = "ExampleNavigationMenu";

    IEnumerable<string> Stack => Studio.Game.Get<UISystem>().MenusStack.Select(menu => menu.Object.Name);

    [Fact]
    public void Key_1_brings_the_navigation_menu_back_once_and_only_while_the_game_plays()
    {
        var gameplay = Engine.Scenes.Find<ExampleGameplaySystem>()!;
        Assert.True(gameplay.IsInitialized && Studio.Game.Get<UISystem>().mainMenu.IsVisible);
        Press(Key.One);
        Assert.Equal([Navigation], Stack);
        Assert.Empty(Player.SaveWideAndTall("scene-example"));

        // Going back empties the stack, so a menu found after the next key press could only have
        // been opened by that press, which the paused game must ignore.
        Player.GoBack();
        gameplay.Pause();
        Press(Key.One);
        Assert.Empty(Stack);

        gameplay.Resume();
        Press(Key.One);
        Assert.Equal([Navigation], Stack);
    }

    [Theory]
    [InlineData("GachaButton", "ExampleGachaMenu", "5000")]
    [InlineData("SalesButton", "ExampleSalesMenu", "SAMPLE_SALE")]
    public void The_navigation_menu_opens_the_samples_again_and_again(string button, string menu, string text)
    {
        // The second round shows that a menu closed with GoBack can be opened again and does not
        // fill its labels twice, since Assert.Single wants the text exactly once.
        for (var round = 0; round < 2; round++)
        {
            Player.Click(button);
            Assert.Equal([menu, Navigation], Stack);
            Assert.Single(TextsOf(menu), text);
            Player.GoBack();
        }
    }

    [Fact]
    public void The_level_list_has_a_thousand_rows_in_a_few_cells_and_enters_the_level()
    {
        Player.Click("LevelsButton");
        var (menu, list) = (Engine.Scenes.Find<LevelMenu>()!, Engine.Scenes.Find<RecyclingList>()!);
        Assert.Equal("Level 0", TextsOf("LevelCell")[0]);
        Assert.Empty(Player.SaveWideAndTall("scene-levels"));
        Player.GoBack();
        // The menu is disposed while closed and then opened again; the references taken above are
        // used afterwards, so both objects have to outlive the disposal.
        menu.Dispose();
        Player.Click("LevelsButton");

        // Position 1 is the far end of the list, which is why the last row, Level 999, must be on
        // screen.
        list.ReloadData(position: 1);
        Player.Wait(.2f);
        Assert.Equal(1000, menu.GetNumberOfCells(list));
        Assert.Contains("Level 999", TextsOf("Levels"));
        // Inactive cells are counted too, so spare ones cannot hide: a thousand rows have to be
        // served by 5 to 30 cell objects.
        Assert.InRange(Engine.Scenes.FindAll<LevelCellView>(includeInactive: true).Count, 5, 30);

        Player.Press(Engine.PixelOf(Engine.FindOnScreen("Levels")));
        Player.Wait(2);
        Assert.NotNull(Engine.Scenes.Find<WalkDemoController>());
        Assert.False(Shows(Navigation));
    }

    [Fact]
    public void The_settings_copy_their_line()
    {
        List<string> copied = [];
        Engine.Application.CopyText = copied.Add;

        Player.Click("SettingsButton");
        Player.Click("CopyButton");

        // Exactly one text may be copied, and it must be one of the lines the settings menu
        // displays.
        Assert.Contains(Assert.Single(copied), TextsOf("SettingsMenu"));
    }
}
