/*
 * Checks the sign that hangs over a film set while its film is made: what it shows, what it shows
 * after the game was closed, and what a tap on it does. The constructor erects the buildings,
 * starts a film that needs two photo points and one effects point, and centres the camera on the
 * set. Each test starts from that state, with the set still under construction, and reads the
 * widgets straight from the engine's scenes.
 */
using Orvanta.Cameras;
using Orvanta.Core;
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;
using Orvanta.Zones;

namespace Orvanta.Game.Tests.City;

public sealed class FilmSignTests : IDisposable
{
    readonly OpenedStudio studio = new();
    readonly FilmController film;
    readonly IFilmInProcessWidget sign;

    public FilmSignTests()
    {
        studio.Erect("F01_R_SOUND", "F01_R_SOUND_BOOTH_01", "F01_R_FX", "F01_R_FX_BOOTH_01");
        studio.Game.Play(3);
        film = studio.ShootFilm(until: eFilmState.BUILDING_SET, studio.PlanFilm((eFilmResourceType.PHOTO, 2), (eFilmResourceType.FX, 1)));
        studio.Game.Get<ICameraService>().CenterOn(studio.FilmSet.LocalView!.Transform.Position, 0);
        studio.Game.Play(.2f);
        sign = Assert.Single(studio.Game.Engine.Scenes.FindAll<FilmInProcessWidget>());
    }

    FilmInProcessResourceWidget[] Spheres => [.. studio.Game.Engine.Scenes.FindAll<FilmInProcessResourceWidget>()];

    /// <summary>
    /// Finds the film strip by its fill direction alone, so a second image in the scenes that fills
    /// from the right would make this fail. 1 means that nothing is exposed yet.
    /// </summary>
    float Unexposed => Assert.Single(studio.Game.Engine.Scenes.FindAll<Image>(), image => image.Fill == ImageFill.FromRight).FillAmount;

    public void Dispose() => studio.Dispose();

    [Fact]
    public void The_sign_over_a_film_set_shows_what_the_film_still_needs()
    {
        Assert.Equal([eFilmResourceType.PHOTO, eFilmResourceType.FX], Spheres.Select(sphere => sphere.Type));
        Assert.Equal(1, Unexposed);
        Assert.Contains(studio.Game.Engine.Scenes.FindAll<Label>(), label => label.Text == film.Name);

        film.Resources.AddFilmResourcesAmount(eFilmResourceType.PHOTO, 3);
        // The sign is told by hand, since the amount was added directly to the film. The sound
        // call concerns a resource this film doesn't need, and the strip must take it without
        // harm: it goes from 1 to .75.
        sign.OnResourceConsumed(eFilmResourceType.PHOTO);
        sign.OnResourceConsumed(eFilmResourceType.SOUND);
        Assert.Equal(.75f, Unexposed);
        studio.Game.Engine.SavePicture("film-sign");

        // Setting the same film again must rebuild the spheres from what is left, without keeping
        // the one for photo.
        film.Resources.FilmResources.Remove(eFilmResourceType.PHOTO);
        sign.SetData(film.ID, studio.FilmSet);
        Assert.Equal([eFilmResourceType.FX], Spheres.Select(sphere => sphere.Type));
    }

    [Fact]
    public void After_a_return_the_sign_knows_at_once_that_the_set_stands()
    {
        // Progress above 0 means the set is finished and shooting has begun, which is the state
        // the sign has to recover.
        studio.PlayUntil(() => film.ProductionProgress > 0);
        studio.Kill();
        studio.Reopen(after: TimeSpan.FromSeconds(5));

        Assert.IsType<WelcomeMenu>(studio.Game.Get<KinetraUISystem>().CurrentMenu);
        // Read with no frame played in between by the test, while the welcome menu is still open.
        var texts = studio.Game.Engine.Scenes.FindAll<Label>().ConvertAll(label => label.Text);
        Assert.DoesNotContain("Building the set…", texts);
        Assert.Contains($"{studio.Film.RemainingRecordingTime}s", texts);
    }

    [Fact]
    public void A_tap_anywhere_on_the_sign_asks_for_its_film()
    {
        var heard = new List<string>();
        var taps = new SelectServiceEventsListener(studio.Game.Engine.Time, studio.Game.Get<IZonesSystem>(),
            CallLog.Substitute<IZonesEventsListenerProxy>(heard), CallLog.Substitute<IKinetraZonesEventsListener>(heard));
        var engine = studio.Game.Engine;
        // Aims at the first sphere. The sign must not count as interface at that pixel, because
        // the tap is meant to reach it through the raycast into the world.
        var pixel = engine.PixelOf((UIObject)Spheres[0].Object);
        Assert.False(studio.Game.Get<FilteredInputModule>().IsOverInterfaceAt(pixel));
        taps.OnSceneObjectSelected(engine.World.Raycast(engine.World.Camera!.RayThrough(pixel), SelectService.LAYER_MASK_NAME)!);
        // Exactly one call on either listener, so the tap isn't also reported as one on the zone
        // behind the sign.
        Assert.Equal(["KinetraZonesEventsListener.OnFilmInProcessTap " + film.ID], heard);
    }
}
