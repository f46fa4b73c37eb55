/*
 * Steers the walking units of the scene by keyboard: A adds a unit, D removes the newest, 1 to 3
 * choose a speed and Space pauses or resumes. Press steps a frame of .1 seconds for each key, so
 * the order of keys is also an order in time. Walked lets a further second pass and returns the
 * distance covered, which makes it a measurement that moves the game on.
 */
using System.Numerics;
using Orvanta.Walk.Tests;

namespace Orvanta.Game.Tests.DevTools;

public sealed class WalkSceneTests() : PlayedScene("walk")
{
    List<WalkTestUnit> Units => Engine.Scenes.FindAll<WalkTestUnit>();

    [Fact]
    public void The_newest_unit_goes_first_and_takes_the_steering_with_it()
    {
        // The first D finds no unit to remove and must do no harm; three units follow.
        Press(Key.D, Key.A, Key.A, Key.A);
        var spawned = Units;

        Press(Key.D, Key.Three, Key.Space);

        Assert.Equal(spawned[..2], Units);
        // After the newest unit is removed, speed key and Space no longer reach anyone: the others
        // keep speed 1 and go on walking.
        Assert.All(Units, unit => Assert.Equal(1, unit.Speed));
        Assert.NotEqual(0, Walked(Units[1]));
        Assert.NotEqual(ColorOf(Units[0]), ColorOf(Units[1]));

        static Vector3 ColorOf(WalkTestUnit unit) => unit.Get<ModelRenderer>()!.Mesh!.Vertices[0].Color;
    }

    [Theory]
    [InlineData(Key.One, 1)]
    [InlineData(Key.Two, 3)]
    [InlineData(Key.Three, 5)]
    public void A_paused_unit_stands_and_goes_on_at_the_chosen_speed(Key key, float speed)
    {
        Press(Key.A);
        Player.Wait(1);

        // The speed is chosen during the pause and must not set the unit moving; it shows only
        // after the second Space.
        Press(Key.Space, key);
        Assert.Equal(0, Walked(Units[0]));

        Press(Key.Space);
        Assert.Equal(speed, Walked(Units[0]), tolerance: .05f);
    }

    [Fact]
    public void A_unit_walks_on_from_goal_to_goal_and_stays_on_the_lawn()
    {
        Press(Key.A, Key.Three);
        for (var second = 0; second < 120; second++)
        {
            Player.Wait(1);
            Assert.True(Vector3.Abs(Units[0].Transform.Position) is { X: <= 50.01f, Y: 0, Z: <= 50.01f });
        }

        // Each call walks its own second. Only 1 meter of the 10 that speed 5 allows is asked for,
        // which leaves room for turning at a goal.
        Assert.True(Walked(Units[0]) + Walked(Units[0]) > 1);
        Assert.Empty(Player.SaveWideAndTall("scene-walk"));
    }

    [Fact]
    public void A_quarter_turn_takes_a_second()
    {
        Press(Key.A);
        Player.Wait(1);
        // Paused, the unit does not turn towards its own goal, so only LookAt changes the yaw.
        Press(Key.Space);
        var unit = Units[0];
        unit.Transform.Yaw = 0;

        // The height of 7 must not tilt the unit: after 90 degrees in one second it faces exactly
        // along X, with 45 degrees reached at half time.
        unit.Get<WalkTestUnitController>()!.LookAt(new Vector3(1, 7, 0));

        Engine.Step(.5f);
        Assert.Equal(45, unit.Transform.Yaw, tolerance: .5f);
        Engine.Step(.5f);
        Assert.Equal(0, Vector3.Distance(Vector3.UnitX, unit.Transform.Forward), tolerance: .01f);
    }

    /// <summary>Meters in the next second.</summary>
    float Walked(WalkTestUnit unit)
    {
        var before = unit.Transform.Position;
        for (var frame = 0; frame < 10; frame++)
            Engine.Step(.1f);
        return Vector3.Distance(before, unit.Transform.Position);
    }
}
