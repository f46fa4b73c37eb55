/*
 * Checks the opening of boxes, from the service that deals out drafts to the menu that shows them
 * and the casting screen that sells them. An OpenedStudio runs the whole game and a Playtester
 * clicks through it; some tests also call the service or the menu controller directly. Open starts
 * an opening and counts its completions, while OfferBoxesFor brings a new film to the point where
 * boxes for a role are on sale. Results are read from the open menus, the gems, the contacts and
 * the drafts still owed.
 */
using NSubstitute;
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.Drafts;
using Orvanta.Kinetra.Modules.GachaOpening;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.Services;

public sealed class BoxOpeningTests : IDisposable
{
    const string Actor = "PREMIUM_BASIC_ACTOR";

    readonly OpenedStudio studio = new();
    readonly Playtester player;

    int completions;

    public BoxOpeningTests() => player = new Playtester(studio);

    GachaOpeningMenuController Opening => studio.Game.Get<GachaOpeningMenuController>();

    public void Dispose() => studio.Dispose();

    /// <summary>
    /// A draft is followed by the number of drafts left, so three known ones count down 2, 1, 0.
    /// With an unknown id in second place the opening ends there, and the known third one is never
    /// dealt.
    /// </summary>
    [Theory]
    [InlineData("", "end")]
    [InlineData($"{Actor} {Actor} {Actor}", "draft 2 draft 1 draft 0 end")]
    [InlineData($"{Actor} UNKNOWN {Actor}", "draft 2 end")]
    public void Drafts_are_opened_in_turn_up_to_an_unknown_one(string draftIds, string expected)
    {
        var (service, heard) = (studio.Game.Get<IGachaOpeningService>(), new List<string>());
        var listener = Substitute.For<IGachaOpeningEventsListener>();
        listener.OnGachaDrafted(Arg.Do<DraftModel>(_ => heard.Add("draft")));
        listener.OnGachaOpeningStepCompleted(Arg.Do<int>(left => heard.Add($"{left}")));
        listener.When(each => each.OnGachaOpeningFinished()).Do(_ => heard.Add("end"));

        service.OpenGacha(draftIds.Split(' ', StringSplitOptions.RemoveEmptyEntries), listener, GuaranteedStatsSettings.Default);
        // OpenGacha must already have reported something when it returns, or reading the last
        // entry of an empty list would throw. Each further call moves on by a step until the end
        // is heard.
        while (heard[^1] != "end")
            service.ProceedGachaOpening();

        Assert.Equal(expected, string.Join(' ', heard));
    }

    [Theory]
    [InlineData("UNKNOWN")]
    [InlineData(Actor)]
    public void A_draft_that_brings_nobody_opens_no_menu_and_is_not_owed_for_ever(string draftId)
    {
        // Makes a known draft bring nobody, so that both cases reach the same result by different
        // ways: one id is missing from the design, the other is there but has no actors.
        studio.Game.Get<KinetraGameStaticModel>().drafts[Actor].actorsAmount = 0;
        studio.Game.Get<OwedDrafts>().Add([draftId]);

        Open(draftId);

        // The caller is still told that the opening is over; otherwise whatever waits for it would
        // hang.
        Assert.Equal(1, completions);
        Assert.Empty(studio.OpenMenus);
        Assert.Empty(studio.Game.Get<OwedDrafts>().Ids);
    }

    [Fact]
    public void Neither_a_late_animation_nor_a_double_click_skips_a_box()
    {
        var contacts = studio.ContactCount;
        Open(Actor, "PREMIUM_MYTHIC_DIRECTOR");
        // The header's button lies outside the box menu and must not open the shop over it, which
        // the list of open menus confirms below.
        player.Click("Gems");
        player.Click("OpenButton", .3f);
        player.Click("SkipButton", .3f);

        player.Click("SelectButton", .1f);
        // These two calls stand for the second click and the late end of an animation. They arrive
        // just after the first star was chosen, when the second box may already be on its way.
        Opening.OnCharacterSelected();
        Opening.OnAnimationFinished();
        player.Wait(3);

        Assert.Equal(["GachaOpeningMenu"], studio.OpenMenus);
        Assert.Contains("Mythic box", studio.ShownTexts);
        // The second box is still closed: its name is shown, but no star's card.
        Assert.False(studio.Shows("StaffCard"));
        player.TakeStar();
        // Two boxes give two contacts but one completion, which comes after the last of them.
        Assert.Equal((1, contacts + 2), (completions, studio.ContactCount));
    }

    [Fact]
    public void Every_draft_on_sale_has_a_box()
    {
        var (design, displayer) = (studio.Game.Get<KinetraGameStaticModel>(), studio.Game.Get<GachaOpeningMenu>().Displayer);
        // Covers what is sold for money as well as what is sold for gems. A draft without a box of
        // its own would leave CurrentLootBox null or with another id, and so fail.
        var onSale = design.inApps.Values.SelectMany(pack => pack.drafts).Concat(design.inGames.Values.SelectMany(box => box.drafts));

        Assert.All(onSale, draftId =>
        {
            displayer.ShowLootBoxIdle(draftId);
            Assert.Equal(draftId, displayer.CurrentLootBox?.DraftID);
        });
    }

    [Theory]
    [InlineData(eKinetraPeopleType.DIRECTOR, "DirectorButton")]
    [InlineData(eKinetraPeopleType.ACTOR, "ActorButton_0")]
    public void A_box_opened_while_casting_fills_the_role_with_somebody_who_has_a_talent_for_the_genre(
        eKinetraPeopleType trade, string role)
    {
        var gems = OfferBoxesFor(role);
        Assert.Empty(player.SaveWideAndTall($"vip-packs-{trade}"));

        player.Click($"Buy_GACHA_ADVANCED_{trade}", 2);
        player.TakeStar();

        Assert.Equal(["CreateAFilmMenu"], studio.OpenMenus);
        // The new star is put into the film straight away, and is also the first in the contact
        // list, where the newest contact stands.
        var star = Assert.Single(studio.Game.Get<CreateAFilmMenu>().Film!.Crew);
        Assert.Equal((studio.Game.Get<IContactListService>().Contacts[0], trade), (star, star.MovieWorkerModel.PeopleType));
        // DRAMA is the genre that OfferBoxesFor chose for the idea.
        Assert.Contains(eGenreStat.DRAMA, star.Stats.GenreStats);
        Assert.Equal(gems - 120, studio.Gems);
    }

    [Fact]
    public void A_full_contact_list_sells_no_box_for_a_role_until_somebody_is_let_go()
    {
        // Six contacts fill the list, as the "5/6" after the dismissal confirms.
        var gems = OfferBoxesFor("DirectorButton", contacts: 6);
        var (advice, full) = ("Whoever is in one of these", "There's too little room");
        Assert.Contains(studio.ShownTexts, text => text.StartsWith(full));
        Assert.DoesNotContain(studio.ShownTexts, text => text.StartsWith(advice) || text.StartsWith("Nobody you like?"));
        Assert.Empty(player.SaveWideAndTall("vip-packs-full"));
        // The button can be clicked, but the popup stays and no gems go.
        player.Click("Buy_GACHA_BASIC_DIRECTOR", 2);
        Assert.Equal(("CreateAFilmStaffPopup", gems), (studio.OpenMenus[0], studio.Gems));

        player.Click("ContactsTab");
        player.Click("RemoveContactButton");
        player.Click("ConfirmButton");
        Assert.Contains("Contacts 5/6", studio.ShownTexts);
        player.Click("BoxesTab");
        Assert.Contains(studio.ShownTexts, text => text.StartsWith(advice));
        player.Click("Buy_GACHA_BASIC_DIRECTOR", 2);
        player.TakeStar();

        // One was let go and one came from the box, so the count is back at six, for the price of
        // a single basic box.
        Assert.Equal((gems - 40, 6), (studio.Gems, studio.ContactCount));
    }

    [Fact]
    public void A_box_for_a_role_that_was_paid_when_the_game_was_killed_is_opened_at_the_next_start()
    {
        // The tuple is evaluated from left to right, so the contacts are counted after
        // OfferBoxesFor has done its hiring.
        var (gems, contacts) = (OfferBoxesFor("DirectorButton"), studio.ContactCount);
        // Only a late answer leaves a moment between payment and opening.
        studio.Server.FramesLate = 5;
        player.Click("Buy_GACHA_BASIC_DIRECTOR", 0);
        // The draft is noted as owed once it is paid for. Stopping at that moment, with the
        // contacts unchanged, proves that the kill falls between payment and opening.
        studio.PlayUntil(() => studio.Game.Get<OwedDrafts>().Ids.Count > 0);
        Assert.Equal(contacts, studio.ContactCount);

        studio.Kill();
        studio.Reopen();
        player.Wait(2);
        player.TakeStar();

        Assert.Empty(studio.OpenMenus);
        // The price is gone once and the star has come once, although the game restarted in
        // between.
        Assert.Equal((gems - 40, contacts + 1), (studio.Gems, studio.ContactCount));
    }

    void Open(params string[] draftIds)
    {
        Opening.ShowGachaOpening(draftIds, GuaranteedStatsSettings.Default, () => completions++);
        player.Wait(1);
    }

    /// <summary>Plans a drama up to the boxes for one of its roles, and tells how many gems there are for them.</summary>
    int OfferBoxesFor(string role, int contacts = 2)
    {
        studio.GiveGems(100);
        // Adds directors up to the wanted number; a studio that already has as many gets none.
        while (studio.ContactCount < contacts)
            studio.Hire(eRarityStat.BEGINNER, eKinetraPeopleType.DIRECTOR);
        player.Wait(1);
        player.Click("CreateButton");
        player.ChooseAnIdea(genre: "DRAMA");
        // The order follows the screens: on from the idea, past the photo, to the role and then to
        // the boxes in its popup.
        foreach (var button in new[] { "NextButton", "ADD_PHOTO", "NextButton", role, "BoxesTab" })
            player.Click(button);
        // Read after the gift and the planning, so that a test has to subtract nothing but the
        // price of the box.
        return studio.Gems;
    }
}
