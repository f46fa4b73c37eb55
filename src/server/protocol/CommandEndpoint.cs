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
            var form = request.HasFormContentType ? await request.ReadFormAsync(Limits) : FormCollection.Empty;
            var data = form["data"].ToString();
            if (!secret.HasSigned(data, form["data2"].ToString()))
                return Outcome(Refused, ErrorCodes.BadSign);
            return Outcome(Ok, ErrorCodes.None, Answer(Commands.Find(name), Json.ReadObject(data)));
        }
        catch (Refusal refusal)
        {
            return Outcome(Refused, refusal.ErrorCode);
        }
        catch (Exception unreadable) when (unreadable is JsonException or InvalidDataException or BadHttpRequestException)
        {
            return Outcome(Refused, ErrorCodes.BadParameters);
        }
        catch (Exception fault)
        {
            options.Log($"The game server failed at {name}: {fault}");
            return Outcome(Fatal, ErrorCodes.UnexpectedException);
        }
    }

    object Answer(Command command, JObject parameters)
        => players.InOneGo(() => command(new Call(parameters, secret, players, content, options.Clock)));

    static JObject Outcome(int result, int errorCode, object? members = null)
    {
        var reply = new JObject { ["result"] = result, ["errorCode"] = errorCode };
        if (members is not null)
            reply.Merge(Json.ToObject(members));
        return reply;
    }
}
