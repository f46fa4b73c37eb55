/*
 * Shows the outcome text of the chosen option and up to four rewards. SetData needs an event that
 * has been answered, and reads the rewards from the option's design. It keeps the event in
 * SpecialEvent, since OnCloseClicked carries no argument and the listener must find there which
 * event to end.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.SpecialEvents;

namespace Orvanta.Kinetra.UI;

/// <summary>Tells what has come of the player's answer.</summary>
public sealed partial class SpecialEventsRewardsPopup : KinetraMenu
{
    const int Rows = 2, RewardsInRow = 2;

    /// <summary>
    /// Made with the popup itself, before Build, which places them in rows; later only their
    /// contents and visibility change.
    /// </summary>
    readonly SpecialEventRewardWidget[] rewardWidgets =
        [.. Enumerable.Range(0, Rows * RewardsInRow).Select(_ => new SpecialEventRewardWidget())];

    ButtonBase _closeButton = null!;
    Label _descriptionLabel = null!;
    Label subtitleLabel = null!;
    Row[] _horizontalGroups = [];

    public SpecialEventController? SpecialEvent { get; private set; }

    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(_closeButton, Listener.OnCloseClicked)];

    protected override IEnumerable<IWidget> Widgets => rewardWidgets;

    [Inject]
    ISpecialEventsRewardsPopupListener Listener { get; set; } = null!;

    [Inject]
    ISpecialEventStaticModelsService Designs { get; set; } = null!;

    [Inject]
    UISpecialEventsAdapter Adapter { get; set; } = null!;

    /// <summary>Rewards beyond the rows are not shown.</summary>
    public void SetData(SpecialEventController specialEvent)
    {
        var model = specialEvent.Model;
        // Throws before anything on the popup has changed, so SelectOption has to come before
        // SetData.
        var optionId = model.SelectedOptionId ?? throw new InvalidOperationException("The event has not been answered.");
        var rewards = Designs.FindRewardsByOptionId(optionId);
        SpecialEvent = specialEvent;
        subtitleLabel.Text = Adapter.GetSubtitle(model.StaticModel.id);
        _descriptionLabel.Text = Adapter.GetOutcomeFormattedDescription(model.FilmId, optionId);
        // A row shows when its first slot has a reward. With two rewards, row 1 starts at slot 2
        // and 2 < 2 fails, so it is hidden; with three, 2 < 3 holds and it stays, while the loop
        // below hides slot 3.
        foreach (var (index, row) in _horizontalGroups.Index())
            row.IsActive = index * RewardsInRow < rewards.Count;
        foreach (var (index, widget) in rewardWidgets.Index())
            widget.Object.IsActive = index < rewards.Count;
        // Zip stops at the shorter side: hidden widgets keep their old data, and a fifth reward is
        // dropped.
        foreach (var (widget, reward) in rewardWidgets.Zip(rewards))
            widget.SetData(model.FilmId, reward);
    }

    /// <summary>The back key ends the event too.</summary>
    public override void OnAndroidBackButtonClicked() => Listener.OnCloseClicked();
}

/// <summary>Hears that the player has read the outcome in the <see cref="SpecialEventsRewardsPopup"/>.</summary>
public interface ISpecialEventsRewardsPopupListener
{
    void OnCloseClicked();
}
