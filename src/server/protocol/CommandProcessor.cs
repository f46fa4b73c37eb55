using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Orvanta.Kinetra.Server;

/// <summary>Checks a call's signature, carries out its command as one transaction and writes the reply. It knows no transport.</summary>
sealed class CommandProcessor(ServerSecret secret, PlayerStore players, GameContent content, GameServerOptions options)
{
    const int Fatal = 0;
    const int Ok = 1;
    const int Refused = 2;

    readonly RecentReplies recent = new(options.Clock);

    public static string Refuse(int errorCode) => Outcome(Refused, errorCode);

    /// <param name="data">The parameters, as the very text that was signed.</param>
    /// <param name="idempotencyKey">A call that is sent again with the same key gets its first reply, and changes nothing.</param>
    public string Process(string name, string data, string signature, string? idempotencyKey)
    {
        try
        {
            if (!secret.HasSigned(data, signature))
                return Refuse(ErrorCodes.BadSign);
            return string.IsNullOrEmpty(idempotencyKey)
                ? Run(name, data)
                : recent.GetOrAdd($"{name} {signature} {idempotencyKey}", () => Run(name, data));
        }
        catch (Refusal refusal)
        {
            return Refuse(refusal.ErrorCode);
        }
        catch (Exception damage) when (PlayerStore.IsDamage(damage))
        {
            options.Log($"The players' database is damaged, which {name} has met: {damage.Message}");
            return Refuse(ErrorCodes.UnableToLoadUser);
        }
        catch (Exception fault)
        {
            options.Log($"The game server failed at {name}: {fault}");
            return Outcome(Fatal, ErrorCodes.UnexpectedException);
        }
    }

    /// <summary>A new account is the way out of a damaged database, so a registration that meets the damage has it rebuilt.</summary>
    string Run(string name, string data)
    {
        try
        {
            return RunInTransaction(name, data);
        }
        catch (Exception damage) when (name == Commands.Register && PlayerStore.IsDamage(damage))
        {
            options.Log($"The players' database is damaged, and is rebuilt from what can be read: {damage.Message}");
            players.Rebuild();
            return RunInTransaction(name, data);
        }
    }

    string RunInTransaction(string name, string data)
    {
        var call = new Call(ReadParameters(data), secret, players, content, options);
        return Outcome(Ok, ErrorCodes.None, players.InOneGo(() => Commands.Find(name)(call)));
    }

    static JObject ReadParameters(string data)
    {
        try
        {
            return Json.ReadObject(data);
        }
        catch (JsonException)
        {
            throw new Refusal(ErrorCodes.BadParameters);
        }
    }

    static string Outcome(int result, int errorCode, object? members = null)
    {
        var reply = new JObject { ["result"] = result, ["errorCode"] = errorCode };
        if (members is not null)
            reply.Merge(Json.ToObject(members));
        return reply.ToString(Formatting.None);
    }
}
