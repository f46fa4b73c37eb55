/*
 * Watches the actors and director of a film through arriving, changing into costume, acting,
 * resting and going home. The tests shoot films in an OpenedStudio, play until a condition holds,
 * and then look at the workers' state machines and at the figures in the scene. Actor and Director
 * pick the last of their kind among the contacts, and Bodies finds the figures that a worker
 * shows. Two further tests check the game data for costumes and motions, and the outfits of
 * workshop employees.
 */
using System.Numerics;
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Actors;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.Zones;
using static Orvanta.Kinetra.Modules.Actors.eActorState;

namespace Orvanta.Game.Tests.Population;

public sealed class FilmCrewTests : IDisposable
{
    readonly OpenedStudio studio = new();

    /// <summary>
    /// Looked up at each use, so it also finds the current controller after the studio is reopened.
    /// Throws when there is no actor among the contacts.
    /// </summary>
    ActorController Actor => studio.Game.Get<IContactListService>().Find<ActorController>(_ => true)[^1];

    MovieWorkerController Director => studio.Game.Get<IContactListService>().GetAllWorkersOfType(eKinetraPeopleType.DIRECTOR).Last();

    eActorState? ActorState => (Actor.Fsm as ActorFSM)?.State;

    eMovieWorkerState? DirectorState => (Director.Fsm as MovieWorkerFSM)?.State;

    public void Dispose() => studio.Dispose();

    [Fact]
    public void The_crew_arrives_plays_in_costume_changes_back_and_goes_home_after_the_premiere()
    {
        var film = studio.ShootFilm(until: eFilmState.BUILDING_SET);
        List<eActorState> states = [];
        PlayUntil(() => Actor.IsActing);

        Assert.True(film.IsRecording);
        // The film already counts as recording, but makes no progress until the actor acts.
        Assert.Equal(0, film.ProductionProgress);
        Assert.Equal(eMovieWorkerState.DIRECTING, DirectorState);
        Assert.True(studio.FilmSet.Usage.IsUsing);
        // Exactly one body: the costume replaces the actor's own figure instead of being added to
        // it.
        Assert.StartsWith("role_western_01_", Assert.Single(Bodies(Actor)).Object.Name);
        Assert.InRange(Vector3.Distance(Actor.BaseView!.Position, Actor.Slot.CurrentLockedSlot!.view!.Position), 0, .1f);

        PlayUntil(() => ActorState == WAITING_RELEASE);
        Assert.StartsWith("actor_beginner_", Assert.Single(Bodies(Actor)).Object.Name);
        Assert.False(studio.FilmSet.Usage.IsUsing);

        studio.ReleaseFilm();
        PlayUntil(() => Actor.View is null && Director.View is null);
        Assert.Equal([START_FILM_PRODUCTION, WEAR_COSTUME, IN_PRODUCTION, REMOVE_COSTUME, WAITING_RELEASE, EXITING_STUDIO], states);

        // Wraps the studio's PlayUntil to note the actor's states on the way. A state equal to the
        // last one noted is skipped, so IN_PRODUCTION, RESTING, IN_PRODUCTION leaves a single
        // entry.
        void PlayUntil(Func<bool> isDone) => studio.PlayUntil(() =>
        {
            // Whether there is time for a rest between two takes is a matter of luck.
            if (ActorState is { } state and not (SELECTOR or RESTING) && state != states.LastOrDefault())
                states.Add(state);
            return isDone();
        });
    }

    [Fact]
    public void A_costume_shows_the_skin_and_hair_of_the_portrait_and_fits_the_gender_of_the_name()
    {
        var face = Casting.OfSprite(Actor.AvatarName)!;
        studio.ShootFilm(until: eFilmState.RECORDING);
        // Taken before the actor is in costume, to compare the two figures later.
        var own = Assert.Single(Bodies(Actor)).Look;
        studio.PlayUntil(() => Actor.IsActing);
        var costume = Assert.Single(Bodies(Actor));

        var portrait = Likeness.LookOf(face);
        Assert.Equal((portrait.Skin.Packed, portrait.Hair.Packed, portrait.Top.Packed), (own.Skin, own.Hair, own.Top));
        // The top is left out, since the costume brings its own clothes.
        Assert.Equal((own.Skin, own.Hair), (costume.Look.Skin, costume.Look.Hair));
        Assert.EndsWith(face.IsWoman ? "_w" : "_m", costume.Object.Name);
        Assert.Equal(face.IsWoman ? eKinetraPeopleGender.FEMALE : eKinetraPeopleGender.MALE, Actor.actorModel.gender);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1.5f)]
    [InlineData(30)]
    public void Those_who_are_cast_again_at_once_or_later_play_in_the_next_film(float secondsBetween)
    {
        var first = studio.ShootFilm(until: eFilmState.RECORDING);
        studio.PlayUntil(() => Actor.IsActing);
        // Cuts the recording short, so that the premiere can be held without waiting for it.
        first.FinishFilm();
        studio.ReleaseFilm();
        studio.Game.Play(secondsBetween);

        var second = studio.PlanFilm();
        // The theme is set explicitly, so that the costume tells which film the actor plays in.
        second.SetMainThematic(eThematicType.SAMURAI);
        studio.ShootFilm(until: eFilmState.RECORDING, second);
        studio.PlayUntil(() => Actor.IsActing, patience: 15);

        Assert.StartsWith("role_samurai_01_", Assert.Single(Bodies(Actor)).Object.Name);
        Assert.Equal(eMovieWorkerState.DIRECTING, DirectorState);
    }

    [Theory]
    [InlineData("idle")]
    [InlineData("somersault")]
    public void A_motion_that_never_ends_does_not_keep_an_actor_from_resting(string motion)
    {
        // Whichever of the motions the actor picks, it is this one.
        studio.Game.Get<KinetraGameStaticModel>().actorAnimations["ACTION"].genreAnimations = [.. Enumerable.Repeat(motion, 999)];
        studio.ShootFilm(until: eFilmState.RECORDING, LongFilm());

        studio.PlayUntil(() => ActorState == RESTING, patience: 60);
        Assert.False(Actor.IsActing);
        studio.PlayUntil(() => Actor.IsActing, patience: 20);
    }

    [Fact]
    public void The_largest_cast_finds_places_and_plays_on_when_the_stage_grows_and_the_game_is_reopened()
    {
        var film = LongFilm();
        // Adds the empty roles 1 to 3 for SetActor to fill; role 0 keeps the planned actor.
        film.model.actors.AddRange([null, null, null]);
        for (var role = 1; role < 4; role++)
            film.SetActor(studio.Hire(eRarityStat.BEGINNER + role), role);
        studio.ShootFilm(until: eFilmState.RECORDING, film);
        studio.PlayUntil(AllPlay, patience: 15);

        // Changing the level swaps the stage under the actors; a rest and a return to acting show
        // that they find places on the new one.
        studio.FilmSet.model.level = 3;
        studio.FilmSet.ShowViewCurrentLevel();
        studio.PlayUntil(() => ActorState == RESTING, patience: 60);
        studio.PlayUntil(() => Actor.IsActing, patience: 20);

        studio.Close();
        studio.Reopen();
        studio.PlayUntil(AllPlay, patience: 10);

        // Asks studio.Film rather than the local film, which dates from before the studio was
        // reopened. An actor who is null, walking, or without a locked slot fails the pattern.
        bool AllPlay() => 4 == studio.Film.Actors.Count(actor =>
            actor is { IsActing: true, Skin.IsShowingRoleSkin: true, View.IsMoving: false, Slot.CurrentLockedSlot.view: ActorSlotView });
    }

    [Fact]
    public void Every_theme_has_costumes_and_every_genre_motions_that_figures_know()
    {
        var templates = studio.Game.Engine.Templates;
        Assert.All(RoleCostumes.Visuals, theme => Assert.All(["01_m", "04_w"], role =>
            Assert.NotNull(templates.Load($"{theme.prefabsFolder}/{theme.prefabPrefix}{role}"))));
        var motions = studio.Game.Get<KinetraGameStaticModel>().actorAnimations.Values;
        // The sorted lists match when each genre has one entry, neither missing nor doubled.
        Assert.Equal(StatsExtensions.GetAllGenres(), motions.Select(ofGenre => ofGenre.genre).Order());
        Assert.Empty(motions.SelectMany(ofGenre => ofGenre.genreAnimations).Except(Motions.ByName.Keys));
    }

    [Fact]
    public void Employees_of_the_workshops_wear_the_outfits_of_their_trades()
    {
        var workshops = studio.Zones.Where(zone => zone.EmployeeType == eKinetraPeopleType.RESOURCE_EMPLOYEE).ToList();
        studio.Erect([.. workshops.Where(zone => !zone.IsBuilt).Select(zone => zone.ID)]);

        // The last three characters of the name are cut, so that variants of an outfit count as
        // one. The query runs in the assertion, after the workshops are erected.
        var outfits = workshops.SelectMany(zone => zone.Employees.EmployeesHired)
            .Select(employee => employee.View!.InstanceInScene!.Name[..^3]);

        Assert.Equal(["fx_employee", "photo_employee", "script_employee", "sound_employee"], outfits.Distinct().Order());
    }

    static IEnumerable<FigureRenderer> Bodies(MovieWorkerController worker) => worker.View!.Object.GetAllInChildren<FigureRenderer>();

    /// <summary>One that records for as long as the test likes.</summary>
    FilmController LongFilm()
    {
        // Set before planning, so that the film is planned with the long time.
        studio.Game.Get<KinetraGameStaticModel>().filmResources["PHOTO"].baseProductionTime = 1000;
        return studio.PlanFilm();
    }
}
