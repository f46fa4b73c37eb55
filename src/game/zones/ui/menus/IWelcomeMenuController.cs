using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>Greets a returning player with what the studio has earned meanwhile.</summary>
public interface IWelcomeMenuController
{
    bool hasToShow { get; }

    /// <param name="closeCallback">Hears when the player has left the menu.</param>
    void Show(Action<Menu> closeCallback);
}
