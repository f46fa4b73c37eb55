/*
 * Workers come from Generate, which may return null, and are then spawned in the world. The skin
 * operations reach only actors that are already spawned, so they do nothing on an empty lot.
 */
using Orvanta.Kinetra.Modules.Actors;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>Puts actors and directors on the lot, and changes what the actors wear.</summary>
public sealed class MovieWorkersHacks : Hacks
{
    /// <summary>
    /// Exclusive upper bound for the random role, which is thus 0, 1 or 2.
    /// </summary>
    const int Roles = 3;

    [Inject]
    IMovieWorkersSystem MovieWorkers { get; set; } = null!;

    /// <summary>Only those on the lot have a figure to dress.</summary>
    List<ActorController> Actors => MovieWorkers.Find<ActorController>(actor => actor.IsSpawnedInWorld);

    public void SpawnBeginnerActor() => Generate(eRarityStat.BEGINNER, eKinetraPeopleType.ACTOR)?.SpawnInWorld();

    public void SpawnSuperStarActor() => Generate(eRarityStat.SUPER_STAR, eKinetraPeopleType.ACTOR)?.SpawnInWorld();

    public void SpawnBeginnerDirector() => Generate(eRarityStat.BEGINNER, eKinetraPeopleType.DIRECTOR)?.SpawnInWorld();

    public void SpawnSuperStarDirector() => Generate(eRarityStat.SUPER_STAR, eKinetraPeopleType.DIRECTOR)?.SpawnInWorld();

    public void SpawnActorAndDressRole()
    {
        // The type test also covers null, so a failed generation ends here.
        if (Generate(eRarityStat.EXPERIENCED, eKinetraPeopleType.ACTOR) is not ActorController actor)
            return;
        // Role and thematic are set before the actor appears, and the role skin is asked for last,
        // since there is no figure to dress until the actor is spawned.
        actor.actorModel.SetRole(Engine.Random.Next(Roles));
        actor.actorModel.SetFilmMainThematic(Engine.Random.Next(2) == 0 ? eThematicType.GHOST : eThematicType.VACATION);
        actor.SpawnInWorld();
        actor.Skin.ShowRoleSkin();
    }

    public void ShowCommonSkin() => Actors.ForEach(actor => actor.Skin.ShowCommonSkin());

    public void ShowRoleSkin() => Actors.ForEach(actor => actor.Skin.ShowRoleSkin());

    /// <summary>
    /// Callers must allow for null; the spawn buttons then do nothing.
    /// </summary>
    MovieWorkerController? Generate(eRarityStat rarity, eKinetraPeopleType type) =>
        MovieWorkers.GenerateRandomMovieWorker(rarity, type, GuaranteedStatsSettings.Default);
}
