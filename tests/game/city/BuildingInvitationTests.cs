/*
 * Plays an opened studio and checks the signs over its lots and buildings: which ones show for the
 * player's money and progress, what a locked lot names and where a tap leads. Each test opens a
 * studio of its own and changes it through game services, test helpers or the Playtester. Where a
 * sign has to follow a change, the test waits before it reads the scene. Signs and Goals turn the
 * scene into sorted lines, so that whole lists can be compared.
 */
using System.Numerics;
using Orvanta.Cameras;
using Orvanta.Game.Tests.Economy;
using Orvanta.Game.Tests.Films;
using Orvanta.Game.Tests.Services;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.City;

public sealed class BuildingInvitationTests
{
    [Fact]
    public void Signs_invite_to_what_the_player_can_do_now()
    {
        using var studio = new OpenedStudio();
        var player = new Playtester(studio);
        Assert.Equal(
            [
                "F01_HEADQUARTERS RiseSign", "F01_LOCAL_1 HireSign", "F01_RESEARCH_1 GoalSign", "F01_R_FX GoalSign",
                "F01_R_PHOTO RiseSign", "F01_R_SCRIPT LotSign", "F01_R_SOUND GoalSign", "F01_WAREHOUSE_1 GoalSign",
            ],
            Signs(studio));

        player.Tap("F01_R_SCRIPT");
        // An open menu leaves no sign active in the city, so the test must go back before it looks
        // at the signs again.
        Assert.Empty(Signs(studio));
        player.GoBack();

        // Spends all but 100. Both RiseSigns of the first list then go, while hiring and the
        // script lot still invite. Goal signs are left out of this comparison.
        studio.Game.Get<ICurrencyService>().SpendMoney(player.Money - 100, "", eCurrencyConcept.HACK);
        player.Wait(1);
        Assert.Equal(["F01_LOCAL_1 HireSign", "F01_R_SCRIPT LotSign"], Signs(studio).Where(sign => !sign.EndsWith("GoalSign")));
    }

    [Fact]
    public void A_locked_lot_names_what_opens_it_once_that_is_within_reach()
    {
        using var studio = new OpenedStudio();
        var player = new Playtester(studio);
        Assert.Equal(
            [
                "Effects workshop / Research: Special effects", "Prop warehouse / Headquarters, level 2",
                "Research lab / Writers' house, level 1", "Sound studio / Headquarters, level 2",
            ],
            Goals());

        // The house removes the goal of the research lab and the discovery that of the effects
        // workshop. Film set 2 comes within reach and takes a place in the list.
        studio.Erect("F01_R_SCRIPT");
        studio.Discover("I_UNLOCK_FX");
        player.Wait(1);
        Assert.Equal(
            ["Film set 2 / Research: Second film set", "Prop warehouse / Headquarters, level 2", "Sound studio / Headquarters, level 2"],
            Goals());
        Assert.Empty(player.SaveWideAndTall("city-goal-signs"));

        // Knows a goal sign by its "lock" child on the World layer and joins its labels into one
        // line. The query runs anew at each call, so it sees the signs of that moment.
        IEnumerable<string> Goals() => player.Engine.Scenes.FindAll<Canvas>()
            .Where(sign => sign.Object.Find("lock") is not null && sign.SortingLayer == "World")
            .Select(sign => string.Join(" / ", sign.Object.GetAllInChildren<Label>().Select(label => label.Text)))
            .Order();
    }

    [Fact]
    public void A_locked_lot_leads_to_what_its_sign_names()
    {
        using var studio = new OpenedStudio();
        var player = new Playtester(studio);

        player.Visit(studio.Zone("F01_WAREHOUSE_1"));
        // The warehouse asks for headquarters of level 2, so the visit opens the menu of the
        // headquarters and not one of its own.
        Assert.Equal(studio.Zone("F01_HEADQUARTERS"), Assert.IsType<ZoneMenu>(player.OpenMenu).Zone);

        // Before there is a laboratory, the sign of that one counts.
        player.ReturnToCity();
        player.Visit(studio.Zone("F01_R_FX"));
        Assert.Equal(studio.Zone("F01_R_SCRIPT"), Assert.IsType<BuildMenu>(player.OpenMenu).Zone);

        player.ReturnToCity();
        // With house and laboratory in place, the same lot now leads to the research that it asks
        // for.
        studio.Erect("F01_R_SCRIPT", "F01_RESEARCH_1");
        player.Visit(studio.Zone("F01_R_FX"));
        Assert.IsType<InvestigationPopup>(player.OpenMenu);
        Assert.Contains("Special effects", studio.ShownTexts);

        player.ReturnToCity();
        // This lot leads nowhere: a visit must leave no menu open.
        player.Visit(studio.Zone("F01_LOCAL_4"));
        Assert.Null(player.OpenMenu);
    }

    [Theory]
    [InlineData("F01_R_SCRIPT")]
    [InlineData("F01_LOCAL_2")]
    public void A_tap_on_the_sign_over_a_roof_opens_its_building(string building)
    {
        using var studio = new OpenedStudio();
        studio.Grow();
        var player = new Playtester(studio);
        var place = ((KinetraZoneView)studio.Zone(building).View!).Object.Find("RiseSign")!.Transform.Position;
        // Centers on the ground below the sign, without a glide. The press must be worked out
        // after this, because the sign's place on the screen depends on the camera.
        studio.Game.Get<ICameraService>().CenterOnPoint(place with { Y = 0 }, zoom: 1, duration: 0);
        player.Wait(.5f);

        player.Press(player.Engine.World.Camera!.ToScreen(place) + new Vector2(0, -22));
        player.Wait(1);

        Assert.Equal(studio.Zone(building), Assert.IsType<ZoneMenu>(player.OpenMenu).Zone);
    }

    [Fact]
    public void A_price_of_six_digits_is_as_legible_as_a_small_one()
    {
        using var studio = new OpenedStudio();
        var player = new Playtester(studio);
        // Changes the price in the running studio's design data; the wait gives the sign time to
        // take it up before the pictures are made.
        studio.Zone("F01_R_SCRIPT").StaticModel.moneyCost[0] = 888_888;
        player.Wait(1);
        Assert.Empty(player.SaveWideAndTall("city-price-sign"));
    }

    /// <summary>
    /// Reads the direct children of each invitation that are switched on and names them after the
    /// invitation's parent, which carries the building's id. Sorting makes the result independent
    /// of the order in the scene.
    /// </summary>
    static IEnumerable<string> Signs(OpenedStudio studio) =>
        from invitation in studio.Game.Engine.Scenes.FindAll<BuildingInvitation>()
        from sign in invitation.Object.Children
        where sign.IsActive
        let text = $"{invitation.Object.Parent!.Name} {sign.Name}"
        orderby text
        select text;
}
