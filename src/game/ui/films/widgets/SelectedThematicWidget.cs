/*
 * Shows one theme with its bonuses, upgrade and recording time, and reports the two buttons to a
 * listener. SetData stores the theme and calls Refresh, which finds the film being shot and sets
 * panels and texts by State. Between refreshes a tick renews just the recording time or the
 * complete button, so a change of state needs another Refresh to switch the panels.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>Hears that the player wants a theme raised, or its builders to hurry.</summary>
public interface IZoneWarehouseSubsectionListener
{
    void OnThematicUpgradeButtonClicked(ThematicController thematic);

    void OnThematicCompleteButtonClicked(ThematicController thematic);
}

/// <summary>One theme as the prop store knows it: what it gives now, and what its next level would.</summary>
public sealed partial class SelectedThematicWidget : ComposedWidget
{
    public enum eState { LOCKED, UPGRADE_AVAILABLE, UPGRADING, MAX_LEVEL }

    PictureImage themeBackgroundImage = null!;
    Label lvlLabel = null!;
    Label nameLabel = null!;
    Label qualityLabel = null!;
    Label actorsLabel = null!;
    Label remainingRecordingTimeLabel = null!;
    UIObject mainPanel = null!;
    UIObject blockedPanel = null!;
    UIObject upgradePanel = null!;
    UIObject maxLevelPanel = null!;
    UIObject recordingOverlay = null!;
    UIObject progressBar = null!;
    BuyButton upgradeButton = null!;
    BuyButton completeButton = null!;

    ThematicController thematic = null!;
    IZoneWarehouseSubsectionListener listener = null!;
    /// <summary>
    /// Null if the theme isn't being filmed or its film can't be found; the time label is empty
    /// then.
    /// </summary>
    FilmController? assignedFilm;
    /// <summary>
    /// Looked up on first use and kept. As long as none is found, each check searches again.
    /// </summary>
    WarehouseZoneController? warehouse;

    /// <summary>
    /// Worked out on each read, and the order decides: locked comes before all else, and a theme at
    /// its highest level counts as MAX_LEVEL even if it were upgrading.
    /// </summary>
    public eState State => thematic switch
    {
        { IsUnlocked: false } => eState.LOCKED,
        { IsAtMaxLevel: true } => eState.MAX_LEVEL,
        { IsUpgrading: true } => eState.UPGRADING,
        _ => eState.UPGRADE_AVAILABLE,
    };

    /// <summary>
    /// The lambdas read the fields at the moment of the click, so they follow whichever theme and
    /// listener SetData gave last.
    /// </summary>
    protected override IEnumerable<(ButtonBase, Action)> Buttons =>
    [
        (upgradeButton, () => listener.OnThematicUpgradeButtonClicked(thematic)),
        (completeButton, () => listener.OnThematicCompleteButtonClicked(thematic)),
    ];

    [Inject]
    UIStatsAdapter statsAdapter { get; set; } = null!;

    [Inject]
    IFilmsSystem filmsSystem { get; set; } = null!;

    [Inject]
    IZonesSystem zonesSystem { get; set; } = null!;

    public void SetData(ThematicController thematic, IZoneWarehouseSubsectionListener listener)
    {
        (this.thematic, this.listener) = (thematic, listener);
        themeBackgroundImage.Sprite = statsAdapter.GetThematicTabIllustration(thematic.Type);
        nameLabel.Text = Engine.Texts.NameOf(thematic.Type);
        Refresh();
    }

    public void Refresh()
    {
        recordingOverlay.IsActive = thematic.IsFilming;
        // Must come before RefreshRecordingTime, which reads this field.
        assignedFilm = FindAssignedFilm();
        lvlLabel.Text = Engine.Texts.LevelOf(thematic);
        RefreshPanels();
        RefreshRecordingTime();
        // A locked theme hides the main panel, so its old numbers can stay.
        if (State != eState.LOCKED)
            RefreshBonuses();
    }

    protected override void TickInternal(float deltaTime)
    {
        if (State == eState.UPGRADING)
            completeButton.SetInteractable(true);
        else
            RefreshRecordingTime();
    }

    FilmController? FindAssignedFilm()
    {
        if (!thematic.IsFilming)
            return null;
        var id = thematic.Model.CurrentFilmID;
        // A film that is missing leaves a warning in the log and null in the variable, so the card
        // still works without a time.
        if (!filmsSystem.FilmsInProduction.TryGetValue(id, out var film))
            Debug.LogWarning($"Thematic {thematic.ID} is assigned to a film with ID {id} but that film could not be found");
        return film;
    }

    void RefreshPanels()
    {
        var isLocked = State == eState.LOCKED;
        themeBackgroundImage.IsLocked = blockedPanel.IsActive = isLocked;
        lvlLabel.Object.IsActive = mainPanel.IsActive = !isLocked;
        maxLevelPanel.IsActive = State == eState.MAX_LEVEL;
        upgradePanel.IsActive = State is eState.UPGRADE_AVAILABLE or eState.UPGRADING;
        progressBar.IsActive = completeButton.Object.IsActive = State == eState.UPGRADING;
        upgradeButton.Object.IsActive = State == eState.UPGRADE_AVAILABLE;
        upgradeButton.SetValue(thematic.TotalUpgradeCost);
        // While the warehouse itself is being built, the price stays in sight but no theme can be
        // upgraded.
        upgradeButton.SetInteractable(!IsWarehouseUpgrading());
    }

    void RefreshBonuses()
    {
        var (quality, actors) = (QualityAt(thematic.Level), $"x{thematic.ActorsCapacity}");
        // Used only below the highest level: the conditional doesn't evaluate its other branch, so
        // actorsCapacity isn't asked for a level past the last. With room for 3 actors now and 4
        // at the next level, the label reads "x3 › x4".
        var next = thematic.Level + 1;
        (qualityLabel.Text, actorsLabel.Text) = State == eState.MAX_LEVEL
            ? (quality, actors)
            : ($"{quality} › {QualityAt(next)}", $"{actors} › x{thematic.StaticModel.actorsCapacity[next]}");
    }

    string QualityAt(int level) => "+" + thematic.GetTotalQualityBonus(level).ToDotSeparated("N0");

    /// <summary>
    /// The finished case has to stand before the general one, or a finished film would show its
    /// remaining time instead of the wrapped text.
    /// </summary>
    void RefreshRecordingTime() => remainingRecordingTimeLabel.Text = assignedFilm switch
    {
        null => "",
        { HasFinishedProduction: true } => Engine.Texts.Get("UI_THEME_WRAPPED"),
        _ => assignedFilm.RemainingRecordingTime.ToShortReadableTime(),
    };

    /// <summary>
    /// If there is no warehouse, the pattern fails on null and the answer is false, so upgrades
    /// aren't held back.
    /// </summary>
    bool IsWarehouseUpgrading() => (warehouse ??= zonesSystem.FindFirst<WarehouseZoneController>(_ => true)) is { IsBuilding: true };
}
