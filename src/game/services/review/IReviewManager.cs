namespace Orvanta.Kinetra.Modules.Review;

public enum eReviewError { NoError, StoreNotFound, FlowFailed }

/// <summary>The store's permission to ask for a review.</summary>
public sealed record ReviewTicket(string Id);

/// <summary>The store's in-app review flow. Its callbacks run on the main thread, at once or later.</summary>
public interface IReviewManager
{
    /// <param name="onDone">Gets no ticket when the store refuses.</param>
    void RequestTicket(Action<ReviewTicket?, eReviewError> onDone);

    void Launch(ReviewTicket ticket, Action<eReviewError> onDone);
}

/// <summary>A desktop has no store to review the game in, so it grants no ticket.</summary>
public sealed class LocalReviewManager : IReviewManager
{
    public void RequestTicket(Action<ReviewTicket?, eReviewError> onDone) => onDone(null, eReviewError.StoreNotFound);

    public void Launch(ReviewTicket ticket, Action<eReviewError> onDone) => onDone(eReviewError.StoreNotFound);
}
