using Newtonsoft.Json.Linq;

namespace Orvanta.Server.Tests;

static class JsonExpectation
{
    /// <summary>The reply has every member that is named, with that value; it may have more.</summary>
    public static void AssertHas(this JObject reply, string members)
    {
        foreach (var expected in JObject.Parse(members).Descendants().OfType<JValue>())
        {
            var actual = reply.SelectToken(expected.Path);
            Assert.True(JToken.DeepEquals(expected, actual), $"{expected.Path} should be {expected}, in {reply}");
        }
    }

    public static void AssertRefused(this JObject reply, int errorCode)
        => Assert.Equal($$"""{"result":2,"errorCode":{{errorCode}}}""", reply.ToString(Newtonsoft.Json.Formatting.None));
}
