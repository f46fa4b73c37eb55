namespace Orvanta.Kinetra.UI;

/// <summary>Moves a menu's panel and dims what lies behind it. It stands on the menu's own object.</summary>
public abstract class MenuAnimation : Component
{
    protected const float Duration = .2f;

    /// <summary>Dims the city: the first thing in the menu.</summary>
    protected CanvasGroup background => GroupOf(Object.Children[0]);

    /// <summary>The panel: the last thing in the menu.</summary>
    protected CanvasGroup content => GroupOf(Object.Children[^1]);

    public virtual void Initialize() { }

    public virtual void Dispose() { }

    public abstract Sequence Show();

    public abstract Sequence Hide();

    /// <summary>
    /// Dims what lies behind the menu while another one leaves it, or no longer while that one comes to lie on it. The eases keep
    /// the city equally dark behind both.
    /// </summary>
    public Tween Dim(bool isDimmed) => Tween.To(
        () => background.Alpha, alpha => background.Alpha = alpha, isDimmed ? 1f : 0, Duration, isDimmed ? Ease.OutCubic : Ease.Linear);

    protected Sequence Together(Sequence movement, Sequence fade, Sequence otherFade) =>
        Engine.Tweens.Sequence().Append(movement).Join(fade).Join(otherFade);

    static CanvasGroup GroupOf(SceneObject part) =>
        part.Get<CanvasGroup>() ?? throw new InvalidOperationException($"{part.Name} can't fade: it has no canvas group.");
}
