using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>A step of a wizard, see <see cref="SubmenuNavigationWidget"/>.</summary>
public abstract class NavigationSubmenu : NavigationPage
{
    /// <summary>The page plays something of its own that the player may skip.</summary>
    public bool IsAnimating { get; protected set; }

    /// <param name="onlyAsk">False when the player really wants to go on.</param>
    public abstract bool IsReadyToGo(bool onlyAsk);

    /// <summary>Shows the player what is missing.</summary>
    public virtual void HighlightUnready() { }

    public virtual void OnNextClickedWhileAnimating() { }

    public override void Tick(float deltaTime) { }

    public Sequence Show()
    {
        var sequence = BeginSequence().Append(canvasGroup.FadeIn(showDuration)).Append(() => canvasGroup.Interactable = true);
        IsAnimating = false;
        return sequence;
    }

    public Sequence Hide() => BeginSequence().Append(() => canvasGroup.Interactable = false).Append(canvasGroup.FadeOut(hideDuration));
}
