/*
 * Shows the state of the video profits on a main menu card that opens the popup when clicked.
 * Build creates the card and fills the fields that the other methods write to, so it has to run
 * before initialization, which ends in the first Refresh. Refresh redraws all but the countdown,
 * which RefreshRemainingTime updates by itself.
 */
using Orvanta.Core;
using Orvanta.Core.Game.Utils;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.VideoProfits;

namespace Orvanta.Kinetra.UI;

/// <summary>Tells in the main menu for how long the income is raised, and how many videos have been watched today.</summary>
public sealed class VideoProfitsWidget : ComposedWidget, IVideoProfitsWidget
{
    const string ACTIVE_INDICATOR_COLOR = "video_profits_active";
    const string INACTIVE_INDICATOR_COLOR = "video_profits_inactive";

    /// <summary>
    /// One chip for each watch that the daily bonus takes; Build fills the slots by index.
    /// </summary>
    readonly Image[] watchIndicators = new Image[VideoProfitsService.WatchesForDailyBonus];

    UIObject activatedContent = null!;
    UIObject claimMark = null!;
    Label remainingTimeLabel = null!;
    Label bonusLabel = null!;
    ButtonBase button = null!;
    /// <summary>
    /// No running countdown gives -1, so the first one always writes its text.
    /// </summary>
    int shownSeconds = -1;

    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(button, () => Popup.ShowMenu())];

    [Inject]
    IVideoProfitsService Profits { get; set; } = null!;

    [Inject]
    IColorLibrary Colors { get; set; } = null!;

    [Inject]
    VideoProfitsPopupController Popup { get; set; } = null!;

    public UIObject Build() => new CardButton("VideoProfitsButton")
    {
        new Icon("money_pile", 80),
        new Column(6, align: StackAlign.Center)
        {
            Text.Number().As(out bonusLabel),
            new Row(6).Holding(Enumerable.Range(0, watchIndicators.Length).Select(index =>
                new Chip(Palette.Disabled, height: 18, margin: 9).As(out watchIndicators[index]))),
        },
        new Chip(Palette.Green) { Text.Small("", Palette.White, TextAlignment.Center).As(out remainingTimeLabel) }
            .Wide(170).With(new Canvas()).Keep(out activatedContent),
        new Badge("!").On(Anchors.TopLeft, 8, -8).Keep(out claimMark),
    }.As(out button).With(this);

    public void Refresh()
    {
        activatedContent.IsActive = Profits.IsActive;
        claimMark.IsActive = Profits.IsDailyBonusAvailable;
        bonusLabel.Text = VideoProfitsTexts.Multiplier(Profits);
        var watched = Profits.CurrentDailyWatches;
        // With 2 videos watched, chips 0 and 1 get the active color; a count above the number of
        // chips just colors them all.
        foreach (var (index, indicator) in watchIndicators.Index())
            indicator.Color = Colors.GetAssociatedColor(index < watched ? ACTIVE_INDICATOR_COLOR : INACTIVE_INDICATOR_COLOR);
    }

    /// <remarks>Called in every frame, so it makes a new text only for a new second.</remarks>
    public void RefreshRemainingTime()
    {
        // Fractions are cut off, so 59.9 and 59.2 are both 59 and the label is left alone between
        // them. Hiding the panel once the time is up is left to Refresh.
        if (!Profits.IsActive || shownSeconds == (int)Profits.RemainingTime)
            return;
        shownSeconds = (int)Profits.RemainingTime;
        remainingTimeLabel.Text = VideoProfitsTexts.Countdown(shownSeconds);
    }

    protected override void InitializeInternal()
    {
        base.InitializeInternal();
        Refresh();
    }
}
