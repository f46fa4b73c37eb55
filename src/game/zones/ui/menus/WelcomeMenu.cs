using Orvanta.Core;
using Orvanta.Core.Game.Utils;
using Orvanta.Kinetra.Modules.Away;

namespace Orvanta.Kinetra.UI;

/// <summary>Greets a returning player with what the studio has earned meanwhile.</summary>
public sealed partial class WelcomeMenu : KinetraMenu
{
    const int SECONDS_IN_HOUR = 3600;

    Label incomeAmountLabel = null!;
    Label timeOutLimitLabel = null!;
    Label timeOutMessageLabel = null!;
    Label clickedLabel = null!;
    UIObject clickedImage = null!;
    BuyButton tripleButton = null!;
    ButtonBase continueButton = null!;

    public override bool ShowHeader => true;

    /// <summary>What the player gets on leaving the menu.</summary>
    public double IncomeAmount { get; private set; }

    protected override IEnumerable<(ButtonBase, Action)> Buttons =>
        [(tripleButton, Listener.OnTripleButtonClicked), (continueButton, Listener.OnContinueButtonClicked)];

    [Inject]
    IWelcomeMenuEventsListener Listener { get; set; } = null!;

    [Inject]
    IAwayTimeService AwayTime { get; set; } = null!;

    [Inject]
    IColorLibrary Colors { get; set; } = null!;

    public void SetData(IAwaySimulationResult result, int gemsCost)
    {
        IncomeAmount = result.MoneyGenerated;
        tripleButton.SetValue(gemsCost);
    }

    public void Refresh()
    {
        RefreshValues();
        var (away, limit) = (AwayTime.GetCurrentTime() - AwayTime.CalculateTimeAwayStartTime(), AwayTime.CalculateTimeAwayLimit() / SECONDS_IN_HOUR);
        var texts = Engine.Texts;
        timeOutLimitLabel.Text = $"{limit}{texts.Get("CM_HOUR_SHORT", "COMMON")} {texts.Get("UI_LIMIT")}";
        var isCutShort = away / SECONDS_IN_HOUR > limit;
        timeOutMessageLabel.Color = Colors.GetAssociatedColor(isCutShort ? "lose_income" : "navy");
        timeOutMessageLabel.Text = string.Format(
            texts.Get(isCutShort ? "UI_TIME_OUT_LOSE_MESSAGE" : "UI_TIME_OUT_WIN_MESSAGE"),
            away.ToShortReadableTime(IntExtensions.AllUnits, TIME_UNIT.MINUTE, TIME_UNIT.DAY), limit);
        tripleButton.Object.IsActive = true;
        clickedImage.IsActive = false;
    }

    public void RefreshValues() => incomeAmountLabel.Text = "+" + MoneyUtils.ToReadableMoney(Math.Abs(IncomeAmount));

    /// <summary>The income is raised once.</summary>
    public void SetClickedButton(int multiplier)
    {
        IncomeAmount *= multiplier;
        RefreshValues();
        clickedLabel.Text = string.Format(Engine.Texts.Get("UI_WELCOME_INCREMENT_APPLIED"), $"X{multiplier}");
        tripleButton.Object.IsActive = false;
        clickedImage.IsActive = true;
    }

    /// <summary>The player has to collect.</summary>
    public override void OnAndroidBackButtonClicked() { }

    protected override void TickInternal(float deltaTime)
    {
        base.TickInternal(deltaTime);
        tripleButton.Refresh();
    }
}

/// <summary>Carries out what the player decides in the <see cref="WelcomeMenu"/>.</summary>
public interface IWelcomeMenuEventsListener
{
    void OnTripleButtonClicked();

    void OnContinueButtonClicked();
}
