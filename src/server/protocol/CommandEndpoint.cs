using Microsoft.AspNetCore.Http.Features;

namespace Orvanta.Kinetra.Server;

/// <summary>Takes the game's signed forms over HTTP and answers each with one JSON object.</summary>
sealed class CommandEndpoint(CommandProcessor commands)
{
    const int LongestField = 12 * 1024 * 1024;

    static readonly FormOptions Limits = new() { ValueLengthLimit = LongestField, ValueCountLimit = 8 };

    public async Task AnswerAsync(HttpContext http)
    {
        var reply = await ReplyAsync(http.Request);
        http.Response.ContentType = "application/json; charset=utf-8";
        await http.Response.WriteAsync(reply);
    }

    async Task<string> ReplyAsync(HttpRequest request)
    {
        try
        {
            var form = request.HasFormContentType ? await request.ReadFormAsync(Limits) : FormCollection.Empty;
            var name = (string?)request.RouteValues["command"] ?? "";
            return commands.Process(name, form["data"].ToString(), form["data2"].ToString(), request.Headers["Idempotency-Key"]);
        }
        catch (Exception unreadable) when (
            unreadable is InvalidDataException or IOException or OperationCanceledException or NotSupportedException)
        {
            return CommandProcessor.Refuse(ErrorCodes.BadParameters);
        }
    }
}
