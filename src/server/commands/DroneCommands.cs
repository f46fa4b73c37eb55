namespace Orvanta.Kinetra.Server;

/// <summary>The gems for watching a video: promised when the offer appears, paid once when the player has watched.</summary>
static class DroneCommands
{
    const string Booster = "BOOSTER_GEMS";

    /// <summary>A promise stands until it is claimed, so asking again never finds a better one.</summary>
    public static object Promise(Call call)
    {
        if (call.Account.PromisedGems == 0)
            call.Account.PromisedGems = Draw(call.Content.Find<BoosterDefinition>("boosters", Booster)!, call.Random);
        return new { prizeGems = call.Account.PromisedGems };
    }

    /// <summary>A claim with an id stands for a video of its own, also when a late one has used up the promise.</summary>
    public static object Claim(Call call)
    {
        if (call.IsRepeated())
            return new { player = call.Account.Player };
        if (call.TransactionId is not null)
            Promise(call);
        call.Account.Add(GameContent.Gems, call.Account.PromisedGems);
        call.Account.PromisedGems = 0;
        return new { player = call.Account.Player };
    }

    static int Draw(BoosterDefinition booster, Random random)
    {
        var chance = random.NextSingle() * booster.probabilities.Sum();
        var tier = 0;
        while (tier < booster.probabilities.Length - 1 && (chance -= booster.probabilities[tier]) >= 0)
            tier++;
        return random.Next((int)booster.minAmount[tier], (int)booster.maxAmount[tier] + 1);
    }
}
