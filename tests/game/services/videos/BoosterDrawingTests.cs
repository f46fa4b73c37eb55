/*
 * Lets the real booster system and service draw boosters while the test class itself acts as
 * factory, source of definitions and listener. The boosters it makes have no occasion to become
 * available, so they can only wait, run out of time or dismiss themselves. Each dismissal comes
 * back to the listener, which passes it to the service, and the service looks for a successor.
 * Tests steer this through BoosterIds and stillborn, which they set before ActivateNewBooster.
 */
using Autofac;
using NSubstitute;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.VideoBoosters;

namespace Orvanta.Game.Tests.Services;

/// <summary>Which booster comes next, and when.</summary>
public sealed class BoosterDrawingTests : IVideoBoosterControllerFactory, IVideoBoosterStaticModelsService, IVideoBoosterEventsListener
{
    const float Delay = 10;
    const float MaxInactiveTime = 5;

    /// <summary>
    /// Ids of the kinds that dismiss themselves on creation. The boosters hold this same set, so a
    /// change here counts for the next one made.
    /// </summary>
    readonly HashSet<string> stillborn = [];
    readonly IContainer services;
    readonly VideoBoosterSystem system;
    readonly KinetraVideoBoosterService service;

    public BoosterDrawingTests()
    {
        var builder = new ContainerBuilder();
        builder.RegisterInstance<IVideoBoosterEventsListener>(this);
        builder.RegisterInstance(Substitute.For<IVideoBoosterBonusService>());
        builder.BindNew<FilmlessBooster>();
        services = builder.Build();
        // A fixed seed, shared by the model factory and the service, makes the draws repeat from
        // run to run.
        var random = new Random(1);
        system = new VideoBoosterSystem(this, new VideoBoosterModelFactory(random), new VideoBoosterViewProvider(), this);
        service = new KinetraVideoBoosterService(system, this, random);
    }

    public List<string> BoosterIds { get; private set; } = ["A", "B"];

    string Current => service.CurrentBooster!.StaticModel.id;

    /// <summary>
    /// With 50, 30, 20 the running sums are 50, 80, 100. A draw of .5 just reaches 50 and gives
    /// tier 0, and .505 passes it and gives tier 1. In the last row the chances add up to only 90,
    /// and the last tier is still expected.
    /// </summary>
    [Theory]
    [InlineData(new float[] { 50, 30, 20 }, .5f, 0)]
    [InlineData(new float[] { 50, 30, 20 }, .505f, 1)]
    [InlineData(new float[] { 50, 30, 10 }, .95f, 2)]
    public void The_tier_is_the_first_whose_running_sum_reaches_the_draw(float[] probabilities, float draw, int tier)
    {
        var random = Substitute.For<Random>();
        random.NextSingle().Returns(draw);

        Assert.Equal(tier, new KinetraVideoBoosterStaticModel { probabilities = probabilities }.CalculateRandomTier(random));
    }

    [Fact]
    public void A_booster_without_an_occasion_gives_way_to_the_other_kind_when_its_time_is_up()
    {
        service.ActivateNewBooster();
        for (var round = 0; round < 6; round++)
        {
            var before = Current;
            // The limit is 10 of waiting plus 5 of inactivity. After 14 the booster must still be
            // there, and the next 1 completes the 15.
            system.Tick(Delay + MaxInactiveTime - 1);
            Assert.Equal(before, Current);
            system.Tick(1);
            Assert.NotEqual(before, Assert.Single(system.VideoBoosterControllers).StaticModel.id);
        }
    }

    [Theory]
    [InlineData("A")]
    [InlineData("A", "B")]
    public void A_successor_is_found_even_when_every_kind_is_still_in_the_system(params string[] ids)
    {
        BoosterIds = [.. ids];
        service.ActivateNewBooster();
        // No tick runs between the dismissals, so dismissed boosters can still be in the system
        // when a successor is drawn. With the single kind A, the successor has to be of the same
        // kind.
        for (var dismissed = 0; dismissed < 3; dismissed++)
            service.CurrentBooster!.Dismiss();
        system.Tick(0);

        Assert.Same(service.CurrentBooster, Assert.Single(system.VideoBoosterControllers));
    }

    [Fact]
    public void Boosters_that_dismiss_themselves_while_they_are_made_are_tried_again_later()
    {
        stillborn.UnionWith(BoosterIds);
        service.ActivateNewBooster();
        Assert.False(service.HasAnyBooster);

        system.Tick(0);
        // A stays stillborn, so B is the only kind that can survive the service's next try.
        stillborn.Remove("B");
        ((ITickable)service).Tick();
        Assert.Equal("B", Current);
    }

    [Fact]
    public void Without_definitions_nothing_is_drawn()
    {
        BoosterIds = [];
        service.ActivateNewBooster();
        Assert.False(service.HasAnyBooster);
    }

    /// <summary>
    /// Accepts whatever id it is given. One tier with equal shortest and longest wait leaves
    /// nothing to chance in the timing.
    /// </summary>
    KinetraVideoBoosterStaticModel IVideoBoosterStaticModelsService.Find(string id) =>
        new() { id = id, probabilities = [100], minWaitTime = [Delay], maxWaitTime = [Delay], maxInactiveTime = MaxInactiveTime };

    VideoBoosterController IVideoBoosterControllerFactory.Create(KinetraVideoBoosterModel model) =>
        services.Resolve<FilmlessBooster>(TypedParameter.From(model), TypedParameter.From(stillborn));

    void IVideoBoosterEventsListener.OnVideoBoosterAvailable(VideoBoosterController controller) => Assert.Fail("It has no occasion.");

    void IVideoBoosterEventsListener.OnVideoBoosterClaimed(VideoBoosterController controller) => Assert.Fail("It was never available.");

    void IVideoBoosterEventsListener.OnVideoBoosterDismissed(VideoBoosterController controller) =>
        service.OnBoosterClaimedOrDismissed(controller);

    sealed class FilmlessBooster(KinetraVideoBoosterModel model, HashSet<string> stillborn) : VideoBoosterController(model)
    {
        public override string RewardIconName => "";

        public override float GetRewardAmount() => 0;

        protected override bool CanBecomeAvailableInternal() => false;

        protected override void ClaimInternal() { }

        protected override void RestartInternal()
        {
            // Runs while the booster is being made, so the dismissal reaches the service before
            // ActivateNewBooster has returned.
            if (stillborn.Contains(StaticModel.id))
                Dismiss();
        }
    }
}
