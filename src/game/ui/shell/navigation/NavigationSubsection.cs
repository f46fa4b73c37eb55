/*
 * Shows and hides a tab's page through sequences from BeginSequence, which completes the page's
 * running one first. Showing runs PreShow, the fade and then End; hiding takes the input away
 * before its fade begins.
 */
using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>The page behind a tab, see <see cref="SubsectionNavigationWidget"/>.</summary>
public abstract class NavigationSubsection : NavigationPage
{
    public bool IsVisible { get; private set; }

    public override void Tick(float deltaTime) => TickInternal(deltaTime);

    public Sequence Show()
    {
        return BeginSequence().Append(PreShow).Append(canvasGroup.FadeIn(showDuration)).Append(End);

        void End()
        {
            canvasGroup.Interactable = true;
            // Still false in PreShow and during the fade in, but already true when PostShow runs.
            IsVisible = true;
            PostShow();
        }
    }

    public Sequence Hide()
    {
        return BeginSequence().Append(Begin).Append(canvasGroup.FadeOut(hideDuration));

        void Begin()
        {
            IsVisible = false;
            canvasGroup.Interactable = false;
        }
    }

    protected virtual void PreShow() { }

    protected virtual void PostShow() { }

    protected virtual void TickInternal(float deltaTime) { }
}
