/*
 * Centres the camera a given number of metres along X from the film set, starts a film, and reads
 * from the ground point in mid-picture whether the view moved to the set or stayed put.
 */
using System.Numerics;
using Orvanta.Cameras;
using Orvanta.Game.Tests.Films;

namespace Orvanta.Game.Tests.City;

public sealed class NewFilmInSightTests
{
    [Theory]
    [InlineData(6, false)]
    [InlineData(60, true)]
    public void The_camera_goes_to_the_set_of_a_new_film_only_if_it_is_out_of_sight(float metersAway, bool goes)
    {
        using var studio = new OpenedStudio();
        var player = new Playtester(studio);
        var set = studio.FilmSet.LocalView!.Transform.Position;
        var elsewhere = set + Vector3.UnitX * metersAway;
        studio.Game.Get<ICameraService>().CenterOn(elsewhere, duration: 0);

        player.StartFilm();

        Assert.Equal(0, Vector3.Distance(goes ? set : elsewhere, player.Place), .1f);
    }
}
