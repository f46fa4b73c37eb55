using System.Numerics;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>A piece of film on a sign in the city; it runs for as long as something is under way.</summary>
public sealed class ScrollingStrip : UIObject
{
    readonly EndlessFilm film;

    public ScrollingStrip(float width, float height) : base("Strips")
    {
        const float frame = ProgressLook.FrameWidth;
        film = new EndlessFilm(new Vector2(MathF.Ceiling(width / frame) * frame * 2, height), ProgressLook.PaintFrames);
        Add(new Mask { Radius = 8 });
        Add(film);
        this.Wide(width).High(height);
    }

    public void Scroll(float distance) => film.Run(distance);
}
