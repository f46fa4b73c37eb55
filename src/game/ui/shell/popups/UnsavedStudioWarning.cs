using Orvanta.Core;
using Orvanta.Saves;

namespace Orvanta.Kinetra.UI;

/// <summary>Tells the player once when the studio can't be saved on this computer, and again only after it could be meanwhile.</summary>
public sealed class UnsavedStudioWarning(
    ISaveService saves, ErrorPopupController errorPopup, LoadingPopupController loadingPopup, Localization texts) : ITickable
{
    bool hasWarned;

    public void Tick()
    {
        if (!saves.HasLocalSaveFailed)
            hasWarned = false;
        else if (!hasWarned && IsScreenFree)
            Warn();
    }

    /// <summary>Nothing may be put above the loading popup, which could not close then.</summary>
    bool IsScreenFree => IsClosed(loadingPopup.menu) && IsClosed(errorPopup.menu);

    static bool IsClosed(Menu menu) => menu is { IsVisible: false, IsTransitioning: false };

    void Warn()
    {
        hasWarned = true;
        errorPopup.Show(texts.Get("UI_SAVE_ERROR_MESSAGE"));
    }
}
