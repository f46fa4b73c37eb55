/*
 * Checks the upgrades bought with gems in the research menu. The constructor erects a laboratory
 * and grants gems before the playtester starts clicking. One test buys an upgrade and compares
 * gems, clues and star before and after the studio is reopened; the other makes sure that gems
 * alone raise no call to research.
 */
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Films;
using Orvanta.Game.Tests.Services;
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.Economy;

/// <summary>What gems buy for good: one upgrade for each of four buildings.</summary>
public sealed class GemUpgradeTests : IDisposable
{
    const string ScreeningRoom = "I_HQ_GOLD";

    readonly OpenedStudio studio = new();
    readonly Playtester player;

    public GemUpgradeTests()
    {
        studio.Erect("F01_R_SCRIPT", "F01_RESEARCH_1");
        studio.GiveGems(500);
        player = new Playtester(studio);
    }

    int Clues => studio.Game.Get<IBonusService>().GetFilmAnalysisCluesRawBonus();

    public void Dispose() => studio.Dispose();

    [Fact]
    public void A_star_stands_before_the_building_for_good_and_the_upgrade_counts()
    {
        var gems = studio.Server.Gems;
        Assert.False(HasStar());

        OpenShelf();
        player.ScrollAndClick("Button_" + ScreeningRoom);
        Assert.Empty(player.SaveWideAndTall("gem-upgrade"));
        player.Click("InvestigateButton", secondsAfter: 8);
        // The upgrade costs 60 gems, and the same three facts are compared again after Kill and
        // Reopen, so each has to survive in what was saved.
        Assert.Equal((gems - 60, 1, true), (studio.Server.Gems, Clues, HasStar()));

        studio.Kill();
        studio.Reopen();
        Assert.Equal((gems - 60, 1, true), (studio.Server.Gems, Clues, HasStar()));
        player.SavePicture("gem-upgrade-lot");
    }

    [Fact]
    public void Gems_call_nobody_to_the_laboratory()
    {
        // Takes the money away but leaves the gems, so only premium researches could be paid for.
        studio.Own(0);
        player.Wait(2);

        Assert.False(studio.Laboratory.CanStartAnyInvestigation());
        OpenShelf();
        // Stops at the first button whose predecessor is not researched, leaving the startable
        // ones at the head of the list.
        var open = player.Engine.FindOnScreen("InvestigationsMenu").GetAllInChildren<ResearchButtonWidget>()
            .TakeWhile(button => button.Investigation.PreviousInvestigationResearched()).Select(button => button.Investigation.IsPremium);
        // False sorts before true, so the list equals its sorted self only if the premium
        // researches come last.
        Assert.Equal(open.Order(), open);
        // Leaves the building tab, so that its mark is judged while another tab is open.
        player.Click("MoviesTab");
        Assert.DoesNotContain("!", player.Engine.FindOnScreen("BuildingTab").GetAllInChildren<Label>().Select(label => label.Text));
    }

    void OpenShelf()
    {
        player.Click("ResearchButton");
        player.Click("BuildingTab", secondsAfter: .5f);
    }

    /// <summary>
    /// The object has to exist in the view even before the purchase; only its being active tells
    /// whether the star shows.
    /// </summary>
    bool HasStar() => ((KinetraZoneView)studio.Zone("F01_HEADQUARTERS").View!).Object.Find("PremiumUpgrade")!.IsActive;
}
