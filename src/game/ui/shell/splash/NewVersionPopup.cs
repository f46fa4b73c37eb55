using Orvanta.Kinetra.UI;

namespace Orvanta.Core;

/// <summary>Tells that only a newer version is let in, and where to get it. Where no store has it, the game can be closed.</summary>
public sealed class NewVersionPopup : StartPopup
{
    ButtonBase downloadButton = null!;
    ButtonBase quitButton = null!;

    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(downloadButton, OpenStore), (quitButton, Engine.Application.Quit)];

    [Inject]
    GameSettings GameSettings { get; set; } = null!;

    public UIObject Build() => new MenuRoot(this)
    {
        new Backdrop(),
        new Popup(new TitleBar("UI_NEW_VERSION_TITLE", "clapper", isClosable: false))
        {
            new Advice("ADA", "UI_NEW_VERSION_DESC"),
            new ActionButton("DownloadButton", "UI_NEW_VERSION_DOWNLOAD").As(out downloadButton),
            new ActionButton("QuitButton", "UI_NEW_VERSION_CLOSE").As(out quitButton),
        }.As(out contentArea),
    };

    protected override void InitializeInternal()
    {
        base.InitializeInternal();
        var hasStore = GameSettings.URL_GOOGLE_PLAY != "";
        (downloadButton.Object.IsActive, quitButton.Object.IsActive) = (hasStore, !hasStore);
    }

    void OpenStore() => Engine.Application.OpenUrl(GameSettings.URL_GOOGLE_PLAY);
}
