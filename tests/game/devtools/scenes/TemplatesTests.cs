/*
 * Covers templates that have to be put together by hand: the snapshot camera, the template main
 * menu, the default loading screen and the test notifications. The snapshot test builds its own
 * small stage, while the others open the studio and add the object under test to the running game
 * or resolve what it needs from there. Menus and screens are built, attached and initialized in
 * that order before they are shown.
 */
using System.Numerics;
using Orvanta.Core;
using Orvanta.Core.Notifications;
using Orvanta.Core.Utils;
using Orvanta.Game.Test;
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.DevTools;

/// <summary>The templates that no developer scene holds.</summary>
public sealed class TemplatesTests
{
    [Theory]
    [InlineData(4, 0, 270, 480, 1)]
    [InlineData(7, .25f, 154, 274, 4)]
    [InlineData(0, 0, 1080, 1920, 1)]
    public void A_snapshot_is_taken_at_the_end_of_its_exposure(int downsampling, float exposure, int width, int height, int frames)
    {
        using var stage = new TestStage();
        using var texture = new CameraTexture();
        stage.Engine.Screen.Resize(1080, 1920);
        var snapshots = new SnapshotCamera { resolutionDownsampling = downsampling, exposureTime = exposure, targetTexture = texture };
        var camera = new Camera();
        stage.Scene.Add(new SceneObject { camera, snapshots });
        stage.Scene.Add(new SceneObject { new ModelRenderer { Mesh = MeshBuilder.Build(mesh => mesh.Ball(Vector3.Zero, 4, 0xFF0000)) } });
        camera.Transform.Position = new LotCamera(Vector3.Zero).Eye;
        camera.LookAt(Vector3.Zero);
        Assert.False(camera.IsEnabled);

        snapshots.TakeSnapshot();
        // Stops one frame short of the end. With a single frame this steps 0 frames, so the camera
        // must be enabled by TakeSnapshot itself.
        stage.Step(frames - 1);
        Assert.True(camera.IsEnabled);
        // The snapshot camera must not become the world's camera while it is exposing.
        Assert.Null(stage.Engine.World.Camera);
        stage.Step();

        Assert.False(camera.IsEnabled);
        Assert.Equal((width, height), (texture.Picture!.Width, texture.Picture.Height));
        // The red ball sits at the origin, at which the camera looks, so the middle pixel proves
        // that the scene was really drawn into the texture.
        Assert.True(texture.Picture.GetPixel(width / 2, height / 2) is { Red: > 128, Green: < 100 });
    }

    [Fact]
    public void The_template_main_menu_plays_a_video()
    {
        using var studio = new OpenedStudio();
        var (player, menu) = (new Playtester(studio), new MainMenu());
        var ui = studio.Game.Get<UISystem>();
        ui.menusContainer.Add(menu.Build());
        menu.Initialize();
        ui.ShowMenu(menu);
        player.Wait(1);

        player.Click("VideoAdsButton");

        Assert.IsType<ComingAttractionsMenu>(ui.TopMostMenu);
    }

    [Fact]
    public void The_default_loading_screen_covers_a_change_of_scene()
    {
        using var studio = OpenedStudio.InScene("machines");
        var (engine, screen) = (studio.Game.Engine, new DefaultLoadingScreen());
        engine.Scenes.Lasting.Add(new RootCanvas(layer: "Top") { screen.Build() });
        screen.Initialize();
        List<float> progressWhenHidden = [];
        // Records the progress at each hiding. The single 1 expected below says both that the
        // screen hid once only and that loading was complete by then.
        screen.onHide += _ => progressWhenHidden.Add(screen.Progress);

        studio.Game.Get<Core.Kernel>().EnterScene(LevelCellView.LevelSceneId, screen);
        engine.Step(.1f);
        // Picking at the middle of the display finds the loading screen, so it covers what lies
        // below and takes the clicks.
        Assert.Equal(screen, engine.Interface.Pick(engine.Screen.Size / 2)?.GetInParents<Menu>());
        studio.Game.Play(2);

        Assert.Equal([1], progressWhenHidden);
        Assert.Null(engine.Interface.Pick(engine.Screen.Size / 2)?.GetInParents<Menu>());
    }

    [Fact]
    public void The_test_notifications_are_due_in_five_and_ten_seconds()
    {
        using var studio = OpenedStudio.InScene("machines");
        using var generator = new TestNotificationGenerator(studio.Game.Get<LocalPushNotificationApi>());
        // Due times are compared exactly, so the studio's clock has to stand still between this
        // reading and the generator's own.
        var now = studio.Clock.GetLocalNow().DateTime;

        Assert.Equal(
            [
                new("TITLE_0", "SUBTITLE_0", "DESCRIPTION_0", "TEST_0", now.AddSeconds(5), -1, "IMAGEURL_0"),
                new("TITLE_1", "SUBTITLE_1", "DESCRIPTION_1", "TEST_1", now.AddSeconds(10), -1, "IMAGEURL_1"),
            ],
            generator.GenerateNotifications());
    }
}
