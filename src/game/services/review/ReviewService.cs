namespace Orvanta.Kinetra.Modules.Review;

/// <summary>Prefers the store's review flow to the game's own popup. It prepares the flow as soon as it exists.</summary>
public sealed class ReviewService : IReviewService
{
    readonly IReviewFallback reviewFallback;
    readonly IReviewController reviewController;

    public ReviewService(IReviewFallback reviewFallback, IReviewController reviewController)
    {
        (this.reviewFallback, this.reviewController) = (reviewFallback, reviewController);
        PrepareReview();
    }

    public void PrepareReview() => reviewController.PrepareReview();

    public void RequestReview()
    {
        if (!reviewController.RequestReview())
            RequestFallbackReview();
    }

    public void RequestFallbackReview()
    {
        if (reviewFallback.ShouldShowReview)
            reviewFallback.RequestReview();
    }
}
