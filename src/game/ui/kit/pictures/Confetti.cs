using System.Numerics;
using Orvanta.Core;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>
/// Confetti that floats down over what holds it when it is switched on, until it has faded. It is painted once and moved as a whole.
/// </summary>
public sealed class Confetti : UIObject
{
    const float Fall = 260;
    const float Duration = 5;

    public Confetti(int pieces) : base("Confetti")
    {
        var group = new CanvasGroup();
        Add(new Canvas());
        Add(group);
        Add(new Painted((canvas, bounds) => PremiereLook.PaintConfetti(canvas, bounds, pieces)) { IsPointerTarget = false });
        Add(new Falling(group));
        this.Filling().Hidden();
    }

    sealed class Falling(CanvasGroup group) : Component
    {
        Sequence? fall;

        protected override void OnEnable()
        {
            var rect = ((UIObject)Object).Rect;
            fall = Engine.Tweens.Sequence().Append(Tween.Between(0f, 1f, Duration, Float, Ease.Linear));
            Float(0);

            void Float(float part)
            {
                rect.AnchoredPosition = new Vector2(0, Fall * (.5f - part));
                group.Alpha = Math.Min(1, 4 * Math.Min(part, 1 - part));
            }
        }

        protected override void OnDisable() => fall?.Kill();
    }
}

/// <summary>A burst of small pictures from the middle of what holds it; the menu plays its <see cref="ParticleBurst"/>.</summary>
public sealed class Sparks : UIObject
{
    /// <param name="reach">About how far they fly.</param>
    public Sparks(string icon, float reach = 160) : base("Sparks")
    {
        Add(new Canvas());
        Add(new ParticleBurst
        {
            sprites = [new PictureSprite(Sprites.Get(icon))], size = reach / 5, speed = 1.6f * reach, gravity = 2 * reach,
        });
        this.On(Anchors.Center);
    }

    /// <summary>Bursts by itself whenever it is switched on.</summary>
    public Sparks Automatic() => this.With(new Trigger()).Hidden();

    sealed class Trigger : Component
    {
        protected override void OnEnable() => Get<ParticleBurst>()!.Play();
    }
}
