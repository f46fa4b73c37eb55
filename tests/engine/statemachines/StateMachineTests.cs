/*
 * Checks how a StateMachine runs the graph it is given: when actions enter, update and exit, how
 * events and finished states lead on, and what happens on failures and calls from within an
 * action. The test actions write into one list, where "a" stands for entering, "a~" for an update
 * and "a!" for leaving, so Told shows the whole course as one line. Start enables the machine at
 * once, and steps that need no update have already happened when it returns. Tests that set
 * variables first or watch the enabling build the machine themselves.
 */
namespace Orvanta.Engine.Tests;

public class StateMachineTests
{
    readonly List<string> told = [];
    readonly List<LogEntry> logged = [];
    readonly EngineLog log = new();

    public StateMachineTests() => log.Written += logged.Add;

    string Told => string.Join(" ", told);

    StateMachine Start(StateMachineGraph graph)
    {
        var machine = new StateMachine(graph, log);
        machine.Enable();
        return machine;
    }

    /// <summary>An action that tells what happens to it and does on entering what the test wants.</summary>
    sealed class Act(List<string> told, string name, Action<Act>? onEnter = null, Action<Act>? onUpdate = null) : StateAction
    {
        /// <summary>
        /// Finish and SendEvent are protected in the base, so these two open them to the lambdas of
        /// the tests.
        /// </summary>
        public void End() => Finish();

        public void Send(string eventName) => SendEvent(eventName);

        protected override void OnEnter()
        {
            told.Add(name);
            onEnter?.Invoke(this);
        }

        protected override void OnUpdate(float delta)
        {
            told.Add(name + "~");
            onUpdate?.Invoke(this);
        }

        protected override void OnExit() => told.Add(name + "!");
    }

    /// <summary>
    /// Gives a factory instead of an action, because the graph makes its actions for the machine
    /// that runs them.
    /// </summary>
    Func<StateMachine, StateAction> Do(string name, Action<Act>? onEnter = null, Action<Act>? onUpdate = null) =>
        _ => new Act(told, name, onEnter, onUpdate);

    /// <summary>
    /// Ends while it is still entering, so it gets no update.
    /// </summary>
    Func<StateMachine, StateAction> Instant(string name) => Do(name, act => act.End());

    [Fact]
    public void Actions_begin_together_or_one_after_another_and_a_finished_state_leads_on()
    {
        var machine = Start(new StateMachineGraph()
            .State("FIRST").Do(Do("a", null, act => act.End())).Do(Instant("b")).Then(Instant("c")).OnFinished("SECOND")
            .State("SECOND").Do(Do("d")));
        // Do lets a and b begin together, while c waits for the actions before it to end.
        Assert.Equal("a b", Told);

        machine.Update(0.1f);
        machine.Update(0.1f);

        // The end of a in its update lets c begin. Once c has ended as well, the state is
        // finished: its actions leave in the order they were added, b included although it ended
        // long before, and d enters.
        Assert.Equal("a b a~ c a! b! c! d d~", Told);
        Assert.Equal("SECOND", machine.Current?.Name);
    }

    [Fact]
    public void An_event_moves_a_machine_only_after_the_action_that_sent_it_has_returned()
    {
        var machine = Start(new StateMachineGraph()
            .Variable("zone", "none")
            .State("SEARCH")
                .Do(Do("search", act =>
                {
                    act.Send("FOUND");
                    // Set after the event was sent and still seen by VISIT, since the change of
                    // state waits until this action returns. The second action of SEARCH does not
                    // even begin.
                    act.Machine.Variable<string>("zone").Value = "cafe";
                }))
                .Do(Do("never"))
                .On("FOUND", "VISIT")
            .State("VISIT").Do(m => new Act(told, "visit", _ => told.Add(m.Variable<string>("zone").Value))));

        Assert.Equal("search search! visit cafe", Told);
        Assert.Equal("VISIT", machine.Current?.Name);
    }

    [Fact]
    public void A_way_of_the_state_comes_before_one_of_the_whole_graph_and_other_events_do_nothing()
    {
        var machine = Start(new StateMachineGraph()
            .State("A").On("NEXT", "B")
            .State("B")
            .State("C")
            .OnAny("NEXT", "C"));

        machine.SendEvent("OTHER");
        Assert.Equal("A", machine.Current?.Name);
        // Both ways fit in A, its own to B and the general one to C, and its own wins. B has none
        // of its own, so the next event takes the general one.
        machine.SendEvent("NEXT");
        Assert.Equal("B", machine.Current?.Name);
        machine.SendEvent("NEXT");
        Assert.Equal("C", machine.Current?.Name);
    }

    [Fact]
    public void An_action_can_still_send_its_event_when_its_state_was_left()
    {
        Act walk = null!;
        // The action ends on entering, so the machine is already in REST when the action it has
        // left sends ARRIVED.
        var machine = Start(new StateMachineGraph()
            .State("WALK").Do(Do("walk", act => (walk = act).End())).OnFinished("REST")
            .State("REST").On("ARRIVED", "SIT")
            .State("SIT"));

        walk.Send("ARRIVED");

        Assert.Equal("SIT", machine.Current?.Name);
    }

    [Fact]
    public void A_machine_that_its_own_action_disables_and_others_enable_again_starts_afresh()
    {
        var returns = 0;
        // Declared before the child, whose action captures the variable. It must be set before the
        // child is enabled, or the first event would hit null.
        StateMachine parent = null!;
        var child = new StateMachine(new StateMachineGraph()
            .State("WORK").Do(Do("work", act =>
            {
                act.Machine.Disable();
                // Only the first run calls the parent. Otherwise each run would have the child
                // enabled again, without end.
                if (returns++ == 0)
                    parent.SendEvent("RETURN_TO_PARENT");
                told.Add("returned");
            })), log);
        parent = Start(new StateMachineGraph()
            .State("IDLE").On("RETURN_TO_PARENT", "SELECT")
            .State("SELECT").Do(Do("select", act =>
            {
                // Comes while the child is still inside its own action. The new start waits for
                // that action to return, which is why "select!" is told before "returned".
                child.Enable();
                act.End();
            })).OnFinished("IDLE"));

        child.Enable();

        // The first run is left after it returns, then a new one begins, disables its machine
        // again and is left too, with nobody to enable it a third time.
        Assert.Equal("work select select! returned work! work returned work!", Told);
        Assert.Equal((false, null), (child.IsEnabled, child.Current));
    }

    [Fact]
    public void Enabling_enters_the_first_state_or_the_one_given_and_keeps_the_variables()
    {
        var machine = new StateMachine(new StateMachineGraph()
            .Variable("PeopleId", 0)
            .State("A").Do(Do("a"))
            .State("B").Do(Do("b")), log);
        machine.Variable<int>("PeopleId").Value = 7;
        // The machine is not enabled yet, so neither the event nor the update may do or tell
        // anything.
        machine.SendEvent("LOST");
        machine.Update(1);

        machine.Enable();
        machine.Disable();
        machine.Enable("B");

        Assert.Equal("a a! b", Told);
        Assert.Equal(7, machine.Variable<int>("PeopleId").Value);
        // The variable exists, but as an int; asked for as a string, it is not found.
        Assert.Null(machine.FindVariable<string>("PeopleId"));
    }

    [Fact]
    public void An_action_that_fails_is_logged_and_does_not_hold_up_its_state()
    {
        // The exception comes while entering, after the name was noted. The action then counts as
        // ended, so with b done the state is finished.
        var machine = Start(new StateMachineGraph()
            .State("A").Do(Do("a", _ => throw new InvalidOperationException("no door"))).Do(Instant("b")).OnFinished("B")
            .State("B"));

        Assert.Equal("B", machine.Current?.Name);
        Assert.Contains("no door", Assert.Single(logged).Message);
    }

    [Fact]
    public void A_graph_that_runs_in_circles_is_reported_and_does_not_hang_the_game()
    {
        // Neither state has an action to wait for, so each is finished as soon as it is entered.
        // That Start returns at all is half of the test.
        Start(new StateMachineGraph().State("A").OnFinished("B").State("B").OnFinished("A"));

        Assert.Contains("runs in circles", Assert.Single(logged).Message);
    }

    [Fact]
    public void A_graph_that_leads_nowhere_is_refused()
    {
        var graph = new StateMachineGraph().State("A").On("GO", "NOWHERE");

        // Refused when the machine is built, not when GO is sent, and the message names the
        // missing state.
        Assert.Contains("NOWHERE", Assert.Throws<InvalidOperationException>(() => new StateMachine(graph, log)).Message);
    }

    [Fact]
    public void Waiting_reads_its_lengths_from_the_machine()
    {
        var machine = new StateMachine(new StateMachineGraph()
            .Variable("min", 1f)
            .Variable("max", 1f)
            .State("WAIT").Do(m => new WaitAction(m.Variable<float>("min"), m.Variable<float>("max"))).OnFinished("GO")
            .State("GO"), log);
        // Equal bounds leave one possible length. It is set after the machine was built, so a wait
        // that had kept the 1 from then would be over in the first update.
        machine.Variable<float>("min").Value = machine.Variable<float>("max").Value = 3;
        machine.Enable();

        machine.Update(2.9f);
        Assert.Equal("WAIT", machine.Current?.Name);
        // Brings the sum to 3.1 seconds, past the 3 that were set.
        machine.Update(0.2f);
        Assert.Equal("GO", machine.Current?.Name);
    }

    [Fact]
    public void Updates_and_changes_of_state_allocate_nothing()
    {
        var machine = Start(new StateMachineGraph()
            .State("A").Do(_ => new WaitAction(0.1f)).OnFinished("B")
            .State("B").Do(_ => new WaitAction(5)).On("GO", "A"));
        // A first round outside the measurement takes what is allocated once, such as by compiling
        // the methods on their first run.
        Play();

        Assert.Equal(0, Garbage.Of(Play));

        void Play()
        {
            for (var i = 0; i < 100; i++)
            {
                // The wait in A is as long as one update, and GO leads back from B, so the loop
                // keeps changing states.
                machine.Update(0.1f);
                machine.SendEvent("GO");
            }
        }
    }
}
