/*
 * Measures the signs hanging over the city as pixel rectangles, and checks that they can be read
 * and tapped and stay clear of each other and of the menu. A test sets up window, city and film,
 * moves the camera without a glide, lets the game play on so that the signs can settle, and only
 * then measures. The rectangles are worked out anew at each use, since the layout changes from
 * frame to frame. ShowPremiere and ShowFilmSign bring a film to the state that a test looks at.
 */
using System.Numerics;
using Orvanta.Cameras;
using Orvanta.Core;
using Orvanta.Game.Tests.Economy;
using Orvanta.Game.Tests.Films;
using Orvanta.Game.Tests.Services;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Pointers;
using Orvanta.Kinetra.Modules.VideoBoosters;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;
using SkiaSharp;

namespace Orvanta.Game.Tests.City;

public sealed class HangingSignTests : IDisposable
{
    readonly OpenedStudio studio = new();

    GameEngine Engine => studio.Game.Engine;

    ICameraService Camera => studio.Game.Get<ICameraService>();

    /// <summary>Those that aren't fading, by their pixels.</summary>
    List<SKRect> Signs =>
        [.. Engine.Interface.Layers.Where(layer => layer is { SortingLayer: "World", IsRoot: true, Alpha: 1 }).Select(PixelsOf)];

    /// <summary>The set is in the middle of the window.</summary>
    SKRect FilmSign => Signs.Where(sign => Math.Abs(sign.MidX - Engine.Screen.Width / 2) < sign.Width / 2).MaxBy(sign => sign.Width);

    public void Dispose() => studio.Dispose();

    [Theory]
    [InlineData(1280, 800)]
    [InlineData(1366, 700)]
    [InlineData(1280, 1024)]
    [InlineData(720, 1280)]
    [InlineData(450, 960)]
    public void A_start_shows_all_that_a_new_player_can_build_first(int width, int height)
    {
        // The window gets its size before the game is reopened, so that the start itself happens
        // at that size.
        var player = new Playtester(studio, width, height);
        studio.Reopen();
        player.Wait(1);

        var window = new SKRect(0, 0, width, height);
        // A layer counts only if it lies wholly inside the window; one cut off by the edge is left
        // out.
        var seen = Engine.Interface.Layers.Where(layer => layer is { SortingLayer: "World", Alpha: 1 } && window.Contains(PixelsOf(layer)))
            .Select(layer => layer.Object).ToList();
        var texts = seen.SelectMany(sign => sign.GetAllInChildren<Label>()).Select(label => label.Text).ToList();
        Assert.All(["Writers' house", "Sound studio"], lot => Assert.Contains(lot, texts));
        Assert.Equal(3, seen.Count(sign => sign.Name == "Mark"));
    }

    [Theory]
    [InlineData(1280, 800)]
    [InlineData(720, 1280)]
    public void No_two_signs_overlap_or_flicker_at_any_zoom(int width, int height)
    {
        studio.Erect("F01_R_SCRIPT", "F01_R_SOUND", "F01_RESEARCH_1");
        studio.Own(1_000_000);
        studio.ShootFilm(until: eFilmState.RECORDING).Resources.FilmResources[eFilmResourceType.PHOTO].Model.SetGoalAmount(1000);
        foreach (var site in (string[])["F01_LOCAL_1", "F01_R_SCRIPT"])
        {
            studio.Zone(site).model.level = 8;
            studio.Zone(site).Build.LevelUp();
        }
        var player = new Playtester(studio, width, height);
        player.Wait(3);
        // Measured once, before the camera moves: these parts belong to the screen and not to the
        // city, so the same rectangles serve for every zoom.
        var menu = new[] { "NavigationBar", "QuestsButton", "VideoProfitsButton" }
            .Select(name => PlaceOf(Engine.FindOnScreen(name))).ToArray();

        // Counts in whole tenths, which reach exactly 0 and 1 without the rounding errors of
        // adding .1 again and again.
        for (var tenths = 0; tenths <= 10; tenths++)
        {
            Camera.CenterOnPoint(studio.FilmSet.LocalView!.Transform.Position + new Vector3(6, 0, -14), tenths / 10f, 0);
            player.Wait(.5f);
            // The cards seen after settling are the yardstick for the twelve looks that follow, a
            // tenth apart. Each of them must still be at full alpha every time, so a sign that
            // fades out and in again is caught. Others may join them.
            var shown = Cards();
            Assert.NotEmpty(shown);
            for (var look = 0; look < 12; look++, player.Wait(.1f))
            {
                // The inequality keeps a rectangle from being compared with itself. The zoom goes
                // into the result so that a failure tells where it happened.
                Assert.Empty(
                    from one in Signs from other in Signs where one != other && one.IntersectsWith(other) select (tenths, one, other));
                Assert.DoesNotContain(Signs, sign => menu.Any(sign.IntersectsWith));
                Assert.Subset(Cards(), shown);
            }
        }

        HashSet<Canvas> Cards() => [.. Engine.Interface.Layers.Where(layer => layer is { Object.Name: "Sign" or "Mark", Alpha: 1 })];
    }

    [Fact]
    public void No_arrow_peeps_out_from_behind_a_round_button()
    {
        var player = new Playtester(studio, 720, 1280);
        var arrow = Engine.Interface.Layers.First(layer => layer.Object.Name == "Mark");
        var button = PlaceOf(Engine.FindOnScreen("BalanceButton"));

        // Moving the camera by the ground distance from button to arrow brings the arrow to where
        // the button is. If the ground lies at x = 10 below the arrow and at x = 4 below the
        // button, the camera moves by 6, and point 10 appears where point 4 was.
        Camera.CenterOn(player.Place + GroundBelow(PixelsOf(arrow)) - GroundBelow(button), duration: 0);
        player.Wait(.5f);

        Assert.Equal(0, arrow.Alpha);

        // Pixels count downwards from the top and the viewport upwards from the bottom, hence the
        // 1 -. A middle at pixel 1152 of 1280 becomes .1.
        Vector3 GroundBelow(SKRect area) =>
            Camera.ViewportToWorldPoint(new Vector2(area.MidX / Engine.Screen.Width, 1 - area.MidY / Engine.Screen.Height));
    }

    [Theory]
    [InlineData(450, 800, false)]
    [InlineData(450, 800, true)]
    [InlineData(800, 1280, true)]
    [InlineData(960, 1010, true)]
    [InlineData(1280, 1024, true)]
    [InlineData(1280, 800, true)]
    public void The_button_on_the_strip_leads_to_a_premiere_sign_with_room_around_it(int width, int height, bool hasOffer)
    {
        var player = ShowPremiere(width, height, hasOffer);

        player.Click("LocalButton");

        AssertIsFree(player.FilmSign);
        // The sign must hang centred over its widget, to within one pixel; only the horizontal
        // place is compared.
        var place = Camera.Camera.ToScreen(Engine.Scenes.Find<LocalReadyWidget>()!.Transform.Position);
        Assert.Equal(place.X, PlaceOf(player.FilmSign).MidX, 1f);
    }

    [Theory]
    [InlineData(450, 800)]
    [InlineData(1280, 1024)]
    public void A_premiere_sign_steps_aside_but_never_leaves_as_long_as_its_set_is_in_sight(int width, int height)
    {
        var player = ShowPremiere(width, height, hasOffer: true);
        // Five by five views around the set, 25 in all, each given time for the sign to move.
        foreach (var across in (int[])[-16, -8, 0, 8, 16])
            foreach (var along in (int[])[-24, -12, 0, 12, 24])
            {
                Camera.CenterOn(studio.FilmSet.LocalView!.Transform.Position + new Vector3(across, 0, along), duration: 0);
                player.Wait(1);
                // Null, for a set out of sight, doesn't match the pattern either. Close to the
                // edges the sign is allowed to be missing, so nothing is checked there.
                if (player.Sees("F01_LOCAL_1") is { X: > .1f and < .9f, Y: > .1f and < .8f })
                    AssertIsFree(player.FilmSign);
            }
        player.TapFilmSign();
        Assert.IsType<ReleasePopup>(player.OpenMenu);
    }

    [Theory]
    [InlineData(eFilmState.RECORDING, 1)]
    [InlineData(eFilmState.RELEASE_READY, .3f)]
    public void A_film_sign_takes_the_taps_on_it_and_none_beside_it(eFilmState state, float zoom)
    {
        ShowFilmSign(state, zoom);
        var sign = FilmSign;

        // A negative amount shrinks the rectangle on both sides. For a sign from 100 to 300 across
        // and 200 to 260 down, the corners tried here start at (106, 206) and must hit. The next
        // two lines try points such as (130, 176) above it and (88, 230) to its left, which must
        // miss.
        Assert.All(CornersOf(SKRect.Inflate(sign, -6, -6)), pixel => Assert.True(IsOnSign(pixel)));
        Assert.DoesNotContain(CornersOf(SKRect.Inflate(sign, -30, 24)), IsOnSign);
        Assert.DoesNotContain(CornersOf(SKRect.Inflate(sign, 12, -30)), IsOnSign);

        static Vector2[] CornersOf(SKRect area) =>
            [new(area.Left, area.Top), new(area.Right, area.Top), new(area.Left, area.Bottom), new(area.Right, area.Bottom)];

        // A ray that hits nothing gives null, and the comparison with true turns that into a miss.
        bool IsOnSign(Vector2 pixel) =>
            Engine.World.Raycast(Camera.Camera.RayThrough(pixel), SelectService.LAYER_MASK_NAME)?.Name.EndsWith("Widget") == true;
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void The_arrow_of_a_tutorial_leaves_the_premiere_sign_free(float zoom)
    {
        ShowFilmSign(eFilmState.RELEASE_READY, zoom);

        studio.Game.Get<IPointerServiceAdapter>().PointToWorld(Engine.Scenes.Find<LocalReadyWidget>()!.Object, Vector3.Zero);
        studio.Game.Play(.5f);

        var arrow = PixelsOf(Engine.Scenes.FindObject("WorldArrow")!.Get<Canvas>()!);
        // Pixels grow downwards, so the arrow must begin at the sign's lower edge or at most 20
        // pixels below it: for a sign ending at 400, between 400 and 420.
        Assert.InRange(arrow.Top - FilmSign.Bottom, 0, 20);
        Engine.SavePicture($"premiere-arrow-{zoom}");
    }

    static SKRect PixelsOf(Canvas sign) => PlaceOf(sign.Root);

    /// <summary>
    /// Maps the part's own bounds through the matrix of its canvas, so the part must already belong
    /// to one.
    /// </summary>
    static SKRect PlaceOf(UIObject part) => Interface.PlaceOf(part.Canvas!, part).MapRect(part.Rect.Bounds);

    Playtester ShowPremiere(int width, int height, bool hasOffer)
    {
        var player = new Playtester(studio, width, height);
        studio.ShootFilm();
        if (hasOffer)
            studio.Offer(eVideoBoosterType.SOFT_CURRENCY);
        player.Wait(1);
        return player;
    }

    void AssertIsFree(UIObject sign)
    {
        var place = PlaceOf(sign);
        // A sign that has faded out keeps its rectangle, so its place alone wouldn't show that it
        // can be seen.
        Assert.Equal(1, sign.Get<CanvasGroup>()!.Alpha);
        Assert.True(new SKRect(0, 0, Engine.Screen.Width, Engine.Screen.Height).Contains(place));
        Assert.DoesNotContain(Engine.Scenes.FindAll<KeepsSignsAway>(), part => PlaceOf((UIObject)part.Object).IntersectsWith(place));
    }

    void ShowFilmSign(eFilmState state, float zoom)
    {
        var player = new Playtester(studio);
        studio.ShootFilm(until: state);
        Camera.CenterOnPoint(studio.FilmSet.LocalView!.Transform.Position, zoom, 0);
        player.Wait(.5f);
    }
}
