using Orvanta.Core;
using Orvanta.Saves;

namespace Orvanta.Kinetra.UI;

/// <summary>Tells the player once when the studio can't be saved on this computer, and again only after it could be meanwhile.</summary>
public sealed class UnsavedStudioWarning(
    ISaveService saves, ErrorPopupController errorPopup, LoadingPopupController loadingPopup, FilteredInputModule input, Localization texts)
    : ITickable
{
    bool hasWarned;

    public void Tick()
    {
        if (Problem is not { } problem)
            hasWarned = false;
        else if (!hasWarned && IsScreenFree)
            Warn(problem);
    }

    /// <summary>Nothing was bought. While the studio can't be saved, that is why, and the player hears it every time.</summary>
    public void ShowPurchaseError()
    {
        hasWarned = true;
        var nothingBought = texts.Get("UI_PURCHASE_ERROR_DESCRIPTION");
        errorPopup.Show(Problem is { } problem ? $"{nothingBought} {texts.Get(problem)}" : nothingBought);
    }

    string? Problem =>
        saves.IsStudioUnwritable ? "UI_SAVE_NONSENSE_MESSAGE"
        : saves.HasLocalSaveFailed ? "UI_SAVE_ERROR_MESSAGE"
        : null;

    /// <summary>
    /// Nothing may be put above the loading popup, a menu that is closing, which locks the input, or one whose button is being pressed: it
    /// would stay open.
    /// </summary>
    bool IsScreenFree => !input.IsPointerHeld && !input.isFilterEnabled && IsClosed(loadingPopup.menu) && IsClosed(errorPopup.menu);

    static bool IsClosed(Menu menu) => menu is { IsInitialized: true, IsVisible: false, IsTransitioning: false };

    void Warn(string problem)
    {
        hasWarned = true;
        errorPopup.Show(texts.Get(problem));
    }
}
