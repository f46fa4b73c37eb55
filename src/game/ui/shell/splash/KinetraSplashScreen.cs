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

    RectTransform stripsImage = null!;

    public override void Update(float delta)
    {
        base.Update(delta);
        MoveStrips(delta);
    }

    protected override UIObject BuildMiddle()
    {
        // Twice the scenes: when the first half has gone by, the film starts anew and nobody notices.
        var size = new Vector2(2 * scenes.Length * SplashLook.FrameWidth, Height);
        var strips = new UIObject("Strips", Anchors.Left, size, pivot: new Vector2(.5f))
        {
            new Canvas(),
            new Painted((canvas, bounds) => SplashLook.PaintFilm(canvas, bounds, scenes)),
        };
        stripsImage = strips.Rect;
        return new UIObject("Film", new Anchors(new Vector2(0, .47f), new Vector2(1, .47f))) { strips };
    }

    void MoveStrips(float delta)
    {
        var x = stripsImage.AnchoredPosition.X + stripsAnimationSpeed * delta;
        if (x > stripsImage.Width / 2)
            x -= stripsImage.Width / 2;
        stripsImage.AnchoredPosition = stripsImage.AnchoredPosition with { X = x };
    }
}
