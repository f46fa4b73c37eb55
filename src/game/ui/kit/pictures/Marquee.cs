/*
 * Surrounds a poster with lights: Update turns the engine's time into a step number, and Paint
 * hands that step to MarqueeLook.
 */
using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>The cinema's frame of running lights around a poster.</summary>
public sealed class Marquee : Column
{
    /// <summary>Seconds in which the lights stand still.</summary>
    const float Beat = .35f;

    /// <summary>
    /// Serves as the column's padding and as the inset in Paint, so the lights follow the poster's
    /// edge.
    /// </summary>
    const float Frame = 34;

    public Marquee(UIObject poster) : base(0, new Padding(Frame), StackAlign.Center)
    {
        Name = "Marquee";
        Add(new Canvas());
        Add(new Lights());
        Add(poster);
    }

    sealed class Lights : Graphic, IUpdated
    {
        int step;

        public override float Overflow => Painted.CardShadow;

        /// <summary>
        /// Cuts to whole beats: at Now = 1, 1 / .35 = 2.86 gives step 2.
        /// </summary>
        public void Update(float delta) => Change(ref step, (int)(Engine.Time.Now / Beat));

        public override void Paint(SKCanvas canvas, SKRect bounds) =>
            MarqueeLook.Paint(canvas, SKRect.Inflate(bounds, -Frame, -Frame), step);
    }
}
