using System.Numerics;
using Orvanta.Cameras;
using Orvanta.Core;
using Orvanta.Game.Tests.Economy;
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Pointers;
using Orvanta.Kinetra.Modules.Zones;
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
        var menu = new[] { "NavigationBar", "QuestsButton", "VideoProfitsButton" }.Select(Engine.FindOnScreen)
            .Select(part => Interface.PlaceOf(part.Canvas!, part).MapRect(part.Rect.Bounds)).ToArray();

        for (var tenths = 0; tenths <= 10; tenths++)
        {
            Camera.CenterOnPoint(studio.FilmSet.LocalView!.Transform.Position + new Vector3(6, 0, -14), tenths / 10f, 0);
            player.Wait(.5f);
            var shown = Cards();
            Assert.NotEmpty(shown);
            for (var look = 0; look < 12; look++, player.Wait(.1f))
            {
                Assert.Empty(
                    from one in Signs from other in Signs where one != other && one.IntersectsWith(other) select (tenths, one, other));
                Assert.DoesNotContain(Signs, sign => menu.Any(sign.IntersectsWith));
                Assert.Subset(Cards(), shown);
            }
        }

        HashSet<Canvas> Cards() => [.. Engine.Interface.Layers.Where(layer => layer is { Object.Name: "Sign" or "Mark", Alpha: 1 })];
    }

    [Theory]
    [InlineData(eFilmState.RECORDING, 1)]
    [InlineData(eFilmState.RELEASE_READY, .3f)]
    public void A_film_sign_takes_the_taps_on_it_and_none_beside_it(eFilmState state, float zoom)
    {
        ShowFilmSign(state, zoom);
        var sign = FilmSign;

        Assert.All(CornersOf(SKRect.Inflate(sign, -6, -6)), pixel => Assert.True(IsOnSign(pixel)));
        Assert.DoesNotContain(CornersOf(SKRect.Inflate(sign, -30, 24)), IsOnSign);
        Assert.DoesNotContain(CornersOf(SKRect.Inflate(sign, 12, -30)), IsOnSign);

        static Vector2[] CornersOf(SKRect area) =>
            [new(area.Left, area.Top), new(area.Right, area.Top), new(area.Left, area.Bottom), new(area.Right, area.Bottom)];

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
        Assert.InRange(arrow.Top - FilmSign.Bottom, 0, 20);
        Engine.SavePicture($"premiere-arrow-{zoom}");
    }

    static SKRect PixelsOf(Canvas sign) => Interface.PlaceOf(sign).MapRect(sign.Root.Rect.Bounds);

    void ShowFilmSign(eFilmState state, float zoom)
    {
        var player = new Playtester(studio);
        studio.ShootFilm(until: state);
        Camera.CenterOnPoint(studio.FilmSet.LocalView!.Transform.Position, zoom, 0);
        player.Wait(.5f);
    }
}
