using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Orvanta.Saves;

/// <summary>What is under way between the studio and the player's account on the server.</summary>
public sealed class TransactionsPersistentModel
{
    /// <summary>Begun, and their outcome isn't in this save yet.</summary>
    public List<Transaction> open = [];

    /// <summary>The ids of the shop purchases whose managers and boxes are in this save.</summary>
    public HashSet<string> deliveredPurchases = [];

    /// <summary>The drafts that are paid for and not generated yet.</summary>
    public List<string> owedDrafts = [];
}

/// <summary>A payment or a reward that needs the server, which carries out each id once.</summary>
public sealed class Transaction
{
    public string id = Guid.NewGuid().ToString("N");
    public eTransactionKind kind;

    /// <summary>Only for <see cref="eTransactionKind.TIER_PRIZE"/>.</summary>
    public TierPrize? prize;

    /// <summary>What a newer version of the game needs to settle a kind of its own. It is kept like the transaction itself.</summary>
    [JsonExtensionData]
    readonly Dictionary<string, JToken> unknown = [];
}

/// <summary>The numbers are saved.</summary>
public enum eTransactionKind { GEM_PAYMENT = 0, TIER_PRIZE = 1, VIDEO_GEMS = 2 }

/// <summary>One prize of a workplace's tier; the workplace may have left the tier before it is given.</summary>
public sealed class TierPrize
{
    public string zoneId = "";
    public int tierIndex;
    public int prizeIndex;
    public string resource = "";
    public int amount;
}
