namespace Orvanta.Kinetra.Modules.Review;

/// <summary>Asks the player to rate the game.</summary>
public interface IReviewService
{
    void PrepareReview();

    /// <summary>Lets the store ask, or else the game.</summary>
    void RequestReview();

    void RequestFallbackReview();
}

/// <summary>Drives the review flow of one platform's store.</summary>
public interface IReviewController
{
    void PrepareReview();

    /// <summary>True when the store's flow has been started.</summary>
    bool RequestReview();
}

/// <summary>Asks in the game's own words where the store doesn't ask.</summary>
public interface IReviewFallback
{
    bool ShouldShowReview { get; }

    void RequestReview();
}
