/*
 * Tests people from spawning to despawning: walking, turning, animations, jobs and the state
 * machine that drives them. The constructor lays one straight pavement, and Plain registers the
 * real factories together with a guard figure and its machine. Person and machine work in both
 * directions: machine states order movement or animation, and their completion comes back as an
 * event that changes the state. Tests read the outcome from the state name and the figure, after
 * counting frames of .1 second against the figure's speeds.
 */
using System.Numerics;
using Autofac;
using Orvanta.Core;
using Orvanta.People;
using Orvanta.StateMachines;
using Orvanta.TimedJobs;
using Orvanta.UnitWalk;

namespace Orvanta.Game.Tests;

public sealed class PeopleTests : IDisposable, IPeopleStaticModelsService
{
    readonly TestStage stage;
    readonly UnitWalkSystem walk;
    readonly IPeopleSystem people;

    public PeopleTests()
    {
        stage = new TestStage(new PeopleModuleInstaller(), new Plain(this));
        (walk, people) = (stage.Services.Resolve<UnitWalkSystem>(), stage.Services.Resolve<IPeopleSystem>());
        var ways = stage.Services.Resolve<CityWays>().Pavements;
        // A single pavement of 20 units along the x axis, starting at the origin; Rebuild follows
        // once the nodes are connected.
        ways.Connect(ways.AddNode(default), ways.AddNode(new(20, 0, 0)));
        ways.Rebuild();
    }

    public void Dispose() => stage.Dispose();

    PeopleStaticModel? IPeopleStaticModelsService.FindPeopleStaticModel(string id) =>
        id == "NOBODY" ? null : new PeopleStaticModel { id = id, type = id };

    /// <summary>
    /// The first person made in a test gets id 1, the next 2. SpawnInWorld must follow, as the
    /// tests need the figure in BaseView.
    /// </summary>
    PeopleController Spawn()
    {
        var person = people.Spawn(people.GenerateUniqueId(), "GUARD")!;
        person.SpawnInWorld();
        return person;
    }

    /// <summary>
    /// Ends the walking job begun in the previous step, passes on its events and only then starts
    /// the next. A result therefore arrives one step after its job was started, which the frame
    /// counts allow for.
    /// </summary>
    void Step(int frames = 1, float seconds = .1f)
    {
        for (var i = 0; i < frames; i++)
        {
            stage.Step(1, seconds);
            people.Tick(seconds);
            walk.EndJob();
            walk.ProcessEvents();
            walk.StartJob(seconds);
        }
    }

    static string StateOf(PeopleController person) => ((Fsm)person.Fsm!).Machine.Current!.Name;

    /// <summary>
    /// Four units at speed 2 take 20 frames. One frame later the person still counts as moving,
    /// faces 90 degrees along the path and has not arrived; THERE comes only after the turn to 180.
    /// </summary>
    [Fact]
    public void A_person_walks_turns_and_only_then_has_arrived()
    {
        var person = Spawn();
        person.Navigation.MoveTo(new(4, 0, 0), Quaternion.CreateFromYawPitchRoll(MathF.PI, 0, 0));
        Step(frames: 21);
        Assert.Equal((true, "START"), (person.BaseView!.IsMoving, StateOf(person)));
        Assert.Equal(90, person.BaseView.Transform.Yaw, 1);
        Step(frames: 8);
        Assert.Equal((false, "THERE"), (person.BaseView.IsMoving, StateOf(person)));
        // Half a turn may read as 180 or -180, so the sign is dropped.
        Assert.Equal(180, MathF.Abs(person.BaseView.Transform.Yaw), 1);
        Assert.Equal(new Vector3(4, 0, 0), person.BaseView.Position);
    }

    [Fact]
    public void A_machine_sends_its_person_on_an_errand_and_hears_when_a_greeting_is_over()
    {
        var person = Spawn();
        person.SendEvent("GO");
        // At the errand's speed of 4 the way takes 10 frames and the turn back from 90 degrees 2
        // more. At the usual speed of 2 the walk alone would need 20, so 16 steps also prove that
        // the speed changed.
        Step(frames: 16);
        Assert.Equal(("THERE", new Vector3(4, 0, 0)), (StateOf(person), person.BaseView!.Position));
        Assert.Equal(0, person.BaseView.Transform.Yaw, 1);
        person.SendEvent("GREET");
        Assert.Equal(("GREETING", "wave"), (StateOf(person), person.BaseView.Animator!.State.Name));
        // The animation's end is reported by hand; it sends GREETED, which leads back to START.
        person.Animation.OnAnimationFinished();
        Assert.Equal("START", StateOf(person));
    }

    /// <summary>
    /// Stop must also drop the final rotation given to MoveTo. Otherwise the person could end at
    /// 180 degrees and not at the 90 asked for by Look.
    /// </summary>
    [Fact]
    public void Whoever_is_stopped_does_not_turn_later_to_where_it_should_have_looked()
    {
        var person = Spawn();
        person.Navigation.MoveTo(new(4, 0, 0), Quaternion.CreateFromYawPitchRoll(MathF.PI, 0, 0));
        Step(frames: 3);
        person.Navigation.Stop();
        person.Navigation.Look(Vector3.UnitX);
        Step(frames: 10);
        Assert.Equal("THERE", StateOf(person));
        Assert.Equal(90, person.BaseView!.Transform.Yaw, 1);
    }

    /// <summary>
    /// The first turn of 90 degrees would be over after .2 seconds, yet after three frames the
    /// state is still START. A replaced turn must not report completion; only the second one does.
    /// </summary>
    [Fact]
    public void A_turn_gives_way_to_the_next_one()
    {
        var person = Spawn();
        person.Navigation.Look(Vector3.UnitX);
        Step();
        person.Navigation.Look(-Vector3.UnitZ);
        Step(frames: 2);
        Assert.Equal("START", StateOf(person));
        Step(frames: 4);
        Assert.Equal("THERE", StateOf(person));
        Assert.Equal(180, MathF.Abs(person.BaseView!.Transform.Yaw), 1);
    }

    [Fact]
    public void Figures_are_lent_again_and_begin_afresh()
    {
        var first = Spawn();
        var figure = first.BaseView!;
        // Left unfinished on purpose, so the figure goes back in the middle of a turn and the next
        // person must not inherit it.
        first.Navigation.Look(-Vector3.UnitZ);
        people.Despawn(1);
        Assert.Null(people.Find(1));
        var second = Spawn();
        Assert.Equal(2, second.model.id);
        Assert.Same(figure, second.BaseView);
        // The machine comes along with the reused figure, so its PeopleId has to be set anew for
        // the new person.
        Assert.Equal(2, second.Fsm!.GetInt("PeopleId"));
        second.Navigation.MoveTo(new(2, 0, 0));
        Step(frames: 15);
        Assert.Equal("THERE", StateOf(second));
        Assert.Empty(stage.Log);
    }

    [Fact]
    public void Ids_are_taken_only_by_those_who_are_made()
    {
        // Asking for an id does not reserve it: two calls in a row both give 1.
        Assert.Equal((1, 1), (people.GenerateUniqueId(), people.GenerateUniqueId()));
        var person = people.Spawn(5, "GUARD")!;
        people.Spawn(3, "GUARD");
        Assert.Same(person, people.Spawn(5, "GUARD"));
        // The next id is one above the last person made, 3, not above the highest, 5. Asking for
        // the existing 5 again returned the same person and did not move the count.
        Assert.Equal(4, people.GenerateUniqueId());
        people.Dispose();
        Assert.Empty(people.Find(_ => true));
    }

    /// <summary>
    /// The machine of the first person removes its own owner, and the step must still get through
    /// the rest. A request for the unknown id 99 is only logged, so persons 2 and 3 remain.
    /// </summary>
    [Fact]
    public void A_person_sends_others_away_while_everybody_has_his_turn()
    {
        var (first, _, last) = (Spawn(), Spawn(), Spawn());
        first.SendEvent("DISMISS");
        Step();
        Assert.Null(people.Find(1));
        last.SendEvent("DISMISS_STRANGER");
        Assert.Contains("Unable to find people with id 99. Action PeopleDespawn wont execute.", stage.Log);
        Assert.Equal(2, people.Find(_ => true).Count);
    }

    /// <summary>
    /// Starting a second motion replaces the first listener without telling it. The listener is let
    /// go once told, so a second end report reaches nobody.
    /// </summary>
    [Fact]
    public void Only_the_last_motion_tells_of_its_end()
    {
        var person = Spawn();
        var ended = new List<string>();
        person.Animation.PlayAnimation("wave", new Listener(() => ended.Add("wave")));
        person.Animation.PlayAnimation("bow", new Listener(() => ended.Add("bow")));
        person.Animation.OnAnimationFinished();
        person.Animation.OnAnimationFinished();
        Assert.Equal(["bow"], ended);
    }

    [Fact]
    public void The_gauge_of_a_job_follows_the_person_and_leaves_a_second_after_the_end_or_with_the_person()
    {
        var person = Spawn();
        var gauges = new Gauges();
        var model = new TimedJobModel(1, 1, []);
        person.TimedJob.StartJob(new TimedJobController(model, new TimedJobSpeedFactorDefaultService(), person.TimedJob, gauges));
        person.BaseView!.Position = new(3, 0, 3);
        person.TimedJob.Tick(.5f);
        Assert.Equal(new Vector3(3, 0, 3), gauges.Lent!.Position);
        // Together .5 and .6 seconds pass the job's end at 1 second.
        person.TimedJob.Tick(.6f);
        Assert.False(person.TimedJob.IsWorkingOnJob);
        // After .9 seconds the gauge is still lent; two more frames make 1.1 and it is gone.
        Step(frames: 9);
        Assert.NotNull(gauges.Lent);
        Step(frames: 2);
        Assert.Null(gauges.Lent);

        person.TimedJob.StartJob(new TimedJobController(model, new TimedJobSpeedFactorDefaultService(), person.TimedJob, gauges));
        // Removing the person gives the gauge back at once, without the second of waiting.
        people.Despawn(person.model.id);
        Assert.Null(gauges.Lent);
    }

    sealed class Listener(Action told) : IPeopleAnimationEventsListener
    {
        public void OnAnimationFinished() => told();
    }

    /// <summary>
    /// Remembers just the latest view lent, and null after its return, which is all the test asks
    /// about.
    /// </summary>
    sealed class Gauges : ITimedJobViewsPool
    {
        public ITimedJobView? Lent { get; private set; }

        public ITimedJobView Spawn() => Lent = new TimedJobDefaultView();

        public void Despawn(ITimedJobView view) => Lent = null;
    }

    /// <summary>Guards who all look alike.</summary>
    sealed class Plain(IPeopleStaticModelsService templates) : Module
    {
        /// <summary>
        /// Shared by the guards, so the actions read PeopleId from the machine passed to them and
        /// nothing personal is stored in the graph. People begin in START, and the OnAny
        /// transitions work from whichever state the machine is in.
        /// </summary>
        static readonly StateMachineGraph graph = new StateMachineGraph()
            .Variable("PeopleId", 0)
            .State("START")
            .State("THERE")
            .State("DISMISSING").Do(machine => new PeopleDespawn { peopleId = machine.Variable<int>("PeopleId") })
            .State("SEARCHING").Do(_ => new PeopleDespawn { peopleId = 99 })
            .State("ERRAND").Do(machine => new PeopleMoveToPoint
            {
                peopleId = machine.Variable<int>("PeopleId"), worldPoint = new Vector3(4, 0, 0), hasToChangeSpeed = true, speed = 4,
                hasToLook = true, rotation = Quaternion.Identity,
            })
            .State("GREETING").Do(machine => new PeopleTriggerAnimation
            {
                peopleId = machine.Variable<int>("PeopleId"), triggerName = "greet", onAnimationFinishedEvent = "GREETED",
            })
            .OnAny("NAVIGATION_COMPLETED", "THERE")
            .OnAny("GO", "ERRAND")
            .OnAny("GREET", "GREETING")
            .OnAny("GREETED", "START")
            .OnAny("DISMISS", "DISMISSING")
            .OnAny("DISMISS_STRANGER", "SEARCHING");

        protected override void Load(ContainerBuilder builder)
        {
            builder.RegisterInstance(templates);
            // Must be a single instance: the test steps the walk system that it resolves, and the
            // people have to walk in that same one.
            builder.BindSingle<UnitWalkSystem>();
            builder.BindNew<PeopleController>();
            builder.BindSingle<IPeopleControllerFactory, PeopleControllerDefaultFactory>();
            builder.BindSingle<IPeopleModelFactory, PeopleModelDefaultFactory>();
            // The frame counts in the tests rest on these speeds: .2 units a frame, and 45 degrees
            // a frame, so a quarter turn takes two. The greet trigger leads to the wave state,
            // which the greeting test looks for.
            builder.RegisterInstance(new Template("Guard", () => new SceneObject
            {
                new PeopleDefaultView { movementSpeed = 2, rotationSpeed = 450 },
                new Animator(new AnimatorState("idle"), new AnimatorState("wave"), new AnimatorState("bow"))
                {
                    Triggers = { ["greet"] = "wave" },
                },
                new Fsm(graph),
            }));
            builder.BindSingle<IPeopleViewsPoolService, PeopleViewsPoolDefaultService>();
        }
    }
}
