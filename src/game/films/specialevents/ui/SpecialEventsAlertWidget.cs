/*
 * Slides a tab into view for the current event and opens the event's popup on a click. Notify
 * hands over the event; from then on TickInternal decides whether the tab belongs in sight, by the
 * state of the event, the film, the tutorials and the menu. _isAvailable holds the side the tab is
 * on or heading for, and a running slide blocks the next one.
 */
using System.Numerics;
using Orvanta.Core;
using Orvanta.Core.Audio;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.SpecialEvents;
using Orvanta.Kinetra.Modules.Tutorials;

namespace Orvanta.Kinetra.UI;

/// <summary>The tab that slides in from the left when something has happened on a set. It comes back until the event is answered.</summary>
public sealed class SpecialEventsAlertWidget : BaseWidget, ISpecialEventsAlertWidget
{
    const string SET_IMAGE_PREFIX = "icon_special_event_set_";
    const string ALERT_SOUND = "voice_angry";
    const float Width = 392, Height = 100, SlideSeconds = .2f;
    /// <summary>
    /// Horizontal offsets of the tab: at 0 it is fully in view, at -392 it is its own width further
    /// left.
    /// </summary>
    const float TabInPosition = 0, TabOutPosition = -Width;

    readonly CanvasGroup _canvasGroup = new();

    ButtonBase _button = null!;
    Image _setImage = null!;
    Sequence? _slideSequence;

    /// <summary>Whether the tab is in sight, or on its way there.</summary>
    bool _isAvailable;

    /// <summary>
    /// Stays set after the event has ended, until Notify replaces it; TickInternal therefore checks
    /// Done as well.
    /// </summary>
    public SpecialEventController? SpecialEvent { get; private set; }

    bool IsSliding => _slideSequence is { IsActive: true };

    /// <summary>
    /// Null without an event, and also once the film is no longer in production.
    /// </summary>
    FilmController? Film => SpecialEvent is null ? null : Films.FilmsInProduction.GetValueOrDefault(SpecialEvent.Model.FilmId);

    [Inject]
    IFilmsSystem Films { get; set; } = null!;

    [Inject]
    IAssetProvider Assets { get; set; } = null!;

    [Inject]
    ISoundService Sounds { get; set; } = null!;

    [Inject]
    KinetraUISystem UISystem { get; set; } = null!;

    [Inject]
    ITutorialsService Tutorials { get; set; } = null!;

    [Inject]
    SpecialEventsPopupController Popup { get; set; } = null!;

    /// <summary>
    /// The tab starts hidden, which matches _isAvailable being false.
    /// </summary>
    public UIObject Build() => new UIObject("SpecialEventsAlert")
    {
        this,
        new UIObject("Tab", Anchors.Left, new Vector2(Width, Height), pivot: new Vector2(0, .5f))
        {
            _canvasGroup,
            new KeepsSignsAway(),
            new CardButton("SpecialEventButton")
            {
                new Icon(size: 82).As(out _setImage),
                Text.Strong("UI_SPECIAL_EVENT_ALERT").Grow(),
                new Badge("!").On(Anchors.TopRight, -8, -8),
            }.As(out _button).Filling(),
        }.Hidden(),
    }.Wide(Width).High(Height);

    public void Notify(SpecialEventController specialEvent)
    {
        // Must come before the image is chosen, because Film is found through SpecialEvent.
        SpecialEvent = specialEvent;
        Sounds.PlaySound(ALERT_SOUND);
        _setImage.Sprite = Assets.ProvideResourceByName<Sprite>(SET_IMAGE_PREFIX + Film?.Local?.StaticModel.setName);
        SlideInTab();
    }

    public void SlideOutTab()
    {
        // A call during a slide is dropped, not queued; TickInternal asks again on later ticks, so
        // the tab still ends up on the right side.
        if (!_isAvailable || IsSliding)
            return;
        _isAvailable = false;
        _slideSequence = _canvasGroup.DisappearHorizontal(TabInPosition, TabOutPosition, SlideSeconds);
    }

    protected override void InitializeInternal() => _button.Initialize();

    protected override void DisposeInternal() => _button.Dispose();

    protected override void SubscribeToEventsInternal() => _button.onClick += OnClicked;

    protected override void UnSubscribeToEventsInternal() => _button.onClick -= OnClicked;

    /// <summary>An event that the player has put off ends with the shoot, and costs nothing.</summary>
    protected override void TickInternal(float deltaTime)
    {
        // No event, an answered or ended one, or a running tutorial hides the tab; a tutorial
        // leaves the event open. Away from the main menu an open event is left as it is. On the
        // menu, the tab returns while the film records. Otherwise the event is ended, which sets
        // Done, so the next tick takes the first branch and the spawner can forget the event.
        if (SpecialEvent is not { Model: { Done: false, SelectedOptionId: null } } open || Tutorials.IsAnyTutorialRunning)
            SlideOutTab();
        else if (!UISystem.IsOnMainMenu)
            return;
        else if (Film is { IsRecording: true })
            SlideInTab();
        else
            open.EndEvent();
    }

    void SlideInTab()
    {
        // Harmless to call on each tick: it does nothing if the tab is already in or still moving.
        if (_isAvailable || IsSliding)
            return;
        _isAvailable = true;
        _slideSequence = _canvasGroup.AppearHorizontal(TabOutPosition, TabInPosition, SlideSeconds);
    }

    void OnClicked()
    {
        // The film may have left production since the last tick, and then there is nothing to open
        // a popup for.
        if (IsSliding || SpecialEvent is null || Film is null)
            return;
        // If the popup is closed without an answer, TickInternal brings the tab back.
        SlideOutTab();
        Popup.Show(SpecialEvent);
    }
}
