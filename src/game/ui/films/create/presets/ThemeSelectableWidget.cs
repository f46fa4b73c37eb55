/*
 * Shows one theme as a card whose details switch between facts, a recording countdown, a note that
 * shooting is over, an upgrade countdown and a padlock text. SetData only binds the theme and its
 * picture, so Refresh has to follow before the tabs are right. Refresh first releases a theme
 * whose film is no longer in production, because every later step reads the state. The tick
 * repeats just the choice between the two filming tabs.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Kinetra.UI;

/// <summary>The card of a theme. Research opens it, and a film that is shot with it keeps it busy.</summary>
public sealed class ThemeSelectableWidget() : PresetSelectableWidget<eThematicType>(pictureInTall: 250, pictureInWide: 250)
{
    readonly ThemeFacts facts = new();
    readonly CountdownWidget recordingCountdownWidget = new();
    readonly CountdownWidget upgradingCountdownWidget = new();

    UIObject infoPanel = null!;
    UIObject recordingTab = null!;
    UIObject wrappedTab = null!;
    UIObject upgradingTab = null!;
    UIObject padlockTab = null!;

    ThematicController thematic = null!;

    /// <summary>
    /// UNLOCKED is the only state that can be picked; a theme in FILMING is neither selectable nor
    /// locked.
    /// </summary>
    protected override bool IsSelectable => thematic.State == eThematicState.UNLOCKED;

    protected override bool IsLocked => thematic.State == eThematicState.LOCKED;

    protected override float PictureTopCut => .8f;

    protected override IEnumerable<IWidget> Widgets => [recordingCountdownWidget, upgradingCountdownWidget];

    [Inject]
    IFilmsSystem filmsSystem { get; set; } = null!;

    public void SetData(ThematicController thematic, Sprite? illustration)
    {
        this.thematic = thematic;
        Present(thematic.Type, Engine.Texts.NameOf(thematic.Type), illustration);
    }

    public override void Refresh()
    {
        // Gives null when the theme's film ID is not among the films in production.
        var film = filmsSystem.FilmsInProduction.GetValueOrDefault(thematic.Model.CurrentFilmID);
        // Has to come before the tabs are set: the state may go from FILMING to UNLOCKED here, and
        // the card then shows its facts and can be picked in this same pass.
        if (film is null && thematic.IsFilming)
            FreeFromLostFilm();
        // Must run before RefreshFilming, which reads the film that is handed to the recording
        // countdown here.
        RefreshCountdown(film);
        facts.Show(thematic, Engine.Texts);
        infoPanel.IsActive = IsSelectable;
        upgradingTab.IsActive = thematic.IsUpgrading;
        padlockTab.IsActive = IsLocked;
        RefreshFilming();
        base.Refresh();
    }

    protected override UIObject BuildDetails() => new Column(0, align: StackAlign.Center, justify: StackAlign.Center)
    {
        facts.Build().Keep(out infoPanel),
        new Column(0, align: StackAlign.Center)
        {
            Text.Small("UI_THEME_RECORDING", Palette.Coral),
            recordingCountdownWidget.Build(),
        }.Keep(out recordingTab),
        Text.Small("UI_THEME_WRAPPED", Palette.Coral).Keep(out wrappedTab),
        new Column(0, align: StackAlign.Center)
        {
            Text.Small("UI_THEME_UPGRADING"),
            upgradingCountdownWidget.Build(),
        }.Keep(out upgradingTab),
        Text.Small("UI_CREATEAFILM_LOCKED").Keep(out padlockTab),
    };

    protected override void TickInternal(float deltaTime)
    {
        base.TickInternal(deltaTime);
        // Production can finish while the card is on show, so the two filming tabs are checked on
        // each tick.
        RefreshFilming();
    }

    /// <summary>A film keeps its theme until the premiere, for which it may wait long after the last take.</summary>
    void RefreshFilming()
    {
        var isFilming = thematic.State == eThematicState.FILMING;
        // At most one of the two tabs is active. A filming theme shows the wrapped tab once its
        // film has finished production and the recording tab until then; in other states both are
        // off.
        wrappedTab.IsActive = isFilming && recordingCountdownWidget.Film is { HasFinishedProduction: true };
        recordingTab.IsActive = isFilming && !wrappedTab.IsActive;
    }

    void FreeFromLostFilm()
    {
        thematic.Model.SetFilmID(FilmModel.NoFilm);
        // Only FILMING is turned into UNLOCKED, so that any other state survives the loss of the
        // film.
        if (thematic.State == eThematicState.FILMING)
            thematic.SetThematicState(eThematicState.UNLOCKED);
    }

    void RefreshCountdown(FilmController? film)
    {
        // Both timers are hidden first, as the card may have shown another one before; at most one
        // is then shown again.
        recordingCountdownWidget.HideTimer();
        upgradingCountdownWidget.HideTimer();
        // Filming goes before upgrading: the upgrade timer appears only if no recording is shown.
        if (film is not null && thematic.State == eThematicState.FILMING)
        {
            recordingCountdownWidget.SetFilm(film);
            recordingCountdownWidget.ShowFilmTimer();
        }
        else if (thematic.IsUpgrading)
        {
            upgradingCountdownWidget.SetThematic(thematic);
            upgradingCountdownWidget.ShowThematicTimer();
        }
    }
}
