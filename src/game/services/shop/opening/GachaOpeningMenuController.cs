using Orvanta.Core;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.Drafts;
using Orvanta.Kinetra.Modules.GachaOpening;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Saves;

namespace Orvanta.Kinetra.UI;

/// <summary>Leads through the boxes of a pack. Whoever is in a box joins the contacts, and is saved, before the player sees them.</summary>
public sealed class GachaOpeningMenuController(IGachaOpeningService opening, IContactListService contacts, OwedDrafts owedDrafts)
    : MenuController<GachaOpeningMenu>, IGachaOpeningEventsListener, IGachaOpeningMenuEventsListener, IAnimationFinishedListener
{
    Action? onCompleted;
    Queue<string> unopened = [];
    MovieWorkerController star = null!;
    Step step;

    /// <summary>Each step takes one answer: a late end of the animation, or a second click, finds the next step and is ignored.</summary>
    enum Step { None, Box, Opening, Card }

    [Inject]
    IKinetraSaveService SaveService { get; set; } = null!;

    /// <param name="onGachaProcessCompleted">Called once, when the menu has closed; at once if there is nothing to open.</param>
    public void ShowGachaOpening(string[] draftsInGacha, GuaranteedStatsSettings guaranteedStats, Action? onGachaProcessCompleted)
    {
        (onCompleted, unopened) = (onGachaProcessCompleted, new Queue<string>(draftsInGacha));
        opening.OpenGacha(draftsInGacha, this, guaranteedStats);
        if (step == Step.Box)
            ShowMenu();
    }

    public void OnGachaDrafted(DraftModel? draft)
    {
        if (draft is not { candidates: [var first, ..] })
        {
            Debug.LogError("#Draft# There was no draft in the gacha or no candidates generated.");
            OnGachaOpeningFinished();
            return;
        }

        foreach (var candidate in draft.candidates)
            contacts.AddToContacts(candidate, eDraftType.PREMIUM);
        SettleCurrent();
        SaveService.Save();
        (star, step) = (first, Step.Box);
        menu.SetData(draft);
    }

    public void OnGachaOpeningStepCompleted(int stepsLeft) { }

    public void OnGachaOpeningFinished()
    {
        // A draft that can't be generated now never will be; those after it stay owed.
        SettleCurrent();
        var completed = onCompleted;
        (onCompleted, step) = (null, Step.None);
        if (menu.IsVisible)
            HideMenu().OnComplete(() => completed?.Invoke());
        else
            completed?.Invoke();
    }

    public void OnContinueButtonClicked()
    {
        if (Advance(Step.Box, Step.Opening))
            menu.Displayer.ProceedWithAnimation(this);
    }

    public void OnSkipButtonClicked()
    {
        menu.Displayer.CurrentLootBox?.SkipAnimation();
        OnAnimationFinished();
    }

    public void OnAnimationFinished()
    {
        if (Advance(Step.Opening, Step.Card))
            menu.ShowCharacterSheet(star);
    }

    public void OnCharacterSelected()
    {
        if (!Advance(Step.Card, Step.None))
            return;

        menu.HideCurrentDraft();
        opening.ProceedGachaOpening();
    }

    bool Advance(Step from, Step to)
    {
        if (step != from)
            return false;

        step = to;
        return true;
    }

    void SettleCurrent()
    {
        if (unopened.TryDequeue(out var draftId))
            owedDrafts.Settle(draftId);
    }
}
