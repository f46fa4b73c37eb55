/*
 * Checks which services AnalyticsController passes an event to and how it combines their answers.
 * CreateController builds it over four substitutes that add their names to the shared list when
 * asked, so a test sees both the set and the order. The last test runs a whole studio with a
 * substituted provider instead, to count the calls at start and return.
 */
using Autofac;
using NSubstitute;
using Orvanta.Core.Analytics;
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Game;

namespace Orvanta.Game.Tests.Services;

public sealed class AnalyticsTests
{
    static readonly BusinessEvent Purchase = new("Gems", "GEMS_1", 4.99f, "$4.99", "USD", "Shop");

    readonly List<string> heard = [];

    /// <summary>
    /// Every service is asked even after an earlier one has refused. A refusal by gameplay doesn't
    /// change the answer, while one by any of the other three makes it false.
    /// </summary>
    [Theory]
    [InlineData("nobody", true)]
    [InlineData("gameplay", true)]
    [InlineData("app", false)]
    [InlineData("social", false)]
    [InlineData("attribution", false)]
    public void A_purchase_reaches_all_services_whoever_refuses_it(string refusing, bool isTaken)
    {
        Assert.Equal(isTaken, CreateController(refusing).SendEvent(Purchase));
        Assert.Equal(["gameplay", "app", "social", "attribution"], heard);
    }

    /// <summary>
    /// Social can't spoil the answer here because it isn't asked at all.
    /// </summary>
    [Theory]
    [InlineData("social", true)]
    [InlineData("app", false)]
    public void Design_events_stay_with_the_first_two_services(string refusing, bool isTaken)
    {
        Assert.Equal(isTaken, CreateController(refusing).SendEvent(new DesignEvent("Clicked")));
        Assert.Equal(["gameplay", "app"], heard);
    }

    [Fact]
    public void Developers_can_keep_out_of_the_figures()
    {
        // With the development switch off the controller answers true without asking anyone, so
        // even the refusing app service has no say.
        Assert.True(CreateController(refusing: "app", isEnabled: false).SendEvent(Purchase));
        Assert.Empty(heard);
    }

    [Fact]
    public void Analytics_starts_once_and_hears_of_every_return()
    {
        var analytics = Substitute.For<IAnalyticsProvider>();
        using var studio = new OpenedStudio(overrides: builder => builder.RegisterInstance(analytics));

        studio.Minimize(TimeSpan.FromMinutes(5));

        analytics.Received(1).Initialize();
        // One absence gives one Resume(), which also shows that the start itself doesn't count as
        // a return.
        analytics.Received(1).Resume();
    }

    /// <summary>
    /// IsDevelopment is set so that isEnabled matters. A name that no service bears, such as
    /// "nobody", lets them all accept.
    /// </summary>
    AnalyticsController CreateController(string refusing, bool isEnabled = true)
    {
        return new AnalyticsController(
            new AnalyticsProviders(Service("gameplay"), Service("app"), Service("social"), Service("attribution")),
            new AnalyticsSettings { _analyticsInDevelopmentEnabled = isEnabled },
            new GameOptions { DataFolder = "", ServerUrl = "", IsDevelopment = true });

        IAnalyticsProvider Service(string name)
        {
            var service = Substitute.For<IAnalyticsProvider>();
            service.SendEvent(Arg.Any<IEvent>()).Returns(name != refusing).AndDoes(_ => heard.Add(name));
            return service;
        }
    }
}
