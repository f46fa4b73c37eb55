/*
 * Plays the contacts menu, where candidates are scouted and hired and contacts are let go. The
 * constructor opens it on the scouting page, so tests about contacts switch with ContactsTab
 * first. Clicks go through the playtester, while the results are read from the contact list and
 * the draft system. A new studio has two contacts and five candidates, and its list holds six
 * people; the counts in the tests rest on these numbers.
 */
using Newtonsoft.Json;
using Orvanta.Core;
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Economy;
using Orvanta.Game.Tests.Services;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.Drafts;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.UI.Films;

public sealed class ContactListMenuTests : IDisposable
{
    readonly OpenedStudio studio = new();
    readonly Playtester player;

    public ContactListMenuTests()
    {
        player = new Playtester(studio);
        player.Click("ContactsButton");
    }

    /// <summary>
    /// This and the properties below look their service up at each use, so they still reach the
    /// right one after the studio was reopened.
    /// </summary>
    IContactListService Contacts => studio.Game.Get<IContactListService>();

    IDraftSystem Drafts => studio.Game.Get<IDraftSystem>();

    Menu? Shown => studio.Game.Get<KinetraUISystem>().CurrentMenu;

    /// <summary>
    /// Read anew from the drafts at each use, so somebody who was hired is missing from the next
    /// reading.
    /// </summary>
    List<MovieWorkerController> Candidates => [.. Drafts.LastGeneratedDrafts[eDraftType.REGULAR].SelectMany(draft => draft.candidates)];

    public void Dispose() => studio.Dispose();

    [Fact]
    public void The_chosen_candidate_is_hired_once_however_fast_the_player_clicks()
    {
        // Cards are numbered across the drafts, so the second director is Candidate_4, the last of
        // the five.
        var director = Drafts.GetLastGeneratedDraft(eDraftType.REGULAR, eKinetraPeopleType.DIRECTOR).candidates[1];

        player.Click("Candidate_4");
        player.Click("HireButton", secondsAfter: 0);
        // Calls the listener directly, with no time after the click, to ask for the same director
        // twice. Two contacts and one hire make three.
        studio.Game.Get<IContactListMenuEventsListener>().OnAddButtonClicked(director);

        Assert.Equal((3, director), (Contacts.Contacts.Count, Contacts.Contacts[0]));
        Assert.DoesNotContain(director, Candidates);
    }

    [Fact]
    public void A_double_click_does_not_hire_the_next_candidate_too()
    {
        // The second click comes .2 seconds after the first and must be ignored. The third comes
        // later and counts, so the list goes from 2 to 3 to 4.
        player.Click("HireButton", secondsAfter: .2f);
        player.Click("HireButton");
        Assert.Equal(3, Contacts.Contacts.Count);

        player.Click("HireButton");
        Assert.Equal(4, Contacts.Contacts.Count);
    }

    [Fact]
    public void A_full_list_takes_nobody_until_somebody_is_let_go()
    {
        // Four hires fill the list from 2 to 6 and leave one of five candidates; the fifth click
        // meets the full list and brings the error.
        for (var i = 0; i < 5; i++)
            player.Click("HireButton");
        Assert.IsType<ErrorPopup>(Shown);
        Assert.Equal((6, 1), (Contacts.Contacts.Count, Candidates.Count));

        player.Click("AcceptButton");
        player.Click("ContactsTab");
        // Kept before the click, since the index points to somebody else once this contact is
        // gone.
        var leaving = Contacts.Contacts[1];
        player.Click("AVATAR_1");
        player.Click("ActionButton");
        Assert.DoesNotContain(leaving, Contacts.Contacts);
        Assert.DoesNotContain(leaving, studio.Game.Get<IMovieWorkersSystem>().MovieWorkers.Values);

        player.Click("ScoutTab");
        player.Click("HireButton");
        Assert.Equal((6, 0), (Contacts.Contacts.Count, Candidates.Count));
        Assert.Empty(player.SaveWideAndTall("scouting-nobody"));
    }

    [Fact]
    public void A_double_click_on_a_contact_lets_nobody_go()
    {
        player.Click("ContactsTab");
        var contacts = Contacts.Contacts.Count;

        // Uses the pixel of the card, so the second press lands on whatever the first one has
        // opened there. The ActionButton afterwards shows that the farewell was open and waiting.
        player.DoubleClick(player.Engine.PixelOf("AVATAR_1"));
        Assert.Equal(contacts, Contacts.Contacts.Count);

        player.Click("ActionButton");
        Assert.Equal(contacts - 1, Contacts.Contacts.Count);
    }

    [Fact]
    public void An_empty_list_asks_nobody_to_click_a_card()
    {
        const string Advice = "A famous studio attracts better people";
        player.Click("ContactsTab");
        Assert.Contains(studio.ShownTexts, text => text.StartsWith(Advice));

        // The count is read again in each round, and the next contact moves up to AVATAR_0.
        while (Contacts.Contacts.Count > 0)
        {
            player.Click("AVATAR_0");
            player.Click("ActionButton");
        }

        Assert.Contains(studio.ShownTexts, text => text.StartsWith("Not one number"));
        Assert.DoesNotContain(studio.ShownTexts, text => text.StartsWith(Advice));
    }

    [Fact]
    public void A_full_list_suggests_more_pages_only_while_they_can_be_researched()
    {
        var adapter = studio.Game.Get<UIContactListAdapter>();
        Assert.Contains("research more pages", adapter.GetFullLabel());

        studio.Discover("I_CONTACTS_LVL_1", "I_CONTACTS_LVL_2", "I_CONTACTS_LVL_3");

        Assert.DoesNotContain("research", adapter.GetFullLabel());
    }

    [Fact]
    public void New_faces_come_twice_for_free_and_twice_for_a_video_and_then_only_with_time()
    {
        var video = Shown!.Object.GetInChildren<VideoButton>()!;
        player.Wait(3);
        // Five candidates at the start and two rounds of five by refresh and five by video make 5
        // + 2 * 10 = 25 people, with nobody shown twice.
        List<MovieWorkerController> seen = [.. Candidates];
        for (var i = 0; i < 2; i++)
        {
            player.Click("RefreshButton");
            seen.AddRange(Candidates);
            player.WatchVideo("RenewButton");
            seen.AddRange(Candidates);
        }
        Assert.Equal(25, seen.Distinct().Count());
        Assert.Equal((0, 0, false), (Drafts.RefreshTriesLeft, Drafts.RenewTriesLeft, video.Interactable));
        Assert.Null(Shown.Object.GetInChildren<RefreshButton>());

        // The clock has to pass the cooldown first; the wait then gives the open menu time to
        // notice and bring the button back.
        studio.Clock.Skip(TimeSpan.FromSeconds(Drafts.Settings.cooldownDuration));
        player.Wait(2);

        Assert.Empty(Candidates.Intersect(seen));
        Assert.Equal((2, 2), (Drafts.RefreshTriesLeft, Drafts.RenewTriesLeft));
        Assert.NotNull(Shown.Object.GetInChildren<RefreshButton>());
    }

    [Fact]
    public void Contacts_candidates_and_tries_are_the_same_after_the_game_was_killed()
    {
        player.Wait(3);
        // A refresh and a hire change the contacts, the candidates and the tries, so a game that
        // merely started afresh would not match.
        player.Click("RefreshButton");
        player.Click("HireButton");
        var before = Describe();

        studio.Kill();
        studio.Reopen();

        Assert.Equal(before, Describe());

        // Written as text because the reopened game has other objects, which can be compared by
        // their content but not by reference. The order of the people counts too.
        string Describe() => JsonConvert.SerializeObject(new
        {
            People = Contacts.Contacts.Concat(Candidates).Select(worker => (worker.CompleteName, worker.GeneratePersistentData())),
            Contacts.Contacts.Count,
            Drafts.RefreshTriesLeft,
            Drafts.LastRefreshTime,
        });
    }

    [Theory]
    [InlineData("EN")]
    [InlineData("ES")]
    public void Every_screen_has_room_for_the_greatest_stars(string language)
    {
        studio.Game.Engine.Texts.SetLanguage(language);
        for (var rarity = eRarityStat.EXPERIENCED; rarity <= eRarityStat.SUPER_STAR; rarity++)
            studio.Hire(rarity, rarity == eRarityStat.FAMOUS ? eKinetraPeopleType.DIRECTOR : eKinetraPeopleType.ACTOR);
        // Somebody who is busy with a film cannot be let go: the click on AVATAR_2 below must
        // leave the menu open, while AVATAR_0 opens the farewell. The model is changed behind the
        // menu's back, hence the Refresh.
        Contacts.Contacts[2].MovieWorkerModel.SetFilmID(7);
        studio.Game.Get<IContactListMenuEventsListener>().Refresh();
        player.Wait(3);

        Assert.Empty(player.SaveWideAndTall($"scouting-{language}"));
        player.Click("ContactsTab");
        Assert.Empty(player.SaveWideAndTall($"contacts-{language}"));
        player.Click("AVATAR_2");
        Assert.IsType<ContactListMenu>(Shown);
        player.Click("AVATAR_0");
        Assert.Empty(player.SaveWideAndTall($"farewell-{language}"));
        player.GoBack();
        player.Click(nameof(StatWidget));
        Assert.IsType<StatsInfoPopup>(Shown);
        Assert.Empty(player.SaveWideAndTall($"perk-{language}"));
    }
}
