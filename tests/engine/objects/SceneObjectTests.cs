/*
 * Checks the life of scene objects and their components: the order of hooks, changes in the middle
 * of a frame, look-ups in the tree, changes of parent and the loading of scenes. Small components
 * write each hook into a shared list or act on other objects from their Update, and TestGame.Step
 * plays the frames in between. Most expectations are therefore exact sequences of lines, where a
 * missing, doubled or misplaced hook shows at once.
 */
using System.Numerics;

namespace Orvanta.Engine.Tests;

public class SceneObjectTests
{
    /// <summary>
    /// Writes a line for each hook it receives; the name tells apart several diaries that share one
    /// list.
    /// </summary>
    sealed class Diary(List<string> lines, string name) : Component, IUpdated
    {
        protected override void OnAwake() => lines.Add($"{name} awakes");

        protected override void OnEnable() => lines.Add($"{name} on");

        protected override void OnStart() => lines.Add($"{name} starts");

        protected override void OnDisable() => lines.Add($"{name} off");

        protected override void OnDestroy() => lines.Add($"{name} ends");

        public void Update(float delta) => lines.Add($"{name} frame");
    }

    readonly List<string> lines = [];

    [Fact]
    public void Hooks_follow_the_object_and_its_ancestors()
    {
        using var game = new TestGame();
        var child = new SceneObject("Child") { new Diary(lines, "child") };
        var parent = new SceneObject("Parent") { child };
        parent.IsActive = false;
        // The child is active itself, but its inactive parent keeps all hooks back, even the
        // awakening.
        game.Scene.Add(parent);
        game.Step();
        Assert.Empty(lines);

        parent.IsActive = true;
        game.Step();
        parent.IsActive = false;
        game.Step();
        // No frame is played between this and the destruction, so the second "on" is followed by
        // no "frame". Awaking and starting are not repeated either, as they happen once in a life.
        parent.IsActive = true;
        parent.Destroy();

        Assert.Equal(
            ["child awakes", "child on", "child starts", "child frame", "child off", "child on", "child off", "child ends"], lines);
        // Destroying the parent takes the child along.
        Assert.False(child.IsAlive);
    }

    [Fact]
    public void A_component_may_destroy_its_object_in_the_middle_of_a_frame()
    {
        using var game = new TestGame();
        var victim = new SceneObject("Victim") { new Diary(lines, "victim") };
        // The killer is added before its victim, so it can strike in the first frame before the
        // victim's turn. The victim may have awoken by then but must not get an Update.
        game.Scene.Add(new SceneObject("Killer") { new Killer(victim) });
        game.Scene.Add(victim);
        game.Step(2);
        Assert.DoesNotContain("victim frame", lines);
        Assert.Empty(game.Log);
    }

    sealed class Killer(SceneObject victim) : Component, IUpdated
    {
        public void Update(float delta) => victim.Destroy();
    }

    [Fact]
    public void What_comes_in_the_middle_of_a_frame_starts_before_its_first_one()
    {
        using var game = new TestGame();
        game.Scene.Add(new SceneObject("Host") { new Host(lines) });
        // The host adds the guest in the first frame and the guest plays in the second, hence a
        // single "guest frame" after two steps.
        game.Step(2);
        Assert.Equal(["guest awakes", "guest on", "guest starts", "guest frame"], lines);
    }

    sealed class Host(List<string> lines) : Component, IUpdated
    {
        public void Update(float delta)
        {
            // The guest has written its first lines by the second frame, which keeps the host from
            // adding another.
            if (lines.Count == 0)
                Object.Scene!.Add(new SceneObject("Guest") { new Diary(lines, "guest") });
        }
    }

    [Fact]
    public void Look_ups_go_depth_first_in_child_order()
    {
        var tree = new SceneObject("Root")
        {
            new SceneObject("A") { new SceneObject("A1") { new Diary(lines, "1") } },
            new SceneObject("B") { new Diary(lines, "2") },
        };
        Assert.Equal(["A1", "B"], tree.GetAllInChildren<Diary>().Select(found => found.Object.Name));
        // A1 stays active itself but is passed over because its parent is not.
        tree.Children[0].IsActive = false;
        Assert.Equal("B", tree.GetInChildren<Diary>()!.Object.Name);
        Assert.Equal("A1", tree.GetInChildren<Diary>(includeInactive: true)!.Object.Name);
    }

    [Fact]
    public void A_new_parent_can_leave_the_place_in_the_world_as_it_is()
    {
        var turned = new SceneObject("Turned");
        turned.Transform.Position = new Vector3(10, 0, 0);
        turned.Transform.Yaw = 90;
        var moved = new SceneObject("Moved");
        moved.Transform.Position = new Vector3(3, 2, 1);

        // Keeps the world position, so the local one has to be worked out against the parent's
        // place and turn.
        moved.SetParent(turned);

        Assert.True(Vector3.Distance(new Vector3(3, 2, 1), moved.Transform.Position) < 1e-4f);
        turned.Transform.Position = Vector3.Zero;
        // The parent went from x = 10 to 0 without turning, so the child shifts by the same 10
        // units, from x = 3 to -7.
        Assert.True(Vector3.Distance(new Vector3(-7, 2, 1), moved.Transform.Position) < 1e-4f);
    }

    [Fact]
    public void Scenes_replace_each_other_but_not_what_lasts()
    {
        using var game = new TestGame();
        game.Engine.Scenes.Register("City", scene => scene.Add(new SceneObject("House")));
        game.Engine.Scenes.Lasting.Add(new SceneObject("Kernel"));

        var loading = game.Engine.Scenes.LoadAsync("City");
        // Loading is only asked for here; the scene is built in the steps that follow.
        Assert.False(game.Engine.Scenes.IsLoaded("City"));
        game.Step(3);

        Assert.True(loading.IsDone);
        // Test is the scene that the game began with. City takes its place, while Kernel stays
        // because it is in Lasting.
        Assert.False(game.Engine.Scenes.IsLoaded("Test"));
        Assert.NotNull(game.Engine.Scenes.FindObject("House"));
        Assert.NotNull(game.Engine.Scenes.FindObject("Kernel"));
    }

    [Fact]
    public void Nobody_waits_for_ever_for_a_scene_that_cannot_be_built()
    {
        using var game = new TestGame();
        // A lambda that only throws fits delegates with and without a result, so the cast names
        // the one that is meant.
        game.Engine.Scenes.Register("Ruin", (Action<Scene>)(_ => throw new IOException("The plan is lost.")));

        var loading = game.Engine.Scenes.LoadAsync("Ruin");
        game.Step(3);

        // A failed load counts as done too, so whoever waits for IsDone goes on, and the old scene
        // stays loaded.
        Assert.Equal((true, true), (loading.IsDone, loading.HasFailed));
        Assert.True(game.Engine.Scenes.IsLoaded("Test"));
    }
}
