using Newtonsoft.Json.Linq;

namespace Orvanta.Kinetra.Server;

/// <summary>One command under way: what the game sent, the player it speaks for, and what the server can look up.</summary>
sealed class Call(JObject parameters, ServerSecret secret, PlayerStore players, GameContent content, GameServerOptions options)
{
    public ServerSecret Secret => secret;

    public PlayerStore Players => players;

    public GameContent Content => content;

    public Random Random => options.Random;

    public int Now => (int)options.Clock.GetUtcNow().ToUnixTimeSeconds();

    /// <summary>The player of the session, or the one that a login has just let in.</summary>
    public Account Account
    {
        get => field ??= FindAccount() ?? throw new Refusal(ErrorCodes.ResultSessionNotFound);
        set;
    }

    /// <summary>A text that must be there.</summary>
    public string Text(string name) => FindText(name) ?? throw new Refusal(ErrorCodes.BadParameters);

    public string? FindText(string name) => parameters[name] is JValue { Value: string text } ? text : null;

    /// <summary>A text that becomes a key or an address.</summary>
    public string Name(string name)
        => Text(name) is var text && SafeName.IsSafe(text) ? text : throw new Refusal(ErrorCodes.BadParameters);

    /// <summary>A whole number, sent as such or as decimal text.</summary>
    public int Number(string name)
        => parameters[name] is JValue { Type: JTokenType.Integer or JTokenType.String } value
            && int.TryParse(value.ToString(), out var number)
            ? number
            : throw new Refusal(ErrorCodes.BadParameters);

    /// <summary>An amount to pay, take or give: never below 0.</summary>
    public int Amount(string name) => Number(name) is >= 0 and var amount ? amount : throw new Refusal(ErrorCodes.BadParameters);

    public float Fraction(string name, float otherwise)
        => parameters[name] is JValue { Type: JTokenType.Integer or JTokenType.Float } value ? value.ToObject<float>() : otherwise;

    public bool Flag(string name) => parameters[name] is JValue { Value: true };

    /// <summary>The id under which a game that missed the reply sends the call again, days later if need be; null without one.</summary>
    public string? TransactionId => FindText("transactionId") is null ? null : Name("transactionId");

    /// <summary>Records the call's transaction, and tells whether it has been carried out before.</summary>
    public bool IsRepeated() => TransactionId is { } id && !Account.Transactions.Add(id);

    /// <summary>Takes gems, once for each transaction, and notes those that a game can have refunded.</summary>
    /// <param name="gems">The price.</param>
    /// <param name="addGoods">
    /// Adds to the account what is paid for. Without it the game hands that out, and gets the gems back when it couldn't.
    /// </param>
    /// <param name="refusal">Tells a player who has too few.</param>
    public void Charge(int gems, Action? addGoods = null, int refusal = ErrorCodes.InGameInsufficientResources)
    {
        if (IsRepeated())
            return;
        Account.Spend(GameContent.Gems, gems, refusal);
        if (addGoods is not null)
            addGoods();
        else if (TransactionId is { } id)
            Account.GemPayments[id] = gems;
    }

    Account? FindAccount() => secret.FindAccount(FindText("session") ?? "") is { } id ? players.Find(id) : null;
}
