/*
 * Loads a saved fame, adds a gain and reads the result back through persistence, to check that it
 * stays between 1 and 100,000.
 */
using NSubstitute;
using Orvanta.Kinetra.Modules.Reputation;

namespace Orvanta.Game.Tests.Films;

public sealed class ReputationTests
{
    /// <summary>
    /// In the last row a plain uint sum would wrap round: 2 + 4,294,967,295 gives 1, not the limit.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(0, 50, 51)]
    [InlineData(1234, 50, 1284)]
    [InlineData(99_990, 100, 100_000)]
    [InlineData(500_000, 0, 100_000)]
    [InlineData(2, uint.MaxValue, 100_000)]
    public void Fame_begins_at_one_and_grows_up_to_its_limit(uint saved, uint gained, uint expected)
    {
        var listener = Substitute.For<IReputationEventsListener>();
        var reputation = new ReputationService(listener);
        var persistence = new ReputationPersistenceService(reputation);
        persistence.LoadPersistentData(new ReputationPersistentModel { amount = saved });

        reputation.AddAmount(gained);

        Assert.Equal(expected, persistence.GeneratePersistentData().amount);
        // The listener hears the gain as requested, even where the limit cut it.
        listener.Received().OnReputationAdded(gained);
    }
}
