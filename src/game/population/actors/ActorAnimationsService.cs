/*
 * Picks a random animation for an actor from the caller's list joined with that of the film's
 * genre. The genre comes from the films in production and its animations from the design data,
 * which a small service exposes by id.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.People;

namespace Orvanta.Kinetra.Modules.Actors;

/// <summary>Lets actors play what fits the genre of their film.</summary>
public interface IActorAnimationsService
{
    /// <param name="additionalAnimations">What may be played besides the genre's own.</param>
    /// <param name="externalListener">Hears when it has been played.</param>
    void PlayActorAnimation(
        ActorController actor, IEnumerable<string> additionalAnimations, IPeopleAnimationEventsListener? externalListener);
}

public interface IActorAnimationsStaticModelsService
{
    IReadOnlyDictionary<string, ActorAnimationsStaticModel> ActorAnimations { get; }
}

public sealed class ActorAnimationsStaticModelsService(KinetraGameStaticModel design) : IActorAnimationsStaticModelsService
{
    public IReadOnlyDictionary<string, ActorAnimationsStaticModel> ActorAnimations => design.actorAnimations;
}

public sealed class ActorAnimationsService(IActorAnimationsStaticModelsService design, IFilmsSystem films, Random random)
    : IActorAnimationsService
{
    public void PlayActorAnimation(
        ActorController actor, IEnumerable<string> additionalAnimations, IPeopleAnimationEventsListener? externalListener)
    {
        // An actor whose film isn't in production counts as UNKNOWN, which may still match an
        // entry in the design data.
        var genre = films.FilmsInProduction.GetValueOrDefault(actor.actorModel.CurrentFilmID)?.Genre ?? eGenreStat.UNKNOWN;
        // The entries are keyed by id, not genre, hence the search; the first match wins, and none
        // gives an empty list.
        var ofGenre = design.ActorAnimations.Values.FirstOrDefault(animations => animations.genre == genre)?.genreAnimations ?? [];
        string[] choice = [.. additionalAnimations, .. ofGenre];
        // With nothing to choose from, the listener is not passed on, so it hears nothing of this
        // call.
        if (choice.Length == 0)
            Debug.LogError("#ActorAnimations# No animations found to play for genre " + genre);
        else
            actor.Animation.PlayAnimation(random.Pick(choice), externalListener);
    }
}
