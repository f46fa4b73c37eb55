/*
 * Shows the consent menu, clicks its button and lets IdfaSystem hide it again.
 */
using Orvanta.Core.Consent;

namespace Orvanta.Game.Tests.Services;

public sealed class ConsentTests
{
    [Fact]
    public void The_overlay_goes_on_once_for_a_click_and_hides_when_that_is_accepted()
    {
        using var game = new GameFixture();
        var (menu, confirmations) = (new IdfaConfirmationMenu(), 0);
        game.Engine.Scenes.Lasting.Add(menu.Build());
        menu.SetText("May we?");
        menu.SetCallback(() => confirmations++);
        menu.Show();
        // A second Show() must not lead to a second confirmation for the same click.
        menu.Show();
        game.Step();
        // Found while still visible, to be examined after the menu is hidden.
        var button = game.Find("ConfirmButton");

        game.Click("ConfirmButton");
        new IdfaSystem(game.Engine).OnMenuOk();

        Assert.Equal(1, confirmations);
        Assert.False(button.IsActiveInHierarchy);
    }
}
