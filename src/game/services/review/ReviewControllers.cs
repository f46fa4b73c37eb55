namespace Orvanta.Kinetra.Modules.Review;

/// <summary>Fetches the store's ticket in advance, and launches the review flow with it.</summary>
public sealed class ReviewAndroidController(IReviewManager store) : IReviewController
{
    ReviewTicket? playReviewInfo;

    public void PrepareReview() => store.RequestTicket((ticket, error) =>
    {
        playReviewInfo = ticket ?? playReviewInfo;
        Debug.Log("#Review# Request review completed: " + error);
    });

    /// <summary>A launch that is still running counts as started, even if it fails later.</summary>
    public bool RequestReview()
    {
        if (playReviewInfo is null)
            return false;
        var outcome = eReviewError.NoError;
        store.Launch(playReviewInfo, error =>
        {
            outcome = error;
            Debug.Log("#Review# OnReviewFlowCompleted: " + error);
        });
        return outcome == eReviewError.NoError;
    }
}

/// <summary>For a platform without a review flow: the game's own popup asks there.</summary>
public class ReviewEditorController : IReviewController
{
    public void PrepareReview() { }

    public bool RequestReview() => false;
}

/// <inheritdoc/>
public sealed class ReviewIOSController : ReviewEditorController;
