/*
 * Opens the popup for one research and carries out its buttons. A research for money goes straight
 * to the laboratory, while gems go through GemPayments, which receives the price, a condition and
 * what to do once paid. The conditions read the research when they are called, not at the click,
 * so they notice what has changed since.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Investigations;

namespace Orvanta.Kinetra.UI;

/// <summary>Starts and finishes researches. The popup follows by itself: it is told whenever one begins or ends.</summary>
public sealed class InvestigationPopupController(IInvestigationsService laboratory, UIInvestigationsAdapter adapter, GemPayments gems)
    : MenuController<InvestigationPopup>, IInvestigationPopupEventsListener
{
    public void Show(KinetraInvestigationController investigation)
    {
        menu.SetData(investigation);
        ShowMenu();
    }

    public void OnInvestigateButtonClicked(KinetraInvestigationController investigation)
    {
        gems.NoteStart();
        laboratory.StartInvestigation(investigation);
    }

    public void OnPremiumButtonClicked(KinetraInvestigationController investigation, int gemsCost)
    {
        var level = investigation.Model.Level;
        if (laboratory.CanStartInvestigation(investigation) == eInvestigationAvailableResult.AVAILABLE)
            gems.Pay(gemsCost, IsStillWanted, onPaid: investigation.StartLevelUp);

        // Compares with the level noted at the click: if that was 0 and the research stands at 1
        // by now, the answer is no, as it is while any research runs.
        bool IsStillWanted() => investigation.Model.Level == level && !laboratory.IsAnyInvestigationInProcess;
    }

    public void OnCompleteButtonClicked(KinetraInvestigationController investigation, int gemsCost)
    {
        // The free research is finished without a payment, whatever price came with the click.
        if (adapter.IsFreeToFinish(investigation))
            laboratory.FinishInvestigation(investigation);
        else if (!gems.HasJustStarted)
            gems.Pay(gemsCost, () => investigation.Model.IsLeveling, () => laboratory.FinishInvestigation(investigation));
    }
}
