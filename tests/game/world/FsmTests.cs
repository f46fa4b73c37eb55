/*
 * Tests a state machine that loads child machines by name and lets one of them take its place.
 * Create builds root and child from the same design, and their writers add the machine's name on
 * every update. The engine's log goes into the same list, so a test sees work and complaints in
 * one order.
 */
using Orvanta.StateMachines;

namespace Orvanta.Game.Tests;

public sealed class FsmTests : IDisposable
{
    readonly GameEngine engine = new();
    readonly List<string> lines = [];
    readonly AsyncLoadedFsm root;

    public FsmTests()
    {
        engine.Log.Written += entry => lines.Add(entry.Message);
        // The family prefix must equal folderPath plus prefix from Create. Only WORK yields an
        // object; null for other names makes the load fail.
        engine.Templates.RegisterFamily("Machines/Sub_", name => name == "WORK" ? new SceneObject { Create(name) } : null);
        engine.Scenes.Register("Lot", _ => { });
        root = Create("root");
        engine.Scenes.Load("Lot").Add(new SceneObject("Root") { root });
        root.Initialize();
        root.Enable();
    }

    public void Dispose() => engine.Dispose();

    /// <summary>
    /// Builds a fresh graph per call, so a machine's writer carries its own name.
    /// </summary>
    AsyncLoadedFsm Create(string name) => new(new StateMachineGraph()
        .Variable("PeopleId", 0)
        .State("IDLE").Do(_ => new Writer(lines, name)).On("GO", "GONE")
        .State("GONE"))
    {
        folderPath = "Machines/",
        prefix = "Sub_",
    };

    sealed class Writer(List<string> lines, string name) : StateAction
    {
        protected override void OnUpdate(float delta) => lines.Add(name);
    }

    [Fact]
    public void Only_the_enabled_child_works_and_hears_events()
    {
        root.Tick(.1f);
        root.EnableSubFsm("WORK");
        root.Tick(.1f);
        root.SendEvent("GO");
        Assert.Equal("Sub_WORK", root.FsmEnabled);
        Assert.Equal("IDLE", root.Machine.Current?.Name);

        // Enabling the same child again must reuse it: there is still a single child, and it is
        // still in GONE.
        root.EnableSubFsm("WORK");
        var child = Assert.Single(root.Object.Children).Get<AsyncLoadedFsm>()!;
        Assert.Equal("GONE", child.Machine.Current?.Name);
        child.Disable();
        root.Tick(.1f);
        // The child took the second tick in place of the root, and the root works again once the
        // child is disabled.
        Assert.Equal(["root", "WORK", "root"], lines);
        Assert.Equal("Main", root.FsmEnabled);
    }

    [Fact]
    public void What_is_missing_is_logged_and_changes_nothing()
    {
        root.EnableSubFsm("REST");
        root.SetInt("PeopleId", 4);
        // Setting and reading an unknown variable log the same line, hence two of them below; the
        // read gives 0.
        root.SetInt("ZoneId", 4);
        Assert.Equal(4, root.GetInt("PeopleId"));
        Assert.Equal(0, root.GetInt("ZoneId"));
        Assert.Equal(
            ["There is no state machine at Machines/Sub_REST", "Fsm Root has no variable named ZoneId", "Fsm Root has no variable named ZoneId"],
            lines);
    }
}
