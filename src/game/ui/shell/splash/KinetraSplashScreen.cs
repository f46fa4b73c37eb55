/*
 * Runs an endless strip of film scenes across the start screen, moving it a little further on
 * every update.
 */
using System.Numerics;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>The studio's own start: while the game loads, a film without end runs by.</summary>
public sealed class KinetraSplashScreen : StartScreen
{
    /// <summary>Units in a second.</summary>
    const float stripsAnimationSpeed = 90;

    const float Height = 520;

    static readonly string[] scenes =
    [
        "scene_western", "scene_space", "scene_medieval", "scene_city", "scene_ghost", "scene_vacation",
        "scene_samurai", "scene_super_heroes", "scene_nature", "scene_alien_invasion", "scene_spy", "scene_road_trip",
    ];

    /// <summary>
    /// The width allows two frames for each scene, here 2 * 12 = 24 frame widths, and follows the
    /// array when scenes are added.
    /// </summary>
    readonly EndlessFilm film = new(
        new Vector2(2 * scenes.Length * SplashLook.FrameWidth, Height), (canvas, bounds) => SplashLook.PaintFilm(canvas, bounds, scenes));

    public override void Update(float delta)
    {
        base.Update(delta);
        // Scaling by delta keeps the speed independent of the frame rate: half a second moves the
        // film 45 units.
        film.Run(stripsAnimationSpeed * delta);
    }

    protected override UIObject BuildMiddle() => new UIObject("Film", new Anchors(new Vector2(0, .47f), new Vector2(1, .47f))) { film };
}
