/*
 * Checks how BindSingle fills services that depend on each other. Saves takes Films in its
 * constructor, while Films receives Saves through a property inherited from Service, which lets
 * the circle close. The tests resolve real containers and look at identity, order and missing
 * services.
 */
using Autofac;
using Orvanta.Core;

namespace Orvanta.Game.Tests.Kernel;

public class BindingsTests
{
    interface ISaves;

    sealed class Saves(Films films) : ISaves
    {
        public Films Films => films;
    }

    abstract class Service
    {
        [Inject]
        public ISaves Saves { get; private set; } = null!;
    }

    sealed class Films : Service
    {
        public bool SawSavesInHook { get; private set; }

        [Inject]
        public Critics? Critics { get; private set; }

        /// <summary>
        /// Records whether the inherited property was already filled when this injected method ran,
        /// so properties have to come first.
        /// </summary>
        [Inject]
        void Begin() => SawSavesInHook = Saves != null;
    }

    sealed class Critics;

    [Fact]
    public void Services_that_know_each_other_are_single_and_complete()
    {
        var builder = new ContainerBuilder();
        builder.BindSingle<Films>();
        builder.BindSingle<Saves>();
        using var container = builder.Build();

        var films = container.Resolve<Films>();

        Assert.Same(films, ((Saves)films.Saves).Films);
        Assert.Same(films.Saves, container.Resolve<Saves>());
        Assert.True(films.SawSavesInHook);
    }

    [Fact]
    public void Only_a_nullable_property_may_stay_empty()
    {
        var builder = new ContainerBuilder();
        builder.BindSingle<Films>();
        using var container = builder.Build();

        // Saves is not bound and its property isn't nullable, so resolving has to fail rather than
        // leave it null.
        Assert.ThrowsAny<Exception>(() => container.Resolve<Films>());

        var complete = new ContainerBuilder();
        complete.BindSingle<Films>();
        complete.BindSingle<Saves>();
        using var studio = complete.Build();
        // Critics is just as unbound here, but its property is nullable and stays null.
        Assert.Null(studio.Resolve<Films>().Critics);
    }
}
