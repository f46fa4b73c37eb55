/*
 * Checks who comes to a casting, what a draft replaces, how contacts are kept and how stats,
 * wages, names and faces follow from their numbers. Drafts and Contacts are fetched from the
 * current game at each use, so they stay valid after Reopen. Several tests change the designs in
 * place before they draw, which is harmless to the others because xUnit opens a new studio for
 * each. Where chance decides, many people are drawn and a range or a limit is checked.
 */
using Autofac;
using NSubstitute;
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Pace;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.Drafts;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Reputation;
using Orvanta.Kinetra.Modules.Stats;
using static Orvanta.Kinetra.Modules.Drafts.eDraftType;
using static Orvanta.Kinetra.Modules.People.eKinetraPeopleType;

namespace Orvanta.Game.Tests.Films;

public sealed class DraftsAndContactsTests : IDisposable
{
    /// <summary>
    /// Answers 0 until a test sets a return value, so the studio's help does not disturb the other
    /// tests.
    /// </summary>
    readonly IMovieWorkerBonusService bonuses = Substitute.For<IMovieWorkerBonusService>();
    readonly OpenedStudio studio;

    public DraftsAndContactsTests() => studio = new OpenedStudio(overrides: builder => builder.RegisterInstance(bonuses));

    IDraftSystem Drafts => studio.Game.Get<IDraftSystem>();

    IContactListService Contacts => studio.Game.Get<IContactListService>();

    Dictionary<string, DraftStaticModel> Designs => studio.Game.Get<KinetraGameStaticModel>().drafts;

    /// <summary>
    /// The order is that of the contact list, with the newest in front, and the tests rely on it.
    /// </summary>
    IEnumerable<eKinetraPeopleType> Trades => Contacts.Contacts.Select(worker => worker.MovieWorkerModel.PeopleType);

    public void Dispose() => studio.Dispose();

    [Fact]
    public void A_studio_with_fewer_than_two_contacts_is_sent_a_director_and_an_actor()
    {
        Assert.Equal([ACTOR, DIRECTOR], Trades);
        Assert.Equal(2, Drafts.GetLastGeneratedDraft(REGULAR, ACTOR).candidates.Count);
        Reopen();
        Assert.Equal([ACTOR, DIRECTOR], Trades);

        // Removing the director leaves one contact, fewer than two, so the next start sends a pair
        // again. They are put in front of the actor who stayed, which gives three.
        Contacts.RemoveFromContacts(Contacts.Contacts[1]);
        Reopen();
        Assert.Equal([ACTOR, DIRECTOR, ACTOR], Trades);
    }

    [Theory]
    [InlineData(28, "REGULAR_1")]
    [InlineData(29, "REGULAR_2")]
    [InlineData(13_000, "REGULAR_5")]
    public void The_design_is_the_one_for_the_reputation_or_the_last_that_was_outgrown(uint gained, string design)
    {
        // Without REGULAR_6 a high reputation has no design of its own and falls back to
        // REGULAR_5. The cases of 28 and 29 stand on both sides of the step to the second design.
        Designs.Remove("REGULAR_6");
        studio.Game.Get<IReputationService>().AddAmount(gained);

        Assert.Equal(design, Drafts.GenerateRegularDraft(ACTOR).staticModel!.id);
    }

    /// <summary>
    /// Chances of 50, 0 and 20 for 400 places mean about 200 beginners, nobody of the middle rarity
    /// and about 80 notorious. The missing 30 percent, some 120 places, stay empty instead of being
    /// shared out.
    /// </summary>
    [Fact]
    public void Rarities_come_by_their_chances_and_nobody_comes_for_what_is_left_to_a_hundred()
    {
        (Designs["REGULAR_1"].raritiesDistribution, Designs["REGULAR_1"].actorsAmount) = ([50, 0, 20], 400);

        var counts = Drafts.GenerateRegularDraft(ACTOR).candidates.CountBy(worker => worker.MovieWorkerModel.Rarity).ToDictionary();

        Assert.Equal([eRarityStat.BEGINNER, eRarityStat.NOTORIOUS], counts.Keys.Order());
        Assert.InRange(counts[eRarityStat.BEGINNER], 170, 230);
        Assert.InRange(counts[eRarityStat.NOTORIOUS], 55, 105);
    }

    /// <summary>Chances alone count here: reputation makes the free and the bought better alike.</summary>
    [Theory]
    [InlineData(ACTOR)]
    [InlineData(DIRECTOR)]
    public void A_box_holds_better_people_than_the_best_of_any_free_casting_and_a_dearer_one_than_a_cheaper(eKinetraPeopleType trade)
    {
        var castings = Designs.Keys.Where(id => id.StartsWith("REGULAR")).ToList().ConvertAll(SkillOfTheBest);
        // The list is needed because the boxes are read twice below. A lazy query would draw them
        // again, and by then the size of a casting would be read as 30.
        var boxes = new[] { "BASIC", "ADVANCED", "MYTHIC" }.Select(box => SkillOfTheBest($"PREMIUM_{box}_{trade}")).ToList();

        // Each value is paired with the next: best free casting with BASIC, BASIC with ADVANCED,
        // ADVANCED with MYTHIC. Every step must raise the skill by 4 to 50 percent.
        Assert.All(boxes.Prepend(castings.Max()).Zip(boxes), pair => Assert.InRange(pair.Second / pair.First, 1.04, 1.5));

        double SkillOfTheBest(string id)
        {
            var design = Designs[id];
            // The real casting size is read before the amounts become 30. Ten draws then give up
            // to 300 people, cut into castings of that size, and the best of each are averaged; a
            // casting of 2 would give 150 samples.
            var atOnce = trade == ACTOR ? design.actorsAmount : design.directorsAmount;
            (design.actorsAmount, design.directorsAmount) = (30, 30);
            return Enumerable.Range(0, 10).SelectMany(_ => Draw()).Chunk(atOnce).Average(casting => casting.Max(worker => worker.Skill));

            IEnumerable<MovieWorkerController> Draw()
            {
                // Luck changes with the clock.
                studio.Clock.Skip(TimeSpan.FromSeconds(1));
                return Drafts.GenerateDraft(id, design.type, trade, new(), restartCooldown: false).candidates;
            }
        }
    }

    [Fact]
    public void A_draft_replaces_only_its_like_and_uses_up_what_was_guaranteed()
    {
        var directors = Drafts.GetLastGeneratedDraft(REGULAR, DIRECTOR);
        var guaranteed = new GuaranteedStatsSettings { guaranteedGenreStats = [eGenreStat.HORROR, eGenreStat.DRAMA] };

        var actors = Drafts.GenerateRegularDraft(ACTOR);
        // Takes HORROR, the first guaranteed genre, so DRAMA is left for the next draft.
        Drafts.GenerateDraft("PREMIUM_BASIC_ACTOR", PREMIUM, ACTOR, guaranteed, restartCooldown: false);
        var bought = Drafts.GenerateDraft("PREMIUM_BASIC_DIRECTOR", REGULAR, DIRECTOR, guaranteed, restartCooldown: false);
        // A director's design asked for an actor, like an unknown id, gives a draft without
        // candidates and leaves the recorded drafts alone.
        Assert.Empty(Drafts.GenerateDraft("PREMIUM_BASIC_DIRECTOR", PREMIUM, ACTOR, new(), restartCooldown: false).candidates);
        Assert.Empty(Drafts.GenerateDraft("NO_SUCH_DRAFT", PREMIUM, ACTOR, new(), restartCooldown: false).candidates);

        // The premium actor draft is missing because the bought one took its place. That one was
        // asked for as REGULAR, yet the regular director draft is still there.
        Assert.Equal([directors, actors, bought], Drafts.LastGeneratedDrafts.Values.SelectMany(drafts => drafts));
        Assert.True(bought.candidates[0].MovieWorkerModel.IsPremium);
        Assert.Equal(eGenreStat.DRAMA, bought.candidates[0].Stats.GenreStats[0]);
        Assert.Empty(guaranteed.guaranteedGenreStats);
    }

    [Fact]
    public void Somebody_who_was_bought_and_let_go_does_not_come_back_in_the_body_of_the_next_hire()
    {
        var star = Drafts.GenerateDraft("PREMIUM_MYTHIC_ACTOR", PREMIUM, ACTOR, new(), restartCooldown: false).candidates[0];
        Contacts.AddToContacts(star, PREMIUM);
        Contacts.RemoveFromContacts(star);
        var director = studio.Hire(eRarityStat.BEGINNER, DIRECTOR);
        // The freed id is given to the next hire. The saved data must therefore belong to the
        // director, or the star would return in his place after the restart.
        Assert.Equal(star.MovieWorkerModel.persistentModelID, director.MovieWorkerModel.persistentModelID);

        Reopen();

        Assert.Equal([DIRECTOR, ACTOR, DIRECTOR], Trades);
    }

    [Fact]
    public void Nobody_who_comes_to_a_casting_has_a_twin_or_a_namesake_there_or_among_the_contacts()
    {
        for (var casting = 0; casting < 100; casting++)
        {
            studio.Clock.Skip(TimeSpan.FromSeconds(7));
            // This query is lazy and drafts anew each time it is read, so it is read only once, by
            // ToList. The 7 people are 5 newcomers and the 2 contacts from the start.
            var newcomers = new[] { ACTOR, DIRECTOR }.SelectMany(trade => Drafts.GenerateRegularDraft(trade).candidates);
            var people = newcomers.Concat(Contacts.Contacts).ToList();
            Assert.Equal(7, people.Select(worker => worker.Face!.Features).Distinct().Count());
            Assert.Equal((7, 7), (people.DistinctBy(worker => worker.Name).Count(), people.DistinctBy(worker => worker.Surname).Count()));
        }
    }

    [Fact]
    public void Those_who_stand_side_by_side_at_a_casting_look_nothing_like_siblings()
    {
        for (var casting = 0; casting < 100; casting++)
        {
            var candidates = new[] { ACTOR, DIRECTOR }.SelectMany(trade => Drafts.GenerateRegularDraft(trade).candidates);
            var faces = candidates.Select(worker => worker.Face!).ToList();
            // Likeness may be 1 at most within a casting; the test of the contact list allows 2.
            Assert.DoesNotContain(faces, one => faces.Exists(other => other != one && other.GetLikeness(one) > 1));
        }
    }

    [Fact]
    public void No_two_contacts_look_like_twins_even_in_the_longest_list()
    {
        for (var hire = 0; hire < 60; hire++)
        {
            studio.Clock.Skip(TimeSpan.FromSeconds(70));
            var castings = new[] { ACTOR, DIRECTOR }.Select(trade => Drafts.GenerateRegularDraft(trade)).ToArray();
            Contacts.AddToContacts(castings[hire % 2].candidates[0], REGULAR);
            // Dropping the last entry, the oldest contact, holds the list at 12 while new faces
            // keep coming.
            if (Contacts.Contacts.Count > 12)
                Contacts.RemoveFromContacts(Contacts.Contacts[^1]);

            var faces = Contacts.Contacts.Select(worker => worker.Face!).ToList();
            Assert.All(faces, one => Assert.DoesNotContain(faces, other => other != one && other.GetLikeness(one) > 2));
        }
    }

    [Fact]
    public void A_saved_draft_whose_design_is_gone_is_skipped()
    {
        var saved = studio.Game.Get<IDraftPersistenceService>().GeneratePersistentData();
        var known = studio.Game.Get<IMovieWorkersSystem>().MovieWorkers.Count;
        (saved.drafts![0].id, saved.refreshTriesUsed) = ("RETIRED", 2);

        // Loading into the running game stands in for a restart. Of the two regular drafts one is
        // left, and the number of workers must not change.
        Drafts.Initialize();
        Drafts.Load(saved);

        Assert.Single(Drafts.LastGeneratedDrafts[REGULAR]);
        Assert.Equal((2, known), (Drafts.RefreshTriesLeft, studio.Game.Get<IMovieWorkersSystem>().MovieWorkers.Count));
    }

    [Fact]
    public void Research_makes_room_in_the_list()
    {
        Assert.Equal((true, false), (Contacts.CanDirectlyAddToContacts(4), Contacts.CanDirectlyAddToContacts(5)));

        // Two more spots move the limit from 4 to 6.
        studio.Game.Get<BonusRuntimeModel>().ContactListSpots.AddBonus("MORE_PAGES", 2);

        Assert.Equal((true, false), (Contacts.CanDirectlyAddToContacts(6), Contacts.CanDirectlyAddToContacts(7)));
    }

    [Fact]
    public void Stats_count_with_the_help_of_the_studio_and_wages_by_the_started_minute()
    {
        var actor = Contacts.Contacts[0];
        // A help of .25 turns 10 into 12.5, counted as 13, and 80 into 100, so the average of 56.5
        // becomes 57. Wages are 250 for each started minute less 30 once: 60 seconds cost 220, 61
        // seconds cost 500 - 30 = 470, and 0 seconds still cost 1.
        bonuses.GetStatBonusForMovieWorker(ACTOR).Returns(.25f);
        bonuses.GetMovieWorkerHiringCostBonus().Returns(30);
        actor.Stats.SetStats(
            [new ActorStatModel(eStatType.ACTOR, eActorPerkStat.VILLAIN, 10), new GenreStatModel(eStatType.GENRE, eGenreStat.DRAMA, 80)]);
        actor.MovieWorkerModel.SetHiringCost(250);

        var stats = actor.Stats;
        Assert.Equal((13, 0), (stats.GetActorStatValue(eActorPerkStat.VILLAIN), stats.GetBaseStatValue(eBaseStat.FAME)));
        Assert.Equal(57, stats.GetAverageStatPower());
        Assert.Equal((200, 0), (stats.GetGenrePerkBonus(eGenreStat.DRAMA), stats.GetGenrePerkBonus(eGenreStat.ACTION)));
        Assert.Equal([1, 220, 470], new float[] { 0, 60, 61 }.Select(stats.GetTotalHiringCost));
    }

    [Fact]
    public void Names_and_portraits_follow_from_the_numbers_that_are_saved()
    {
        // Only numbers are saved, so name 2 and surname 10 must go on meaning the same words, or
        // people in existing saves would be renamed. The skin color is not in the record and has
        // to be derived.
        var record = new MovieWorkerPersistentModel
        {
            persistentID = 77, peopleType = (int)ACTOR, rarity = (int)eRarityStat.EXPERIENCED, visualId = 3, nameId = 2, surnameId = 10,
        };

        var actor = studio.Game.Get<IMovieWorkersSystem>().CreateMovieWorker(record)!;

        Assert.Equal(("Buster Popcorn", eKinetraPeopleSkinColor.BROWN), (actor.CompleteName, actor.MovieWorkerModel.skinColor));
        Assert.Equal("UI/Characters/actor_beginner/icon_actor_beginner_3", actor.AvatarName);
        Assert.Equal("icon_actor_beginner_3_thumbnail", actor.ThumbnailName);
    }

    void Reopen()
    {
        // Workers and drafts taken before this call belong to the closed game and should be
        // fetched again.
        studio.Close();
        studio.Reopen();
    }
}
