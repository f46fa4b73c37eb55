using System.Numerics;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Pointers;

/// <summary>The arrow of both pointers. Unturned it points to the left; it pops up and keeps nudging its target.</summary>
sealed class PointerArrow : UIObject
{
    public const float Size = 170;

    const string Visible = "IsVisible";
    const float PopDuration = .15f;
    const float Nudge = 18;

    readonly Animator animator = new(new AnimatorState("Nudge") { Apply = Move });

    public PointerArrow() : base("Arrow", size: new Vector2(Size)) => Add(new Icon("pointer", Size).With(new Canvas(), animator));

    public bool IsVisible
    {
        get => animator.GetBool(Visible);
        set => animator.SetBool(Visible, value);
    }

    /// <summary>Counterclockwise.</summary>
    public void Turn(float degrees) => Rect.LocalRotation = Turning.FromDegrees(new Vector3(0, 0, degrees));

    /// <summary>The next time it is shown, it pops up anew.</summary>
    public void Vanish()
    {
        IsVisible = false;
        animator.Transform.LocalScale = Vector3.Zero;
    }

    static void Move(Animator icon, float time)
    {
        var step = icon.Engine.Time.Delta / PopDuration;
        var scale = Math.Clamp(icon.Transform.LocalScale.X + (icon.GetBool(Visible) ? step : -step), 0, 1);
        icon.Transform.LocalScale = new Vector3(scale);
        icon.Transform.LocalPosition = new Vector3(Nudge * MathF.Sin(7 * time), 0, 0);
    }
}
