using Orvanta.Kinetra.Modules.Actors;
using Orvanta.Kinetra.Modules.MovieWorkers;

namespace Orvanta.Kinetra.Modules.Films;

/// <content>Who directs and who plays.</content>
partial class FilmController
{
    public MovieWorkerController? Director => model.director;

    /// <summary>Those who have been cast, without the roles that are still open.</summary>
    public IEnumerable<ActorController> Actors => model.actors.OfType<ActorController>();

    /// <summary>The director, then the actors.</summary>
    public IEnumerable<MovieWorkerController> Crew => model.actors.Prepend(Director).OfType<MovieWorkerController>();

    /// <summary>How many roles the main theme offers.</summary>
    public int ActorsCapacity { get; private set; }

    /// <summary>Choosing the present director again leaves the chair empty.</summary>
    public void SetDirector(MovieWorkerController? newDirector)
    {
        Director?.MovieWorkerModel.SetPreselected(false);
        model.director = newDirector == Director ? null : newDirector;
        Director?.MovieWorkerModel.SetPreselected(true);
    }

    /// <summary>Casting somebody who has a role already takes that role away.</summary>
    public void SetActor(MovieWorkerController? newActor, int roleIndex)
    {
        if (newActor is not ActorController actor)
            return;
        if (roleIndex < 0 || roleIndex >= model.actors.Count)
        {
            Debug.LogError($"#Film# Actor {actor.actorModel.persistentModelID} couldn't be added to film actors for role {roleIndex}");
            return;
        }
        if (model.actors.IndexOf(actor) is >= 0 and var presentRole)
            Vacate(presentRole);
        else
            Cast(actor, roleIndex);
        model.actors = [.. model.actors.OrderBy(role => role is null)];
    }

    /// <summary>Whoever hasn't arrived yet doesn't hear it.</summary>
    public void SendEventToMovieWorkers(string eventName)
    {
        foreach (var worker in Crew)
            worker.SendEvent(eventName);
    }

    /// <summary>Everybody keeps their role, also when designers have since given the theme fewer.</summary>
    internal void RecastAsSaved(List<MovieWorkerController> actors)
    {
        OfferRoles(Math.Max(ActorsCapacity, actors.Count));
        foreach (var (role, actor) in actors.Index())
            SetActor(actor, role);
    }

    void Cast(ActorController actor, int roleIndex)
    {
        Vacate(roleIndex);
        model.actors[roleIndex] = actor;
        actor.actorModel.SetRole(roleIndex);
        actor.actorModel.SetPreselected(true);
    }

    void Vacate(int roleIndex)
    {
        model.actors[roleIndex]?.MovieWorkerModel.SetPreselected(false);
        model.actors[roleIndex] = null;
    }

    void ResizeCast()
    {
        if (MainTheme is { } theme)
            OfferRoles(Math.Max(1, theme.ActorsCapacity));
    }

    void OfferRoles(int count)
    {
        ActorsCapacity = count;
        model.actors = [.. Enumerable.Range(0, count).Select(role => model.actors.ElementAtOrDefault(role))];
    }
}
