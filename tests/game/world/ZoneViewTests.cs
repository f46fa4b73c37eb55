/*
 * Checks which look a ZoneView shows for a level and that places, opening hours and guest events
 * follow it. The constructor registers a template family, hangs the cafe under a square and only
 * then initializes the view, which finds its parent zone above it; Clock notes the calls to the
 * time service.
 */
using Autofac;
using Orvanta.StateMachines;
using Orvanta.Times;
using Orvanta.Zones;

namespace Orvanta.Game.Tests.World;

public sealed class ZoneViewTests : IDisposable
{
    readonly List<string> clock = [];
    readonly TestStage stage;
    readonly ZoneView view;
    readonly BaseSlotView doorstep = new();

    public ZoneViewTests()
    {
        stage = new TestStage(new Clock(clock));
        stage.Engine.Templates.RegisterFamily("Cafes/cafe_", look => new SceneObject
        {
            new ModelRenderer { Mesh = new Mesh([], []) },
            new KinetraTimeScheduled(),
            new Fsm(new StateMachineGraph().State("EMPTY").On("USING_STARTED", "BUSY").State("BUSY").On("USING_FINISHED", "EMPTY")),
            new SceneObject("Table " + look) { new BaseSlotView() },
        });
        view = new ZoneView { Id = "CAFE_1", TemplateId = "CAFE", prefabFolder = "Cafes", prefabPrefix = "cafe" };
        stage.Scene.Add(new SceneObject("Square") { new ZoneView { Id = "SQUARE_1", TemplateId = "SQUARE" } });
        stage.Scene.Roots[^1].Add(new SceneObject("Cafe") { view, new SceneObject("Doorstep") { doorstep } });
        view.Initialize();
    }

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// The look is added behind the view's own children, so the last child is what is seen.
    /// </summary>
    string Shown => view.Object.Children[^1].Name;

    [Fact]
    public void Each_level_shows_its_look_with_the_places_in_it()
    {
        Assert.Equal("SQUARE_1", view.ParentZoneView?.Id);
        view.SetVisualOverrides([1, 1, 2]);
        // Overrides 1, 1, 2 stand for levels 1 to 3; level 4 goes on from the last with 2 + 1 = 3.
        foreach (var (level, look) in new[] { (0, "cafe_00"), (1, "cafe_01"), (2, "cafe_01"), (4, "cafe_03") })
        {
            view.ShowLevel(level);
            Assert.Equal((level, look), (view.level, Shown));
        }
        // The zone's own places come before those of the look, which change with it.
        Assert.Same(doorstep, view.Slots[0]);
        Assert.Equal("Table 03", ((BaseSlotView)view.Slots[1]).Object.Name);
        view.ShowBuilding();
        Assert.Equal("cafe_Building", Shown);
        Assert.Equal("Table Building", ((BaseSlotView)view.Slots[1]).Object.Name);
    }

    [Fact]
    public void Only_what_is_shown_keeps_hours_and_hears_of_guests()
    {
        view.ShowLevel(1);
        view.ShowLevel(2);
        // A noted call reads as service, dot, method, so piece 1 is the method: the old look signs
        // off before the new one signs on.
        Assert.Equal(["Register", "Unregister", "Register"], clock.Select(call => call.Split(' ', '.')[1]));
        view.OnStartUsing();
        Assert.Equal("BUSY", view.Object.GetInChildren<Fsm>()!.Machine.Current!.Name);
        view.OnFinishUsing();
        Assert.Equal("EMPTY", view.Object.GetInChildren<Fsm>()!.Machine.Current!.Name);
    }

    sealed class Clock(List<string> heard) : Module
    {
        protected override void Load(ContainerBuilder builder) => builder.RegisterInstance(CallLog.Substitute<ITimeService>(heard));
    }
}
