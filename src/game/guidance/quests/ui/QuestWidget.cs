/*
 * Shows one quest and redraws it when its state changes. SetData stores the quest and the
 * listener, and Refresh copies the quest's template and record into the parts that Build has made.
 * Each tick compares what is shown with the quest and calls Refresh only on a difference. A click
 * on the claim button passes this card to the listener, which reads the quest from it.
 */
using Orvanta.Core;
using Orvanta.Core.Game.Base.Model.Quests;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Quests;

namespace Orvanta.Kinetra.UI;

/// <summary>The card of one quest: what to do, how far the studio is, and the reward. It shows the first goal and reward only.</summary>
public sealed partial class QuestWidget : ComposedWidget
{
    const string COLOR_OPEN_TAG = "<color=#2934ED>";
    const string COLOR_CLOSE_TAG = "</color>";

    /// <summary>
    /// Searched in this order, so a key that is in both sheets takes its text from UI.
    /// </summary>
    static readonly string[] fieldSheets = ["UI", "UPGRADES"];
    static readonly Sprite moneyIcon = new PictureSprite(Sprites.Get("money"));
    static readonly Sprite gemsIcon = new PictureSprite(Sprites.Get("gems"));

    IQuestsPopupEventsListener listener = null!;
    ButtonBase claimButton = null!;
    CheckboxWidget checkboxWidget = null!;
    UIObject claimGroup = null!;
    UIObject claimedGroup = null!;
    Label descriptionLabel = null!;
    Label rewardAmountLabel = null!;
    Label requisitesBalanceLabel = null!;
    Slider progressBar = null!;
    Image resourceIcon = null!;

    /// <summary>Fades the card when it changes its quest.</summary>
    public CanvasGroup group { get; } = new();

    /// <summary>
    /// Null until SetData, yet Refresh and the tick read it without a check, so a card needs its
    /// quest before either runs.
    /// </summary>
    public QuestController Quest { get; private set; } = null!;

    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(claimButton, () => listener.OnClaimButtonClicked(this))];

    public void SetData(IQuestsPopupEventsListener popupListener, QuestController quest) => (listener, Quest) = (popupListener, quest);

    public void Refresh()
    {
        var (template, record) = (Quest.GetStaticModel(), Quest.GetDynamicModel());
        checkboxWidget.Check(Quest.IsCompleted);
        claimButton.Interactable = Quest.IsCompleted;
        claimButton.Object.Name = "Claim_" + record.id;
        descriptionLabel.Text = GetDescriptionLabel(template);
        // An empty reward list counts as 0 here, while the goal lists below must have at least one
        // entry, or the index throws.
        rewardAmountLabel.Text = "+" + template.reward_amount.FirstOrDefault().ToDotSeparated("N0");
        requisitesBalanceLabel.Text = record.visual_progress[0];
        progressBar.Value = record.progress[0];
        (claimGroup.IsActive, claimedGroup.IsActive) = (!Quest.IsClaimed, Quest.IsClaimed);
        // An empty list leaves the icon as it is; any resource other than money gets the gems
        // icon.
        if (template.reward_resource is [var resource, ..])
            resourceIcon.Sprite = resource == KinetraQuestSystem.MONEY_RESOURCE_ID ? moneyIcon : gemsIcon;
    }

    /// <summary>A goal may be reached while the player reads it: the main menu measures them all once a second.</summary>
    protected override void TickInternal(float deltaTime)
    {
        base.TickInternal(deltaTime);
        // The claimed state isn't compared here, so whoever claims the quest has to call Refresh,
        // as the popup's controller does.
        if (claimButton.Interactable != Quest.IsCompleted || requisitesBalanceLabel.Text != Quest.GetDynamicModel().visual_progress[0])
            Refresh();
    }

    string GetDescriptionLabel(QuestStaticModel template)
    {
        var fields = (template as KinetraQuestStaticModel)?.format_fields ?? [];
        // The goal's value fills place {0} and the format fields follow from {1}: a value of 50
        // with one field gives two coloured values. A text that asks for a higher place than there
        // are values makes string.Format throw.
        var values = fields.Select(Translate).Prepend(template.goal_value[0].ToDotSeparated("N0"));
        return string.Format(
            Engine.Texts.Get(template.description, "QUESTS"), [.. values.Select(value => COLOR_OPEN_TAG + value + COLOR_CLOSE_TAG)]);
    }

    /// <summary>A field that is no key stands for itself.</summary>
    string Translate(string field) =>
        Array.Find(fieldSheets, sheet => Engine.Texts.Has(field, sheet)) is { } found ? Engine.Texts.Get(field, found) : field;
}
