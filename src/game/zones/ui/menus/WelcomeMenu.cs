/*
 * Shows the reward for the time away, the two offers to multiply it, and a manager for hire.
 * SetData comes first and hands over the reward and the gem price; Refresh then fills the whole
 * menu, while RefreshValues redraws just the income and the offers, which is enough after a
 * multiplication. The menu carries out no decision itself: button clicks and the watched video go
 * to the listener.
 */
using System.Globalization;
using Orvanta.Core;
using Orvanta.Core.Game.Utils;
using Orvanta.Kinetra.Modules.Away;
using Orvanta.Kinetra.Modules.Managers;

namespace Orvanta.Kinetra.UI;

/// <summary>Greets a returning player with what the studio has earned meanwhile, and with a manager who would earn more.</summary>
public sealed partial class WelcomeMenu : KinetraMenu
{
    const int SECONDS_IN_HOUR = 3600;
    /// <summary>
    /// The manager service is asked by text, so this value follows the name of the enum member.
    /// </summary>
    const string MANAGER_TYPE = nameof(eManagersType.CASH_AFK);
    const string GEMS_BACKGROUND_COLOR = "gems_background";
    const string MONEY_BACKGROUND_COLOR = "money_background";
    const string RESOURCES_PATH_PREFIX = "UI/Sprites/";
    const string ALL_MANAGERS_COMPLETE = "manager_afk_complete";
    const string ManagersSheet = "MANAGERS";

    readonly VideoButton doubleButton = new();

    /// <summary>
    /// An empty reward lets IncomeAmount be read before SetData has run.
    /// </summary>
    WelcomeReward reward = new();

    Label incomeAmountLabel = null!;
    Label timeOutLimitLabel = null!;
    Label timeOutMessageLabel = null!;
    UIObject buttonsParent = null!;
    BuyButton tripleButton = null!;
    UIObject clickedNote = null!;
    Image clickedImage = null!;
    Label clickedLabel = null!;
    Image managerAvatar = null!;
    Label managerNameLabel = null!;
    Label managerDescriptionLabel = null!;
    UIObject allHiredCheck = null!;
    ButtonBase hireButton = null!;
    ButtonBase continueButton = null!;

    public override bool ShowHeader => true;

    /// <summary>What the player gets on leaving the menu.</summary>
    public double IncomeAmount => reward.Total;

    /// <summary>
    /// The double button is missing here because it reports through onVideoWatched, which is
    /// subscribed to separately.
    /// </summary>
    protected override IEnumerable<(ButtonBase, Action)> Buttons =>
    [
        (tripleButton, Listener.OnTripleButtonClicked),
        (hireButton, Listener.OnHireButtonClicked),
        (continueButton, Listener.OnContinueButtonClicked),
    ];

    protected override IEnumerable<IWidget> Widgets => [doubleButton];

    string HourSign => Engine.Texts.Get("CM_HOUR_SHORT", "COMMON");

    [Inject]
    IWelcomeMenuEventsListener Listener { get; set; } = null!;

    [Inject]
    IAwayTimeService AwayTime { get; set; } = null!;

    [Inject]
    IKinetraManagerService Managers { get; set; } = null!;

    [Inject]
    IColorLibrary Colors { get; set; } = null!;

    [Inject]
    IAssetProvider Assets { get; set; } = null!;

    public void SetData(WelcomeReward offered, int gemsCost)
    {
        // The object is kept, and RefreshValues reads it again later. A multiplication has to
        // change this same object, or the menu would go on showing the old income.
        reward = offered;
        doubleButton.SetData("WelcomeBack");
        tripleButton.SetValue(gemsCost);
    }

    public void Refresh()
    {
        RefreshValues();
        RefreshAbsence();
        SetManager();
        doubleButton.Refresh();
        tripleButton.Refresh();
    }

    /// <summary>The income, and either the offers to raise it or the one that has been taken.</summary>
    public void RefreshValues()
    {
        // The plus is written by hand, so the absolute value keeps a minus from following it.
        incomeAmountLabel.Text = "+" + MoneyUtils.ToReadableMoney(Math.Abs(IncomeAmount));
        buttonsParent.IsActive = !reward.IsMultiplied;
        clickedNote.IsActive = reward.IsMultiplied;
        if (reward.IsMultiplied)
            SetClickedButton(reward.multiplier);
    }

    /// <summary>The player has to collect.</summary>
    public override void OnAndroidBackButtonClicked() { }

    protected override void TickInternal(float deltaTime)
    {
        base.TickInternal(deltaTime);
        // Just the gem button is refreshed on each tick; a full Refresh here would also keep
        // drawing another manager at random.
        tripleButton.Refresh();
    }

    protected override void SubscribeToEventsInternal()
    {
        base.SubscribeToEventsInternal();
        doubleButton.onVideoWatched += Listener.OnVideoWatched;
    }

    protected override void UnSubscribeToEventsInternal()
    {
        base.UnSubscribeToEventsInternal();
        // Has to mirror the subscription, or the next one would make the listener run twice for
        // one video.
        doubleButton.onVideoWatched -= Listener.OnVideoWatched;
    }

    void SetClickedButton(int multiplier)
    {
        // The multiplier alone tells which offer was taken, so the one for gems has to differ from
        // the one for a video.
        var isPaid = multiplier == WelcomeRewardService.GemsMultiplier;
        clickedLabel.Text = string.Format(Engine.Texts.Get("UI_WELCOME_INCREMENT_APPLIED"), $"X{multiplier}");
        clickedImage.Color = Colors.GetAssociatedColor(isPaid ? GEMS_BACKGROUND_COLOR : MONEY_BACKGROUND_COLOR);
    }

    void RefreshAbsence()
    {
        // The limit comes in seconds and is shown in hours: 7200 becomes 2.
        var (texts, limit) = (Engine.Texts, AwayTime.CalculateTimeAwayLimit() / SECONDS_IN_HOUR);
        // An absence of 45 seconds is told in seconds; from 60 on, minutes are the smallest unit.
        var smallestUnit = reward.secondsAway < 60 ? TIME_UNIT.SECOND : TIME_UNIT.MINUTE;
        timeOutLimitLabel.Text = $"{limit}{HourSign} {texts.Get("UI_LIMIT")}";
        timeOutMessageLabel.Color = Colors.GetAssociatedColor(reward.isCutShort ? "lose_income" : "navy");
        // Both texts get the time away as their first argument and the limit in hours as their
        // second.
        timeOutMessageLabel.Text = string.Format(
            texts.Get(reward.isCutShort ? "UI_TIME_OUT_LOSE_MESSAGE" : "UI_TIME_OUT_WIN_MESSAGE"),
            reward.secondsAway.ToShortReadableTime(IntExtensions.AllUnits, smallestUnit, TIME_UNIT.DAY), limit);
    }

    void SetManager()
    {
        var forHire = Managers.GetLockedManagersOfType(MANAGER_TYPE);
        hireButton.Object.IsActive = forHire.Count > 0;
        allHiredCheck.IsActive = forHire.Count == 0;
        // Leaving here also keeps Pick from being given an empty list.
        if (forHire.Count == 0)
        {
            ShowManager(ALL_MANAGERS_COMPLETE, TextOf("MANAGER_AFK_ALL_ACTIVE_NAME"), TextOf("MANAGER_AFK_ALL_ACTIVE_DESCRIPTION"));
            return;
        }

        // Drawn anew on each call, so a Refresh may present another manager than before.
        var manager = Engine.Random.Pick(forHire);
        // The invariant culture writes the number alike under any system locale; only the hour
        // sign is translated.
        var hours = manager.value.ToString(CultureInfo.InvariantCulture) + HourSign;
        // One id serves both lookups: "MANAGER_X" leads to the sprite "UI/Sprites/manager_x" and
        // to the text "MANAGER_X_NAME".
        ShowManager(
            manager.id.ToLowerInvariant(), TextOf($"{manager.id}_NAME"), string.Format(TextOf($"{manager.id}_DESCRIPTION_SHORT"), hours));

        string TextOf(string key) => Engine.Texts.Get(key, ManagersSheet);
    }

    void ShowManager(string picture, string name, string description)
    {
        managerAvatar.Sprite = Assets.ProvideResourceByName<Sprite>(RESOURCES_PATH_PREFIX + picture);
        (managerNameLabel.Text, managerDescriptionLabel.Text) = (name, description);
    }
}

/// <summary>Carries out what the player decides in the <see cref="WelcomeMenu"/>.</summary>
public interface IWelcomeMenuEventsListener
{
    void OnVideoWatched();

    void OnTripleButtonClicked();

    void OnHireButtonClicked();

    void OnContinueButtonClicked();
}
