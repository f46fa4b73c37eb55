namespace Orvanta.Kinetra.UI;

/// <summary>Keeps the player waiting for the server.</summary>
public interface ILoadingPopupController
{
    /// <param name="message">None for the usual one.</param>
    /// <param name="onOpen">Runs once the popup stands.</param>
    Sequence Show(string? message, Action? onOpen);

    Sequence Hide();
}
