/*
 * Checks where the arrows on screen and in the world and the focus mask stand, also after the
 * window changes its shape or a new order interrupts a movement. The tests give orders either
 * directly to the pointer services or as dialog commands through Play, then let time pass with
 * player.Wait. Arrow looks the object up afresh, so null means that no arrow is to be found at
 * that moment.
 */
using System.Numerics;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Pointers;

namespace Orvanta.Game.Tests.Guidance;

public sealed class PointerTests : DialogStage
{
    UIObject? Arrow => Engine.Scenes.FindObject(nameof(ScreenPointer))?.Find("Arrow") as UIObject;

    /// <summary>
    /// The arrow stands 85 units from the target on both axes, on the side of the middle: a target
    /// at (300, -200) puts it at (215, -115). On an axis where the target is at 0 it goes to the
    /// positive side.
    /// </summary>
    [Theory]
    [InlineData(300, -200, 215, -115, 135)]
    [InlineData(0, 0, 85, 85, 45)]
    [InlineData(300, 200, 215, 115, -135)]
    [InlineData(-300, 200, -215, 115, -45)]
    public void The_arrow_comes_from_the_middle_of_the_screen(float x, float y, float arrowX, float arrowY, float degrees)
    {
        Get<IScreenPointerService>();

        Get<IScreenPointer>().ShowPointerAt(new Vector2(x, y));

        Assert.Equal(new Vector2(arrowX, arrowY), Arrow!.Rect.AnchoredPosition);
        Assert.Equal(Turning.FromDegrees(new Vector3(0, 0, degrees)), Arrow.Rect.LocalRotation);
    }

    [Fact]
    public void Arrow_and_focus_stay_on_their_target_when_the_window_changes_its_shape()
    {
        Play("{FOCUS SettingsButton}", "{POINT SettingsButton (0,-0.5,0)}", "{POINT F01_R_PHOTO (0,8,0)}");
        player.SaveWideAndTall("pointers");

        foreach (var (width, height) in new[] { (720, 1280), (1600, 700) })
        {
            Engine.Screen.Resize(width, height);
            player.Wait(.2f);
            var button = Engine.FindOnScreen("SettingsButton").Middle;
            // The 85 on each axis is the arrow's distance; the further half unit comes from the
            // offset (0,-0.5,0) in the POINT command.
            Assert.Equal(0, Vector2.Distance(button - new Vector2(85, 85.5f), Arrow!.Middle), .01);
            Assert.Equal(0, Vector2.Distance(button, Get<FocusObject>().mask.Middle), .01);
        }
    }

    [Fact]
    public void The_arrow_blinks_out_between_targets_and_stays_away_when_it_is_hidden_meanwhile()
    {
        var pointers = Get<IPointerServiceAdapter>();
        Play("{POINT QuestsButton}");

        // The change of target takes time: after .3 seconds no arrow exists, after .7 it is back.
        pointers.PointToInterface(Engine.FindOnScreen("SettingsButton").Rect, default);
        player.Wait(.3f);
        Assert.Null(Arrow);
        player.Wait(.4f);
        Assert.True(Arrow!.Rect.AnchoredPosition.X > 0);

        pointers.PointToInterface(Engine.FindOnScreen("QuestsButton").Rect, default);
        // Hiding comes while the arrow is between two targets, so its pending return must be
        // dropped.
        pointers.HidePointers();
        player.Wait(1);
        Assert.Null(Arrow);
    }

    [Fact]
    public void The_world_arrow_that_is_shown_again_while_it_leaves_stays()
    {
        var (pointer, hidden) = (Get<IWorldPointerService>(), 0);
        pointer.HideWorldPointer(() => hidden++);
        pointer.ShowWorldPointer(Vector3.Zero, null, scaleFactor: 2);

        // Both hidings are overtaken by a new showing before any time passes. So the first
        // callback must not run, and the place of the last call counts.
        pointer.HideWorldPointer(null);
        pointer.ShowWorldPointer(Vector3.UnitX, null, scaleFactor: 2);
        player.Wait(1);

        var shown = Engine.Scenes.Find<WorldPointer>()!.Transform;
        Assert.Equal((0, Vector3.UnitX, new Vector3(2)), (hidden, shown.Position, shown.LocalScale));
    }
}
