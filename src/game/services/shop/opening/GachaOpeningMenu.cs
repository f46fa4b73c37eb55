/*
 * Shows one box at a time and then the card that came out of it. SetData brings up the box with
 * the open button, a click swaps that for the skip button, and ShowCharacterSheet fades in the
 * card with the select button. Clicks change the view and then go to the listener;
 * GachaOpeningMenuController keeps the step and decides what follows.
 */
using Orvanta.Core;
using Orvanta.Core.Audio;
using Orvanta.Kinetra.Modules.Drafts;
using Orvanta.Kinetra.Modules.MovieWorkers;

namespace Orvanta.Kinetra.UI;

/// <summary>A box in the spotlight, and then the card of the director or actor who was in it.</summary>
public sealed partial class GachaOpeningMenu : KinetraMenu
{
    const float CardFadeDuration = .2f;

    readonly StaffInfoWidget card = new();
    readonly DraftTitleWidget titleWidget = new();

    ButtonBase continueButton = null!;
    ButtonBase skipButton = null!;
    ButtonBase selectButton = null!;
    CanvasGroup cardGroup = null!;
    Animator animator = null!;
    ParticleBurst confetti = null!;
    Sequence? cardFade;

    public override bool ShowHeader => true;

    /// <summary>
    /// The controller starts and skips the box's animation through this.
    /// </summary>
    public GachaDisplayer Displayer { get; } = new();

    protected override IEnumerable<(ButtonBase, Action)> Buttons =>
        [(continueButton, OnContinueButtonClicked), (skipButton, OnSkipButtonClicked), (selectButton, OnSelectButtonClicked)];

    protected override IEnumerable<IWidget> Widgets => [Displayer, card];

    [Inject]
    IGachaOpeningMenuEventsListener Listener { get; set; } = null!;

    public void SetData(DraftModel draft)
    {
        var draftId = draft.staticModel?.id ?? "";
        ShowOnly(continueButton);
        // An id without a box leaves CurrentLootBox null, and the opening animation then counts as
        // finished at once.
        Displayer.ShowLootBoxIdle(draftId);
        titleWidget.SetGacha(draftId);
        titleWidget.Show();
        // The box before has left the light swelling or full.
        animator.Play("idle");
    }

    public void ShowCharacterSheet(MovieWorkerController worker)
    {
        FadeCard(cardGroup.FadeIn(CardFadeDuration));
        card.SetWorker(worker);
        ShowOnly(selectButton);
        confetti.Play();
        soundService.PlaySound(Sounds.ProductUnlocked);
    }

    public void HideCurrentDraft()
    {
        Displayer.Hide();
        titleWidget.Hide();
    }

    /// <summary>Every box has to be opened.</summary>
    public override void OnAndroidBackButtonClicked() { }

    protected override void InitializeInternal()
    {
        base.InitializeInternal();
        (cardGroup.Alpha, cardGroup.Object.IsActive) = (0, false);
    }

    // The buttons change before the listener is told, since it may go on to the next step at once.
    void OnContinueButtonClicked()
    {
        ShowOnly(skipButton);
        animator.SetTrigger("Play");
        soundService.PlaySound(Sounds.EvolutionStinger);
        Listener.OnContinueButtonClicked();
    }

    /// <summary>
    /// No button changes here: the controller answers with ShowCharacterSheet, which brings up the
    /// select button. If the animation has ended already, its step check ignores the click.
    /// </summary>
    void OnSkipButtonClicked()
    {
        animator.SetTrigger("Skip");
        Listener.OnSkipButtonClicked();
    }

    void OnSelectButtonClicked()
    {
        FadeCard(cardGroup.FadeOut(CardFadeDuration));
        Listener.OnCharacterSelected();
    }

    void ShowOnly(ButtonBase shown)
    {
        foreach (var button in (ButtonBase[])[continueButton, skipButton, selectButton])
            button.Object.IsActive = button == shown;
    }

    /// <summary>
    /// One fade at a time may drive the group: after a box without animation, quick clicks can
    /// bring the next card within the .2 seconds in which the last one fades out.
    /// </summary>
    void FadeCard(Sequence fade)
    {
        cardFade?.Kill();
        cardFade = fade;
    }
}

/// <summary>Carries out what the player decides in the <see cref="GachaOpeningMenu"/>.</summary>
public interface IGachaOpeningMenuEventsListener
{
    void OnContinueButtonClicked();

    void OnSkipButtonClicked();

    void OnCharacterSelected();
}
