/*
 * Asks for the player's country through ICallGeoIp and checks both the answer and the text kept
 * under geoip_data. The preferences are handed to the studio, so a test can plant or read that
 * text. Localize starts the call, plays some frames and returns what is known by then.
 */
using Orvanta.Core;
using Orvanta.Core.Analytics;

namespace Orvanta.Game.Tests.Data;

public sealed class CallGeoIpTests : IDisposable
{
    readonly MemoryPreferences preferences = new();
    readonly TestStudio studio;

    public CallGeoIpTests() => studio = new TestStudio(preferences: preferences);

    public void Dispose() => studio.Dispose();

    (bool? IsKnown, string Country) Localize(int frames = 5)
    {
        // A task still running after the frames gives a null IsKnown, unlike false, which means it
        // ended without a country.
        Task<bool>? answer = null;
        studio.Play(() => answer = studio.Get<ICallGeoIp>().Localize(), frames);
        return (answer!.IsCompleted ? answer.Result : null, studio.Get<ICallGeoIp>().geoData.countryCode);
    }

    [Fact]
    public void An_earlier_answer_serves_at_once_and_is_refreshed_for_the_next_start()
    {
        studio.Web.Reply("""{"countryCode":"ES"}""");
        Assert.Equal((true, "ES"), Localize());

        studio.Web.Reply("""{"countryCode":"PT"}""");
        // With zero frames the kept ES has to answer. PT only replaces the kept text during the
        // Play that follows.
        Assert.Equal((true, "ES"), Localize(frames: 0));
        studio.Play();
        Assert.Equal("""{"countryCode":"PT"}""", preferences.GetString("geoip_data"));
    }

    [Theory]
    [InlineData(200, "no json", 1)]
    [InlineData(404, """{"countryCode":"ES"}""", 0)]
    [InlineData(0, "", 0)]
    public void Without_an_answer_the_country_stays_unknown(int status, string text, int reports)
    {
        // A damaged text cannot serve as an earlier answer. A readable body does not help a 404
        // either, and only an unreadable 200 is reported.
        preferences.SetString("geoip_data", "damaged");
        studio.Web.Answer = _ => new WebReply(status == 0, status, text);

        Assert.Equal((false, GeoIpResult.Unknown), Localize());
        Assert.Equal(reports, studio.Analytics.Events.Count(each => each is ErrorEvent { Name: "GEOIP_FAILED" }));
    }
}
