/*
 * Checks when ReviewService falls back to the game's own review popup, with a substitute or a
 * LocalReviewManager as the store behind ReviewAndroidController.
 */
using NSubstitute;
using Orvanta.Kinetra.Modules.Review;

namespace Orvanta.Game.Tests.Services;

public sealed class ReviewTests
{
    readonly IReviewFallback fallback = Substitute.For<IReviewFallback>();

    [Theory]
    [InlineData(null, 0)]
    [InlineData(eReviewError.NoError, 0)]
    [InlineData(eReviewError.FlowFailed, 1)]
    public void With_a_ticket_the_game_asks_only_if_the_launch_fails_at_once(eReviewError? outcome, int popups)
    {
        var (store, ticket) = (Substitute.For<IReviewManager>(), new ReviewTicket("t"));
        store.RequestTicket(Arg.Invoke<ReviewTicket?, eReviewError>(ticket, eReviewError.NoError));
        // A null outcome leaves the launch unanswered, which must not count as a failure: no popup
        // follows.
        store.Launch(ticket, Arg.Do<Action<eReviewError>>(onDone =>
        {
            if (outcome is { } known)
                onDone(known);
        }));
        fallback.ShouldShowReview.Returns(true);

        new ReviewService(fallback, new ReviewAndroidController(store)).RequestReview();

        fallback.Received(popups).RequestReview();
    }

    [Fact]
    public void Without_a_ticket_the_game_asks_as_long_as_it_should()
    {
        var service = new ReviewService(fallback, new ReviewAndroidController(new LocalReviewManager()));
        // The values are used up read by read: the first request sees true, the second false,
        // hence one popup from two requests.
        fallback.ShouldShowReview.Returns(true, false);

        service.RequestReview();
        service.RequestReview();

        fallback.Received(1).RequestReview();
    }
}
