/*
 * Plays through the shop as a customer: reading its sections, jumping between them, buying, and
 * running out of gems or room. An OpenedStudio runs the game with its server and a Playtester does
 * the clicking. LitTab ties the tests of navigation together, as it tells which section the shop
 * believes it is showing. Tests of buying note gems and contacts first and compare them
 * afterwards, and some restart the game to see whether a purchase lasts.
 */
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Builders;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.Managers;
using Orvanta.Kinetra.UI;
using SkiaSharp;

namespace Orvanta.Game.Tests.Services;

public sealed class ShopMenuTests : IDisposable
{
    /// <summary>
    /// In the order of the page from top to bottom, which the scrolling test relies on. Adding
    /// "Tab" gives the name of a section's button.
    /// </summary>
    static readonly string[] sections = ["Packs", "Managers", "Builders", "Gachas", "Gems"];

    readonly OpenedStudio studio = new();
    readonly Playtester player;

    public ShopMenuTests() => player = new Playtester(studio);

    /// <summary>
    /// Assert.Single throws when no tab or more than one is lit. A tab that isn't in the scene
    /// doesn't match the pattern and counts as unlit.
    /// </summary>
    string LitTab =>
        Assert.Single(sections, section => studio.Game.Engine.Scenes.FindObject(section + "Tab") is JumpTab { Selector.IsActive: true });

    public void Dispose() => studio.Dispose();

    [Theory]
    [InlineData("en")]
    [InlineData("es")]
    public void Every_section_and_the_checkout_are_easy_to_read(string language)
    {
        studio.Game.Engine.Texts.SetLanguage(language);
        // Collected over all sections and the checkout and checked at the end, so that one failure
        // lists everything that is hard to read.
        var cramped = new List<string>();
        player.Click("ShopButton");

        foreach (var section in sections)
        {
            player.Click(section + "Tab");
            Assert.Equal(section, LitTab);
            // Unfolds the chances of a box, so that they are in the picture and get checked too.
            if (section == "Gachas")
                player.Click("Info_GACHA_ADVANCED_ACTOR");
            // GoTo is handed over to bring the section back into view for the pictures, as a
            // change of window can move the page.
            cramped.AddRange(studio.Game.Engine.SaveWideAndTall($"shop-{language}-{section}", () => GoTo(section)));
        }

        player.Click("GemsTab");
        player.Click("Buy_GEMS_CHEST");
        cramped.AddRange(player.SaveWideAndTall($"shop-{language}-checkout"));
        Assert.Empty(cramped.Distinct());

        void GoTo(string section)
        {
            player.Wait(.2f);
            player.Click(section + "Tab");
        }
    }

    [Fact]
    public void The_plus_of_the_header_leads_to_the_gems_and_the_tabs_follow_the_scrolling()
    {
        var before = studio.Gems;

        player.Click("Gems");
        Assert.Equal("Gems", LitTab);
        player.Buy("GEMS_POUCH");

        Assert.Equal((before + 220, before + 220), (studio.Gems, studio.Server.Gems));
        Assert.Equal(["ShopMenu"], studio.OpenMenus);
        Assert.Contains($"{before + 220}", studio.ShownTexts);
        var page = studio.Game.Get<ShopMenu>().Object.GetInChildren<ScrollView>()!;
        var passed = new List<string>();
        // Starts at the gems, the last section, and scrolls up in small steps; 25 of them must be
        // enough to reach the top.
        for (var turn = 0; turn < 25; turn++)
        {
            page.OnWheelTurned(1);
            player.Wait(.1f);
            passed.Add(LitTab);
        }

        // Distinct keeps the first sighting of each tab, so a tab that stays lit for several turns
        // counts once. The result has to run from Gems back to Packs without a gap.
        Assert.Equal(Enumerable.Reverse(sections), passed.Distinct());
    }

    [Fact]
    public void The_shop_stays_at_its_section_when_the_window_changes_its_shape()
    {
        foreach (var section in sections)
        {
            player.OpenShopAt(section);
            // First tall and then wide, so the layout changes its shape while the shop is open.
            foreach (var (width, height) in new[] { (450, 800), (1280, 800) })
            {
                studio.Game.Engine.Screen.Resize(width, height);
                player.Wait(.5f);
                Assert.Equal(section, LitTab);
                var target = ((JumpTab)studio.Game.Engine.FindOnScreen(section + "Tab")).Target;
                var page = (UIObject)target.GetInParents<ScrollView>()!.Object;
                // A lit tab alone doesn't prove that its section is in view, so the heading must
                // also lie within the scrolling area. The margin of 1 forgives rounding at the
                // edges.
                Assert.True(SKRect.Inflate(PlaceOf(page), 1, 1).Contains(PlaceOf(target.Children.OfType<Heading>().Single())), $"{section} at {width}");
            }
            // Closes the shop, so that the next section is reached by opening it afresh.
            player.GoBack();
        }

        // Turns an object's own bounds into places on its canvas, without which heading and page
        // couldn't be compared.
        static SKRect PlaceOf(UIObject part) => Interface.PlaceOf(part.Canvas!, part).MapRect(part.Rect.Bounds);
    }

    [Fact]
    public void A_hired_manager_leaves_the_shop_and_the_last_one_takes_the_section_along()
    {
        player.OpenShopAt("Managers");
        Assert.Contains("+2h away", studio.ShownTexts);
        Assert.Contains("+20% takings", studio.ShownTexts);
        Assert.Equal(6, studio.Game.Engine.Scenes.FindAll<ShopManagerWidget>().Count);

        player.Buy("MANAGER_TALENT_1");

        // The product and the manager it brings have different ids here: MANAGER_TALENT_1 is
        // bought and MANAGER_DC_1 is hired.
        Assert.True(studio.Game.Get<IManagerService>().HasManager("MANAGER_DC_1"));
        Assert.DoesNotContain("Talent", studio.ShownTexts);
        // Hires the others directly, without the shop, and leaves one for sale. That last one is
        // bought by hand, since the section has to vanish while the shop is open.
        foreach (var manager in studio.Game.Get<KinetraGameStaticModel>().managers.Keys.Except(["MANAGER_AFK_2"]))
            studio.Game.Get<IManagerService>().HireManager(manager);
        player.Buy("MANAGER_AFK_2");
        Assert.False(studio.Shows("ManagersTab") || studio.Shows("Buy_MANAGER_NO_ADS_1"));
    }

    [Fact]
    public void Crews_are_sold_one_after_the_other()
    {
        player.OpenShopAt("Builders");
        // The third crew isn't offered until the second has been bought.
        Assert.False(studio.Shows("Buy_BUILDER_3"));

        player.Buy("BUILDER_2");
        Assert.False(studio.Shows("Buy_BUILDER_2"));
        player.Buy("BUILDER_3");

        // Two were bought, so the studio started with one.
        Assert.Equal(3, studio.Game.Get<IBuildersSystem>().Builders.Count);
        Assert.Contains("3/3", studio.ShownTexts);
        Assert.False(studio.Shows("Buy_BUILDER_3"));
    }

    [Fact]
    public void A_pack_opens_its_boxes_in_turn_and_the_back_key_skips_none()
    {
        var (gems, contacts) = (studio.Gems, studio.ContactCount);
        player.Click("ShopButton");

        player.Buy("PACK_RISING_STUDIO");
        // Pressed while the first box is still closed; the steps below need that box to be there.
        player.GoBack();
        Assert.Empty(player.SaveWideAndTall("box-idle"));
        // Stops partway through the animation for a picture; the wait after it lets the star
        // appear.
        player.Click("OpenButton", 1.4f);
        player.SavePicture("box-opening");
        player.Wait(1);
        // The star already stands first among the contacts before being selected, so leaving at
        // this point wouldn't lose it.
        Assert.Contains(studio.Game.Get<IContactListService>().Contacts[0].CompleteName, studio.ShownTexts);
        Assert.Empty(player.SaveWideAndTall("box-star"));
        player.Click("SelectButton");
        // Selecting the first star brings up the second box of the pack.
        Assert.Contains("Deluxe box", studio.ShownTexts);
        player.TakeStar();

        Assert.Equal(["ShopMenu"], studio.OpenMenus);
        Assert.Equal((gems + 500, contacts + 2), (studio.Gems, studio.ContactCount));
        player.GoBack();
        Assert.Empty(studio.OpenMenus);
    }

    [Fact]
    public void A_box_tells_its_chances_and_costs_gems()
    {
        var (gems, contacts) = (studio.Gems, studio.ContactCount);
        player.OpenShopAt("Gachas");

        player.DoubleClick(player.Engine.PixelOf("Info_GACHA_BASIC_DIRECTOR"));
        // The chances are still shown after a double click, so the second click doesn't fold them
        // away again.
        Assert.Equal(["95%", "5%"], studio.ShownTexts.Where(text => text.EndsWith('%')));
        // This click must change nothing: the totals below allow for the basic box alone, at 40
        // gems and one contact.
        player.Click("Buy_GACHA_MYTHIC_ACTOR");
        player.Click("Buy_GACHA_BASIC_DIRECTOR", 2);
        player.TakeStar();

        Assert.Equal((gems - 40, contacts + 1), (studio.Gems, studio.ContactCount));
        Assert.Equal(6, studio.ShownTexts.Count(text => text == "Not enough gems"));
    }

    [Fact]
    public void The_scouts_lead_to_the_boxes()
    {
        // In spite of its name, PacksButton leads to the boxes for gems, not to the section called
        // Packs.
        foreach (var button in new[] { "ContactsButton", "ScoutTab", "PacksButton" })
            player.Click(button);

        Assert.Equal(["ShopMenu"], studio.OpenMenus);
        Assert.Equal("Gachas", LitTab);
    }

    [Fact]
    public void Nothing_is_paid_for_stars_who_would_not_fit_into_the_contacts()
    {
        var contacts = studio.Game.Get<IContactListService>();
        // Stops when there is no longer room for two, which leaves one place: with room for six,
        // it ends at five. The same contact is added repeatedly, as just the number matters.
        while (contacts.CanDirectlyAddToContacts(2))
            contacts.AddToContacts(contacts.Contacts[0], default);
        player.Click("ShopButton");

        player.Click("Buy_PACK_RISING_STUDIO");
        Assert.Equal(["ErrorPopup", "ShopMenu"], studio.OpenMenus);
        player.GoBack();
        // Takes the last place, so that now even a box with a single star doesn't fit.
        contacts.AddToContacts(contacts.Contacts[0], default);
        player.Click("GachasTab");
        player.Click("Buy_GACHA_BASIC_ACTOR");

        Assert.Equal(["ErrorPopup", "ShopMenu"], studio.OpenMenus);
        // The refusal has to come before the server is asked, so no command for buying may have
        // arrived.
        Assert.DoesNotContain(studio.Server.Received, command => command.StartsWith("Buy/"));
    }

    [Fact]
    public void The_welcome_menu_leads_to_the_manager_it_offers_and_the_game_starts_after_the_shop()
    {
        // Three hours away are enough to bring up the welcome menu with its offer.
        studio.Reopen(after: TimeSpan.FromHours(3));
        player.Wait(1);

        player.Click("HireButton", 2);
        Assert.Equal("Managers", LitTab);
        player.Buy("MANAGER_AFK_1");
        // The shop was opened from the welcome menu, so the game keeps waiting until the shop is
        // closed.
        Assert.False(studio.Game.IsRunning);
        player.Click("CloseButton", 2);

        Assert.True(studio.Game.IsRunning);
        // Starting again shows that the manager was stored and not just held in memory.
        studio.Kill();
        studio.Reopen();
        Assert.True(studio.Game.Get<IManagerService>().HasManager("MANAGER_AFK_1"));
    }
}
