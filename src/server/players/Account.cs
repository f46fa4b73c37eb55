namespace Orvanta.Kinetra.Server;

/// <summary>Everything that the server remembers of one player, save files apart.</summary>
sealed class Account
{
    public Player Player { get; init; } = new();

    public string Avatar { get; set; } = "";

    public int LastLogin { get; set; }

    /// <summary>How often the player has logged in, the registration included.</summary>
    public int Sessions { get; set; }

    public Dictionary<string, int> Progress { get; init; } = [];

    public HashSet<string> ClaimedQuests { get; init; } = [];

    public HashSet<string> ClaimedPrizes { get; init; } = [];

    /// <summary>The ids of the purchases, payments and claims that have been carried out.</summary>
    public HashSet<string> Transactions { get; init; } = [];

    /// <summary>The gems taken by each payment that hasn't been refunded, by its transaction id.</summary>
    public Dictionary<string, int> GemPayments { get; init; } = [];

    /// <summary>The gems that wait for the player to watch a video; 0 when none are promised.</summary>
    public int PromisedGems { get; set; }

    public int Held(string resource) => Player.resources.GetValueOrDefault(resource);

    public void Add(string resource, int amount)
        => Player.resources[resource] = (int)Math.Min(int.MaxValue, (long)Held(resource) + amount);

    public void Spend(string resource, int amount, int refusal = ErrorCodes.InGameInsufficientResources)
    {
        if (Held(resource) < amount)
            throw new Refusal(refusal);
        Player.resources[resource] = Held(resource) - amount;
    }
}
