/*
 * Opens four kinds of popup, each through its own injected controller, and logs which one was
 * shown. The texts are fixed Spanish sentences, so the methods need no input and can be called in
 * any order. Only the loading popup has a counterpart here that hides it again.
 */
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>Opens the shared popups with long texts, to see how they hold them.</summary>
public sealed class GamePopupHacks : Hacks
{
    [Inject]
    SimpleMessagePopupController MessagePopup { get; set; } = null!;

    [Inject]
    LoadingPopupController LoadingPopup { get; set; } = null!;

    [Inject]
    ErrorPopupController ErrorPopup { get; set; } = null!;

    [Inject]
    BinaryChoicePopupController ChoicePopup { get; set; } = null!;

    public void ShowSimpleMessagePopup()
    {
        MessagePopup.Show("El rodaje de esta mañana se retrasa porque el protagonista sigue buscando su sombrero por el plató.");
        Log.Info("#HACK# Showing Simple Message popup");
    }

    public void ShowLoadingPopup()
    {
        LoadingPopup.Show("Estamos rebobinando todas las películas del almacén, una por una y a mano; esto puede tardar un buen rato.");
        Log.Info("#HACK# Showing Loading popup");
    }

    /// <summary>The loading popup has no button, and this one waits for no answer.</summary>
    public void HideLoadingPopup()
    {
        // With no loading popup on screen this does nothing, so Hide is reached only for a visible
        // menu.
        if (LoadingPopup.menu.IsVisible)
            LoadingPopup.Hide();
    }

    public void ShowErrorPopup()
    {
        ErrorPopup.Show("La cámara se ha quedado sin película en mitad de la mejor toma del año, y nadie encuentra los repuestos.");
        Log.Info("#HACK# Showing Error popup");
    }

    public void ShowBinaryChoicePopup()
    {
        // Both callbacks are null, so neither answer is reported back to this class, and
        // confirming or cancelling runs no code from here.
        ChoicePopup.Show(
            "La directora quiere repetir la escena del banquete por decimoquinta vez, con tarta de verdad. ¿Le damos permiso?",
            onCancelCallback: null,
            onConfirmCallback: null);
        Log.Info("#HACK# Showing Binary Choice popup");
    }
}
