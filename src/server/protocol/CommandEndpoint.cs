using Microsoft.AspNetCore.Http.Features;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Orvanta.Kinetra.Server;

/// <summary>Takes the game's signed calls and answers each with one JSON object.</summary>
sealed class CommandEndpoint(ServerSecret secret, PlayerStore players, GameContent content, GameServerOptions options)
{
    const int Fatal = 0;
    const int Ok = 1;
    const int Refused = 2;
    const int LongestField = 12 * 1024 * 1024;

    static readonly FormOptions Limits = new() { ValueLengthLimit = LongestField, ValueCountLimit = 8 };

    /// <summary>Answers that came when the game had given up waiting, by command and signature.</summary>
    readonly Dictionary<(string Command, string Signature), JObject> unheard = [];

    public async Task AnswerAsync(HttpContext http)
    {
        var name = (string?)http.Request.RouteValues["command"] ?? "";
        var reply = await ReplyAsync(name, http.Request);
        http.Response.ContentType = "application/json; charset=utf-8";
        await http.Response.WriteAsync(reply.ToString(Formatting.None));
    }

    async Task<JObject> ReplyAsync(string name, HttpRequest request)
    {
        try
        {
            var (parameters, signature) = await ReadAsync(request);
            var call = new Call(parameters, secret, players, content, options.Clock);
            return DoOnce((name, signature), call, request.HttpContext.RequestAborted);
        }
        catch (Refusal refusal)
        {
            return Outcome(Refused, refusal.ErrorCode);
        }
        catch (Exception fault)
        {
            options.Log($"The game server failed at {name}: {fault}");
            return Outcome(Fatal, ErrorCodes.UnexpectedException);
        }
    }

    /// <summary>A game that has given up on an answer asks the same again: nobody pays twice because the server was slow.</summary>
    JObject DoOnce((string Command, string Signature) question, Call call, CancellationToken hasGivenUp)
    {
        lock (unheard)
        {
            if (!unheard.Remove(question, out var reply))
                reply = Outcome(Ok, ErrorCodes.None, players.InOneGo(() => Commands.Find(question.Command)(call)));
            if (hasGivenUp.IsCancellationRequested)
                unheard[question] = reply;
            return reply;
        }
    }

    /// <summary>The parameters, once their signature has been checked over the very text that was sent.</summary>
    async Task<(JObject Parameters, string Signature)> ReadAsync(HttpRequest request)
    {
        try
        {
            var form = request.HasFormContentType ? await request.ReadFormAsync(Limits) : FormCollection.Empty;
            var (data, signature) = (form["data"].ToString(), form["data2"].ToString());
            return secret.HasSigned(data, signature) ? (Json.ReadObject(data), signature) : throw new Refusal(ErrorCodes.BadSign);
        }
        catch (Exception unreadable) when (unreadable is JsonException or InvalidDataException or IOException)
        {
            throw new Refusal(ErrorCodes.BadParameters);
        }
    }

    static JObject Outcome(int result, int errorCode, object? members = null)
    {
        var reply = new JObject { ["result"] = result, ["errorCode"] = errorCode };
        if (members is not null)
            reply.Merge(Json.ToObject(members));
        return reply;
    }
}
