using Orvanta.Cameras;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Game.Tests.City;

public sealed class FilmSignTests : IDisposable
{
    readonly OpenedStudio studio = new();
    readonly FilmController film = new(new FilmModel(7)
    {
        name = "Dust & Dynamite", genre = eGenreStat.ACTION, mainThematic = eThematicType.WESTERN,
    }) { RemainingRecordingTime = 84 };

    readonly KinetraZoneController local;
    readonly IFilmInProcessWidget sign;

    public FilmSignTests()
    {
        Need(eFilmResourceType.PHOTO, goal: 10, have: 3);
        Need(eFilmResourceType.SOUND, goal: 0, have: 0);
        Need(eFilmResourceType.FX, goal: 2, have: 0);
        ((Dictionary<int, FilmController>)studio.Game.Get<IFilmsSystem>().FilmsInProduction)[film.ID] = film;
        local = studio.Zone("F01_LOCAL_1");
        studio.Game.Play(3);
        studio.Game.Get<ICameraService>().CenterOn(((KinetraZoneView)local.View!).Transform.Position, 0);
        sign = studio.Game.Get<IFilmInProcessWidgetsPool>().Spawn();
        sign.Initialize();
        sign.Transform.Position = local.View!.InProcessWidgetParent!.Transform.Position;
        sign.SetData(film.ID, local);
        sign.Show();
        studio.Game.Play(.2f);
        sign.Tick(.1f);
    }

    FilmInProcessResourceWidget[] Spheres => [.. studio.Game.Engine.Scenes.FindAll<FilmInProcessResourceWidget>()];

    float Unexposed => Assert.Single(studio.Game.Engine.Scenes.FindAll<Image>(), image => image.Fill == ImageFill.FromRight).FillAmount;

    public void Dispose() => studio.Dispose();

    [Fact]
    public void The_sign_over_a_film_set_shows_what_the_film_still_needs()
    {
        Assert.Equal([eFilmResourceType.PHOTO, eFilmResourceType.FX], Spheres.Select(sphere => sphere.Type));
        Assert.Equal(.75f, Unexposed);
        Assert.Contains(studio.Game.Engine.Scenes.FindAll<Label>(), label => label.Text == film.Name);

        film.Resources.FilmResources[eFilmResourceType.PHOTO].Model.CurrentProductAmount = 9;
        sign.OnResourceConsumed(eFilmResourceType.PHOTO);
        sign.OnResourceConsumed(eFilmResourceType.SOUND);
        Assert.Equal(.25f, Unexposed);
        studio.Game.Engine.SavePicture("film-sign");

        film.Resources.FilmResources.Remove(eFilmResourceType.PHOTO);
        sign.SetData(film.ID, local);
        Assert.Equal([eFilmResourceType.FX], Spheres.Select(sphere => sphere.Type));
    }

    [Fact]
    public void A_tap_anywhere_on_the_sign_asks_for_its_film()
    {
        var heard = new List<string>();
        var taps = new SelectServiceEventsListener(studio.Game.Engine.Time, studio.Game.Get<IZonesSystem>(),
            Ear.Of<IZonesEventsListenerProxy>(heard), Ear.Of<IKinetraZonesEventsListener>(heard));
        var engine = studio.Game.Engine;
        var pixel = engine.PixelOf((UIObject)engine.Scenes.FindAll<Label>().Single(label => label.Text == film.Name).Object);
        Assert.False(studio.Game.Get<FilteredInputModule>().IsOverInterfaceAt(pixel));
        taps.OnSceneObjectSelected(engine.World.Raycast(engine.World.Camera!.RayThrough(pixel), SelectService.LAYER_MASK_NAME)!);
        Assert.Equal(["KinetraZonesEventsListener.OnFilmInProcessTap 7"], heard);
    }

    void Need(eFilmResourceType type, int goal, int have) => film.Resources.FilmResources[type] = new FilmResourceController(
        new FilmResourceModel(new FilmResourceStaticModel { id = type.ToString() }) { BaseGoalProductAmount = goal, CurrentProductAmount = have });
}
