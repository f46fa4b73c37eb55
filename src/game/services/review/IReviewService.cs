namespace Orvanta.Kinetra.Modules.Review;

/// <summary>Asks the player to rate the game.</summary>
public interface IReviewService
{
    void RequestReview();
}

/// <summary>Asks in the game's own words where the store doesn't ask.</summary>
public interface IReviewFallback
{
    bool ShouldShowReview { get; }

    void RequestReview();
}
