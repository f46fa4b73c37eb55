/*
 * Announces an available booster in a tab and opens the popup when the tab is clicked. Notify
 * stores the booster, fills the images and slides the tab in; a click slides it out and hands the
 * booster to the popup. boosterIsAvailable records whether the tab is in, so it guards both slides
 * and stops the periodic look while the tab is out.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Tutorials;
using Orvanta.Kinetra.Modules.VideoBoosters;

namespace Orvanta.Kinetra.UI;

/// <summary>The tab that slides in at the edge of the main menu while a booster is on offer.</summary>
public sealed partial class VideoBoosterWidget : ComposedWidget, IVideoBoosterWidget
{
    const string BOOSTER_ICON_PREFIX = "icon_";
    const float SlideDuration = .2f;
    const float TabInPosition = 0;
    const float TabOutPosition = TabWidth;

    CanvasGroup canvasGroup = null!;
    ButtonBase boosterButton = null!;
    Image boosterImage = null!;
    Image resourcesImage = null!;
    Sequence? slideSequence;
    bool boosterIsAvailable;

    public VideoBoosterController? VideoBooster { get; private set; }

    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(boosterButton, OnBoosterButtonClicked)];

    [Inject]
    IAssetProvider Assets { get; set; } = null!;

    [Inject]
    ITutorialProgressService TutorialsProgress { get; set; } = null!;

    [Inject]
    VideoBoosterPopupController Popup { get; set; } = null!;

    /// <summary>A booster that still waits isn't shown, since it couldn't be claimed.</summary>
    public void Notify(VideoBoosterController videoBooster)
    {
        if (!TutorialsProgress.IsCompleted(nameof(eKinetraTutorial.Tutorial03)) || !videoBooster.IsAvailable)
            return;

        VideoBooster = videoBooster;
        // The booster is stored even if it can't be settled, but the tab then stays as it was.
        if (!videoBooster.Settle())
            return;
        resourcesImage.ShowResourceOf(videoBooster, Assets);
        boosterImage.Sprite = Assets.ProvideResourceByName<Sprite>(SpriteNames.Of(BOOSTER_ICON_PREFIX, videoBooster.Type));
        SlideInTab();
    }

    public Sequence? SlideInTab() => Slide(isIn: true);

    public Sequence? SlideOutTab() => Slide(isIn: false);

    /// <summary>An offer for a film is withdrawn when no film can use it any more.</summary>
    protected override void TickInternal(float deltaTime)
    {
        var isTimeToLook = TimeElapsed % VideoBoosterController.SecondsBetweenLooks < deltaTime;
        if (boosterIsAvailable && isTimeToLook && VideoBooster?.CanBecomeAvailable() == false)
            VideoBooster.Dismiss();
    }

    Sequence? Slide(bool isIn)
    {
        // Null means that the tab is already where it should be; the click handler relies on this
        // to ignore a second press while the tab slides out.
        if (boosterIsAvailable == isIn)
            return null;

        boosterIsAvailable = isIn;
        // Finishes a slide that is still running, so that two don't move the tab at once.
        slideSequence?.Complete();
        return slideSequence = isIn
            ? canvasGroup.AppearHorizontal(TabOutPosition, TabInPosition, SlideDuration)
            : canvasGroup.DisappearHorizontal(TabInPosition, TabOutPosition, SlideDuration);
    }

    void OnBoosterButtonClicked()
    {
        if (SlideOutTab() is not null && VideoBooster is { } booster && booster.Settle())
            Popup.Show(booster);
    }
}
