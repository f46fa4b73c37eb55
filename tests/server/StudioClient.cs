/*
 * Plays a studio against a running server by posting signed JSON commands as forms and parsing the
 * JSON replies. Registering, or logging in with success, stores the session and player id from the
 * reply, and later calls add that session by themselves. Post takes data and signature separately,
 * so a test can also send a pair that does not match.
 */
using System.Security.Cryptography;
using System.Text;
using Newtonsoft.Json.Linq;

namespace Orvanta.Server.Tests;

/// <summary>A minimal client of the wire protocol, which shares no code with the server.</summary>
sealed class StudioClient(string url, string secret) : IDisposable
{
    readonly HttpClient http = new();

    public string Session { get; set; } = "";

    /// <summary>Sent with every call while it is set.</summary>
    public string? IdempotencyKey { get; set; }

    public string Id { get; private set; } = "";

    public static async Task<StudioClient> Registered(string url, string secret)
    {
        var client = new StudioClient(url, secret);
        client.Enter(await client.Call("User/Register", """{"version":0.1,"device":"Desk","lang":"EN","country":null}"""));
        return client;
    }

    public async Task<JObject> Login(string id)
    {
        var reply = await Call("User/Login", $$"""{"version":0.1,"id_user":"{{id}}","lang":"EN","country":null}""");
        // Any other result leaves the earlier session and id in place.
        if (reply.Value<int>("result") == 1)
            Enter(reply);
        return reply;
    }

    /// <summary>Sends a command with the session that was given last, when there is one.</summary>
    public Task<JObject> Call(string command, string parameters = "{}")
    {
        var data = JObject.Parse(parameters);
        // A session named in the parameters wins over the stored one, which lets a test send a
        // different one for a single call.
        if (Session != "" && !data.ContainsKey("session"))
            data["session"] = Session;
        // The signature covers this exact text, so it is serialised once and the same string is
        // both signed and sent.
        var text = data.ToString(Newtonsoft.Json.Formatting.None);
        return Post(command, text, Sign(text));
    }

    public async Task<JObject> Post(string command, string data, string signature)
    {
        using var form = new FormUrlEncodedContent([new("data", data), new("data2", signature)]);
        if (IdempotencyKey is not null)
            form.Headers.Add("Idempotency-Key", IdempotencyKey);
        // The url must end in a slash, because the path is appended as it is.
        using var reply = await http.PostAsync($"{url}index.php/{command}", form);
        var text = await reply.Content.ReadAsStringAsync();
        // The HTTP status is not looked at; a reply that is no JSON object fails here and shows
        // its text.
        Assert.StartsWith("{", text);
        return JObject.Parse(text);
    }

    public Task<HttpResponseMessage> Get(string path) => http.GetAsync(url + path);

    public string Sign(string data) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(data + secret)));

    /// <summary>Waits no longer for answers.</summary>
    public void GiveUp() => http.CancelPendingRequests();

    public void Dispose() => http.Dispose();

    void Enter(JObject reply)
    {
        Session = reply.Value<string>("session")!;
        Id = (string)reply["player"]!["id_user"]!;
    }
}
