using Orvanta.Kinetra.UI;

namespace Orvanta.Core;

/// <summary>Tells the player that only a newer version of the game is let in, and where to get it.</summary>
public sealed class NewVersionPopup : StartPopup
{
    ButtonBase downloadButton = null!;

    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(downloadButton, OpenStore)];

    [Inject]
    GameSettings GameSettings { get; set; } = null!;

    public UIObject Build() => new MenuRoot(this)
    {
        new Backdrop(),
        new Popup(new TitleBar("UI_NEW_VERSION_TITLE", "clapper", isClosable: false))
        {
            new Advice("ADA", "UI_NEW_VERSION_DESC"),
            new ActionButton("DownloadButton", "UI_NEW_VERSION_DOWNLOAD").As(out downloadButton),
        }.As(out contentArea),
    };

    protected override void InitializeInternal()
    {
        base.InitializeInternal();
        downloadButton.Object.IsActive = GameSettings.URL_GOOGLE_PLAY != "";
    }

    void OpenStore() => Engine.Application.OpenUrl(GameSettings.URL_GOOGLE_PLAY);
}
