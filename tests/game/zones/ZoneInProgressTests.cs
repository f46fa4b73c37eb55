/*
 * Checks how ZoneInProgressSubController borrows a sign from a pool, places it over a building,
 * keeps it ticking and gives it back. The test class is itself the pool and lends the same sign
 * each time, so the count of signs lent and the sign's recorded state show what the controller
 * did.
 */
using System.Numerics;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Game.Tests.Zones;

public sealed class ZoneInProgressTests : IDisposable, IInProcessWidgetsPool
{
    readonly ZonesFixture studio = new();
    readonly Sign sign = new();
    /// <summary>
    /// Goes up on Spawn and down on Despawn: 1 means one sign is out, 2 a second loan, and -1 a
    /// sign given back twice.
    /// </summary>
    int lent;

    public void Dispose() => studio.Dispose();

    IInProcessWidget IInProcessWidgetsPool.Spawn()
    {
        lent++;
        return sign;
    }

    void IInProcessWidgetsPool.Despawn(IInProcessWidget widget) => lent--;

    [Fact]
    public void The_sign_over_a_building_goes_on_to_show_what_it_was_made_for()
    {
        var anchor = new SceneObject { Transform = { Position = new(0, 5, 0) } };
        var zone = studio.Build("RESEARCH", level: 1, view: new TestZoneView { InProcessWidgetParent = anchor });
        var progress = new ZoneInProgressSubController(zone, this);
        var research = new Research { RemainingTime = 60 };
        progress.ShowInProcessWidget(research);
        // A second request while a sign is out must be ignored. The count stays 1 and the sign
        // still shows the first research.
        progress.ShowInProcessWidget(new Research());
        progress.Tick(.5f);
        Assert.Equal((1, research, new Vector3(0, 5, 0), .5f), (lent, sign.Shown, sign.Transform.Position, sign.Time));

        progress.HideInProcessWidget();
        // Hiding twice gives the sign back once, so the count is 0 and not -1. The tick that
        // follows must not reach the returned sign, whose time stays at .5.
        progress.HideInProcessWidget();
        progress.Tick(.5f);
        Assert.Equal((0, .5f), (lent, sign.Time));

        progress.ShowInProcessWidget(research);
        // With no time remaining, the next Tick returns the sign without any call to
        // HideInProcessWidget.
        research.RemainingTime = 0;
        progress.Tick(.5f);
        Assert.Equal(0, lent);
    }

    sealed class Research : IInProgressService
    {
        public string IconName => "icon_research";

        public int RemainingTime { get; set; }

        public float Progress => .5f;
    }

    sealed class Sign : IInProcessWidget
    {
        public Transform Transform { get; } = new SceneObject().Transform;

        public IInProgressService? Shown { get; private set; }

        public float Time { get; private set; }

        public void SetData(IInProgressService inProgressService) => Shown = inProgressService;

        public void Tick(float deltaTime) => Time += deltaTime;

        public void Show() { }

        public void Hide() { }
    }
}
