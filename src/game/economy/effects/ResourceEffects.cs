using System.Numerics;
using Orvanta.Core;
using SkiaSharp;

namespace Orvanta.Kinetra.Modules.ResourcesEffects;

/// <summary>How a currency's rewards look: a burst where they are won, a trail on their way, sparks at their counter.</summary>
public sealed class ResourceEffects : UIObject
{
    readonly UIObject trail;
    readonly ParticleBurst sparks;

    /// <param name="icon">What flies.</param>
    /// <param name="colors">What it sparkles with.</param>
    public ResourceEffects(string icon, SKColor[] colors) : base(icon, Anchors.Fill)
    {
        Explosion = new ParticleBurst { colors = colors, amount = 36, size = 30, speed = 1100, lifetime = 1 };
        sparks = new ParticleBurst { colors = colors, amount = 14, size = 16, speed = 320, gravity = 300, lifetime = .5f };
        Add(new UIObject("Explosion") { CreateCanvas(), Explosion });
        Add(trail = new UIObject("Trail", size: new Vector2(88)) { CreateCanvas(), new IconTrail(icon) });
        Add(new UIObject("Target", Anchors.Top, position: new Vector2(0, -60)) { CreateCanvas(), sparks });
        Counter = sparks.Transform;
        HideTrail();
    }

    public ParticleBurst Explosion { get; }

    public Transform Trail => trail.Transform;

    /// <summary>Where rewards fly to. The header puts its own counters here.</summary>
    public Transform Counter { get; set; }

    /// <param name="from">Counted from the middle of the screen.</param>
    public void ShowTrail(Vector2 from)
    {
        trail.Rect.AnchoredPosition = from;
        trail.IsActive = true;
    }

    public void HideTrail() => trail.IsActive = false;

    public void Arrive()
    {
        Sparkle();
        HideTrail();
    }

    /// <summary>Draws the player's eye to the counter.</summary>
    public void Sparkle()
    {
        sparks.Transform.Position = Counter.Position;
        sparks.Play();
    }

    static Canvas CreateCanvas() => new() { OverridesSorting = true, SortingLayer = "Top" };
}
