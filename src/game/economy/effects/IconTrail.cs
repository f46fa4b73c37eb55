/*
 * Draws a fading trail by remembering where the icon has been during the last quarter of a second.
 * Update records the current place and drops old ones, and Paint draws the icon once for each
 * place that is left.
 */
using System.Numerics;
using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.Modules.ResourcesEffects;

/// <summary>An icon that leaves smaller and smaller images of itself behind while it moves.</summary>
public sealed class IconTrail : Graphic, IUpdated
{
    /// <summary>Seconds until an image has vanished.</summary>
    const float Lifetime = .25f;

    readonly string icon;
    readonly Queue<(Vector2 Place, float Time)> images = new();

    float clock;

    public IconTrail(string icon) => (this.icon, IsPointerTarget) = (icon, false);

    /// <summary>
    /// An empty queue counts as 0, since Max would throw without a default.
    /// </summary>
    public override float Overflow => images.Select(image => (image.Place - Place).Length()).DefaultIfEmpty().Max();

    Vector2 Place => ((RectTransform)Transform).AnchoredPosition;

    public void Update(float delta)
    {
        clock += delta;
        images.Enqueue((Place, clock));
        // The image just added has an age of 0, so the queue cannot run empty here.
        while (clock - images.Peek().Time >= Lifetime)
            images.Dequeue();
        Repaint();
    }

    public override void Paint(SKCanvas canvas, SKRect bounds)
    {
        foreach (var (place, time) in images)
        {
            // Runs from 0 to -.5 and is taken off both sides: after .125 seconds it is -.25, which
            // leaves half the size.
            var shrinking = (time - clock) / Lifetime / 2;
            var image = SKRect.Inflate(bounds, bounds.Width * shrinking, bounds.Height * shrinking);
            // Y is subtracted the other way round because the layout counts it upwards and the
            // canvas downwards.
            image.Offset(place.X - Place.X, Place.Y - place.Y);
            Icons.Paint(canvas, image, icon);
        }
    }

    protected override void OnDisable()
    {
        // Otherwise the next flight would begin with images from the end of this one.
        images.Clear();
        base.OnDisable();
    }
}
