using Orvanta.Core;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Review;

/// <summary>Asks for a rating once in the life of an installation, and only where there is a page to rate the game on.</summary>
public sealed class KinetraReviewFallback(IPreferences preferences, GameSettings gameSettings, IInputService inputService) : IReviewFallback
{
    const string REVIEW_PLAYER_PREF = "HasReviewedTheGame";

    public bool ShouldShowReview => gameSettings.URL_GOOGLE_PLAY != "" && preferences.GetInt(REVIEW_PLAYER_PREF) == 0;

    [Inject]
    RatePopupController RatePopup { get; set; } = null!;

    public void RequestReview()
    {
        inputService.UnlockInput();
        RatePopup.ShowMenu();
        preferences.SetInt(REVIEW_PLAYER_PREF, 1);
    }
}
