namespace Orvanta.Kinetra.Server;

/// <summary>Keeps the studio's save as the game packed it, and gives it back unopened.</summary>
static class SaveCommands
{
    public static object Save(Call call)
    {
        var (name, time, body) = (call.Name("data_name"), call.Amount("data_time"), call.Text("body"));
        if (body.Length == 0)
            throw new Refusal(ErrorCodes.BadParameters);
        call.Players.KeepSave(call.Account.Player.id_user, name, body);
        call.Account.Player.data_save_time = time;
        return new { };
    }

    /// <summary>Refuses when nothing is stored: an empty save would read as a lost studio.</summary>
    public static object Load(Call call)
        => call.Players.FindSave(call.Account.Player.id_user, call.Name("data_name")) is { } body
            ? new { body }
            : throw new Refusal(ErrorCodes.UnableToLoadUser);
}
