using Orvanta.Core.VideoAds;
using Orvanta.Kinetra.DevTools;
using Orvanta.Kinetra.UI;

namespace Orvanta.Core;

/// <summary>What a new game's main menu starts from. Its scene has to bind the video ads.</summary>
public sealed class MainMenu : TemplateMenu
{
    const string VideoContext = "MAIN_MENU";

    [Inject]
    VideoAdSystem VideoAdSystem { get; set; } = null!;

    public UIObject Build() => BuildRoot(new Popup(new TitleBar(isClosable: false).Saying("Main menu"))
    {
        PlainControls.Command("VideoAdsButton", "Watch a video", OnVideoAdsButtonClick),
        PlainControls.Command("SalesButton", "Sales", OnSalesButtonClicked),
    });

    public void OnVideoAdsButtonClick() => VideoAdSystem.ShowVideo(VideoContext, onVideoShown: null);

    /// <summary>Where a game opens its own sales.</summary>
    public void OnSalesButtonClicked() { }
}
