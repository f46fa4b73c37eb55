using System.Runtime.CompilerServices;
using Orvanta.Core;
using Orvanta.Game.Tests.Films;
using Orvanta.Game.Tests.Pace;
using Orvanta.Game.Tests.Services;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.FilmResources;

namespace Orvanta.Game.Tests.City;

/// <summary>What the game is done with must not stay reachable: it runs for days, and restarts after every absence.</summary>
public sealed class MemoryTests : IDisposable
{
    readonly OpenedStudio studio = new();

    public void Dispose() => studio.Dispose();

    [Fact]
    public void A_restart_lets_go_of_the_scene_that_was_played_in()
    {
        var played = PlayForAWhile();

        studio.Minimize(TimeSpan.FromMinutes(2));
        studio.Game.Play(5);
        // The window asks for the layers in every frame, and so clears the list that is reused for them.
        Assert.NotEmpty(studio.Game.Engine.Interface.Layers);
        GC.Collect();

        Assert.Empty(played.Select(part => part.Target?.GetType().Name).OfType<string>());
    }

    [Fact]
    public void A_released_film_leaves_the_queues_of_the_departments()
    {
        var queues = studio.Game.Get<IFilmResourcesSystem>().FilmResourcesToProduce.Values;
        var film = studio.ShootFilm();
        Assert.NotEmpty(queues.SelectMany(queue => queue));

        studio.ReleaseFilm(film);

        Assert.Empty(queues.SelectMany(queue => queue));
    }

    /// <summary>In a method of its own, so that no local of the test holds on to anything.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    WeakReference[] PlayForAWhile()
    {
        new EagerPlayer(studio).PlayUntil(TimeSpan.FromMinutes(5));
        var player = new Playtester(studio);
        player.OpenShopAt("Builders");
        player.Buy("BUILDER_2");
        return [new(studio.Game.Get<GameSystem>()), new(studio.Game.Get<UISystem>()), new(studio.Game.Get<Scene>()), new(studio.Zones[0])];
    }
}
