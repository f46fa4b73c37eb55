/*
 * Checks which menus keep their clock running while others lie on top of them. The test piles up
 * eight menus, notes the visible time of each covered one, waits a second and compares. Those that
 * show something which runs on must have advanced, and the rest must have stood still.
 */
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.UI.Shell;

public sealed class CoveredMenusTests : IDisposable
{
    readonly OpenedStudio studio = new();

    public void Dispose() => studio.Dispose();

    [Fact]
    public void Menus_with_clocks_go_on_below_a_popup_and_the_others_rest()
    {
        var player = new Playtester(studio);
        var ui = Get<KinetraUISystem>();
        // Each entry is a function, so its lookups happen only when its turn comes. The order is
        // binding: the staff popup needs the film that the first entry opens.
        Action[] openings =
        [
            () => Get<CreateAFilmMenuController>().Show(null),
            () => Get<CreateAFilmStaffPopupController>().Show(Get<CreateAFilmMenu>().Film!, eKinetraPeopleType.DIRECTOR, 0),
            () => Get<InvestigationsMenuController>().ShowMenu(),
            () => Get<InvestigationPopupController>().Show(
                (KinetraInvestigationController)Get<IInvestigationSystem>().Find("I_UNLOCK_ADVENTURE")!),
            () => Get<AnalysisMenuController>().ShowMenu(),
            () => Get<VideoProfitsPopupController>().ShowMenu(),
            () => Get<SettingsPopupController>().Show(),
            () => Get<LoadingPopupController>().Show(),
        ];
        foreach (var open in openings)
        {
            open();
            player.Wait(.5f);
        }

        // The stack lists the top menu first. Skip(1) drops that uncovered one, and Reverse
        // restores the order of opening. ToList is essential: a lazy query would read Before only
        // after the wait, and no menu would seem to advance.
        var covered = ui.MenusStack.Skip(1).Reverse().Select(menu => (Menu: menu, Before: menu.VisibleElapsedTime)).ToList();
        player.Wait(1);

        // Eight openings leave seven covered menus, which proves that none closed the one below
        // it.
        Assert.Equal(openings.Length - 1, covered.Count);
        // Five of the seven go on. The menu that composes the film and the settings are the two
        // that rest.
        Assert.Equal(
            [
                typeof(CreateAFilmStaffPopup), typeof(InvestigationsMenu), typeof(InvestigationPopup), typeof(AnalysisMenu),
                typeof(VideoProfitsPopup),
            ],
            covered.Where(each => each.Menu.VisibleElapsedTime > each.Before).Select(each => each.Menu.GetType()));
    }

    T Get<T>() where T : notnull => studio.Game.Get<T>();
}
