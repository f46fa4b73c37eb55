/*
 * Checks that the user's funnel number is a zero-based index into the configured names: with two
 * names, 1 gives "B", while -1 and 2 give none.
 */
using Orvanta.Core;
using Orvanta.Core.Analytics;

namespace Orvanta.Game.Tests.Services;

public sealed class FunnelTests
{
    [Theory]
    [InlineData(-1, false, "")]
    [InlineData(1, true, "B")]
    [InlineData(2, false, "")]
    public void Only_a_number_within_the_list_names_a_funnel(int number, bool hasFunnel, string name)
    {
        var funnels = new FunnelSystem(new FunnelSettings { funnelNames = ["A", "B"] }, new UserModel { funnel = number });

        Assert.Equal((hasFunnel, name), (funnels.HasFunnel, funnels.FunnelId));
    }
}
