namespace Orvanta.Kinetra.Server;

/// <summary>Takes the game's signed forms over HTTP and answers each with one JSON object.</summary>
sealed class CommandEndpoint(CommandProcessor commands)
{
    /// <summary>In bytes. The largest call is a save, and that of a grown studio takes 7 KB.</summary>
    const int LongestCall = 1 << 20;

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
            if (request.HasFormContentType && request.ContentLength is not <= LongestCall)
                return CommandProcessor.Refuse(ErrorCodes.BadParameters);
            var form = request.HasFormContentType ? await request.ReadFormAsync() : FormCollection.Empty;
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
