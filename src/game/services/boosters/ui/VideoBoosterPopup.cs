/*
 * Shows one booster and lets the player watch a video for it. SetData stores the booster and
 * Refresh draws it, so they run in that order. While the popup is open, TickInternal looks at a
 * film's offer at intervals and redraws it. What the player does reaches the listener through
 * events, and the listener claims or dismisses.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.VideoBoosters;

namespace Orvanta.Kinetra.UI;

/// <summary>Describes a booster's offer. Watching the video takes it; closing the popup or the video turns it down.</summary>
public sealed partial class VideoBoosterPopup : KinetraMenu
{
    const string RESOURCES_PATH_PREFIX = "UI/Sprites/";
    const string ILLUSTRATION_SUFFIX = "_illustration";

    readonly VideoButton videoButton = new();
    readonly RewardAmountWidget amountWidget = new();

    Label titleLabel = null!;
    Label descriptionLabel = null!;
    Image illustrationImage = null!;
    Image resourcesImage = null!;
    UIObject offerGoneReason = null!;

    public VideoBoosterController VideoBooster { get; private set; } = null!;

    protected override IEnumerable<IWidget> Widgets => [videoButton, amountWidget];

    [Inject]
    IVideoBoosterPopupEventsListener Listener { get; set; } = null!;

    [Inject]
    IFilmsSystem FilmsSystem { get; set; } = null!;

    [Inject]
    IAssetProvider Assets { get; set; } = null!;

    public void SetData(VideoBoosterController booster)
    {
        VideoBooster = booster;
        videoButton.SetData("VideoBooster");
    }

    public void Refresh()
    {
        amountWidget.SetData(VideoBooster);
        RefreshLabels();
        illustrationImage.Sprite =
            Assets.ProvideResourceByName<Sprite>(SpriteNames.Of(RESOURCES_PATH_PREFIX, VideoBooster.Type) + ILLUSTRATION_SUFFIX);
        resourcesImage.ShowResourceOf(VideoBooster, Assets);
        RefreshAvailability();
    }

    /// <summary>Nobody should watch a video for an offer that has been turned down.</summary>
    public void RefreshAvailability()
    {
        offerGoneReason.IsActive = !VideoBooster.IsAvailable;
        videoButton.HasReward = VideoBooster.IsAvailable;
        videoButton.Refresh();
    }

    /// <summary>
    /// Each handler added here is removed in UnSubscribeToEventsInternal; one left behind would run
    /// twice once the menu subscribes again.
    /// </summary>
    protected override void SubscribeToEventsInternal()
    {
        base.SubscribeToEventsInternal();
        onCloseButtonClicked += OnClosed;
        videoButton.onVideoWatched += Listener.OnVideoWatched;
        videoButton.onVideoCanceled += Listener.OnVideoCanceled;
        videoButton.onVideoError += Listener.OnVideoError;
    }

    protected override void UnSubscribeToEventsInternal()
    {
        base.UnSubscribeToEventsInternal();
        onCloseButtonClicked -= OnClosed;
        videoButton.onVideoWatched -= Listener.OnVideoWatched;
        videoButton.onVideoCanceled -= Listener.OnVideoCanceled;
        videoButton.onVideoError -= Listener.OnVideoError;
    }

    /// <summary>The film goes on while the player thinks. What the video was begun for stays as it was promised.</summary>
    protected override void TickInternal(float deltaTime)
    {
        base.TickInternal(deltaTime);
        var canChange = VideoBooster is IFilmVideoBoosterController && VideoBooster.IsAvailable && !videoButton.IsWatching;
        // Lets through about one tick per interval, the one just after a multiple of it. With an
        // interval of 1 second and ticks of 0.02, a time of 5.01 leaves 0.01 and passes, while
        // 5.03 leaves 0.03 and returns.
        if (!canChange || VisibleElapsedTime % VideoBoosterController.SecondsBetweenLooks >= deltaTime)
            return;
        // When Settle returns false, the labels keep their last text, and only the button and the
        // reason are updated.
        if (VideoBooster.Settle())
            Refresh();
        else
            RefreshAvailability();
    }

    /// <summary>
    /// Closing counts as cancelling; the controller ignores it if the booster is no longer
    /// available.
    /// </summary>
    void OnClosed(Menu menu) => Listener.OnVideoCanceled();

    void RefreshLabels()
    {
        var amount = VideoBooster.GetRewardAmount().ToDotSeparated("N0");
        // Part of the text keys: HARD_CURRENCY leads to UI_VIDEO_ADS_HARD_CURRENCY_TITLE. The
        // resource booster adds its resource, so each resource needs its own pair of texts.
        var kind = VideoBooster is MoreResourcesVideoBoosterController resources
            ? $"{resources.Type}_{resources.ResourceType}"
            : VideoBooster.Type.ToString();
        // A film booster's text takes the film's name first and the amount second; the others take
        // the amount alone. A film that has left production gives a null name, which string.Format
        // writes as nothing.
        var description = Engine.Texts.Get($"UI_VIDEO_ADS_{kind}_DESC");
        titleLabel.Text = Engine.Texts.Get($"UI_VIDEO_ADS_{kind}_TITLE");
        descriptionLabel.Text = VideoBooster is IFilmVideoBoosterController forFilm
            ? string.Format(description, FilmsSystem.FilmsInProduction.GetValueOrDefault(forFilm.FilmID)?.Name, amount)
            : string.Format(description, amount);
    }
}

public interface IVideoBoosterPopupEventsListener
{
    void OnVideoWatched();

    void OnVideoCanceled();

    void OnVideoError();
}
