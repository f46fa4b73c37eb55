/*
 * Shows the state of the video income and passes the player's actions on to IVideoProfitsService.
 * PreShow fills in the texts that stay the same while the popup is open, and each tick then
 * updates only the clocks. A watched video calls AddStep, whose listener comes back to
 * RefreshClaimStatus, and a claim takes the same way round. The popup itself therefore never
 * changes a count or a time.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.VideoProfits;

namespace Orvanta.Kinetra.UI;

/// <summary>Where the player watches videos for a higher income, and claims the daily actor.</summary>
public sealed partial class VideoProfitsPopup : KinetraMenu
{
    const string DESCRIPTION_KEY = "UI_DOUBLE_PROFITS_DESC";

    readonly VideoButton videoButton = new();
    /// <summary>
    /// The layout builds as many marks as this has places, so a changed WatchesForDailyBonus needs
    /// no change there.
    /// </summary>
    readonly UIObject[] stepsClaimed = new UIObject[VideoProfitsService.WatchesForDailyBonus];

    ButtonBase claimButton = null!;
    Slider slider = null!;
    Label descriptionLabel = null!;
    Label remainingTime = null!;
    Label incomeBonus = null!;
    Label maxStackTime = null!;
    Label timeForResetLabel = null!;
    UIObject unclaimedContent = null!;
    UIObject readyToClaimContent = null!;
    UIObject alreadyClaimedContent = null!;
    UIObject timeGroup = null!;
    UIObject idleNote = null!;

    /// <summary>
    /// Made anew at each read, since claimButton is null until Build has run.
    /// </summary>
    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(claimButton, OnClaimButtonClicked)];

    protected override IEnumerable<IWidget> Widgets => [videoButton];

    [Inject]
    IVideoProfitsService Profits { get; set; } = null!;

    [Inject]
    IContactListService ContactList { get; set; } = null!;

    [Inject]
    UIContactListAdapter ContactListAdapter { get; set; } = null!;

    [Inject]
    ErrorPopupController ErrorPopup { get; set; } = null!;

    /// <summary>The two clocks.</summary>
    public void Refresh()
    {
        // In whole seconds, or the bar would have the popup repainted in every frame.
        slider.Value = MathF.Floor(Profits.RemainingTime) / Profits.GetProfitsMaxTime();
        // While inactive the label is hidden, so its old text may stay.
        if (Profits.IsActive)
            remainingTime.Text = VideoProfitsTexts.Countdown(Profits.RemainingTime);
        // The label shows only after a claim, and TimeForReset is 0 before it.
        if (Profits.IsDailyBonusClaimed)
            timeForResetLabel.Text = VideoProfitsTexts.Countdown(Profits.TimeForReset);
    }

    /// <summary>
    /// Shows exactly one of the three contents, because a claimed bonus is no longer available. The
    /// listener calls this after each change without asking whether the popup is open.
    /// </summary>
    public void RefreshClaimStatus()
    {
        (timeGroup.IsActive, idleNote.IsActive) = (Profits.IsActive, !Profits.IsActive);
        alreadyClaimedContent.IsActive = Profits.IsDailyBonusClaimed;
        readyToClaimContent.IsActive = Profits.IsDailyBonusAvailable;
        unclaimedContent.IsActive = !Profits.IsDailyBonusClaimed && !Profits.IsDailyBonusAvailable;
        // After two videos the marks 0 and 1 are on; videos beyond the third find no further mark.
        foreach (var (index, mark) in stepsClaimed.Index())
            mark.IsActive = index < Profits.CurrentDailyWatches;
    }

    protected override void InitializeInternal()
    {
        base.InitializeInternal();
        videoButton.SetData("VideoProfits");
    }

    protected override void PreShow()
    {
        base.PreShow();
        // One text for both the description and the button, so they name the same duration.
        var step = VideoProfitsTexts.Duration(Profits.SecondsPerStep);
        descriptionLabel.Text = string.Format(Engine.Texts.Get(DESCRIPTION_KEY), step);
        videoButton.SetVideoLabel(string.Format(Engine.Texts.Get("UI_DOUBLE_PROFITS_WATCH"), step));
        incomeBonus.Text = VideoProfitsTexts.Multiplier(Profits);
        maxStackTime.Text = VideoProfitsTexts.Duration(Profits.GetProfitsMaxTime());
        // Without these calls the popup would open with the clocks and groups of its last showing.
        Refresh();
        RefreshClaimStatus();
        videoButton.Refresh();
    }

    protected override void TickInternal(float deltaTime)
    {
        base.TickInternal(deltaTime);
        // The groups are left out, as the listener has them refreshed when a step, claim, reset or
        // expiry changes them.
        Refresh();
    }

    protected override void SubscribeToEventsInternal()
    {
        base.SubscribeToEventsInternal();
        videoButton.onVideoWatched += Profits.AddStep;
    }

    protected override void UnSubscribeToEventsInternal()
    {
        base.UnSubscribeToEventsInternal();
        // Mirrors the subscription; if it stayed, a video after the next showing would count
        // twice.
        videoButton.onVideoWatched -= Profits.AddStep;
    }

    void OnClaimButtonClicked()
    {
        // Asked before the claim, since ClaimDailyBonus marks the bonus as used before the actor
        // is handed over. Without room for one more contact the bonus stays available, and the
        // player can claim it after making room.
        if (ContactList.CanDirectlyAddToContacts(1))
            Profits.ClaimDailyBonus();
        else
            ErrorPopup.Show(ContactListAdapter.GetFullLabel());
    }
}

/// <summary>
/// Needs no Show of its own, as the popup takes no arguments and PreShow reads its values from the
/// service.
/// </summary>
public sealed class VideoProfitsPopupController : MenuController<VideoProfitsPopup>;
