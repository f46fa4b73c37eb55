namespace Orvanta.Kinetra.Server;

/// <summary>The prizes for improving a building. Each is given once: the game forgets what it had and relies on being refused.</summary>
static class OfficeCommands
{
    public static object ClaimPrize(Call call)
    {
        var (office, tier, prize) = (call.Name("office_name"), call.Number("office_tier"), call.Number("prize_index"));
        var prizes = FindTier(call.Content, office, tier);
        if (prizes is null || prize < 0 || prize >= prizes.prize.Length)
            throw new Refusal(ErrorCodes.PrizeNotFound);
        if (call.IsRepeated())
            return new { player = call.Account.Player };
        if (!call.Account.ClaimedPrizes.Add($"{office}/{tier}/{prize}"))
            throw new Refusal(ErrorCodes.PrizeClaimNotPossible);

        // The game itself pays prizes in money.
        if (prizes.prizeResource[prize] == GameContent.Gems)
            call.Account.Add(GameContent.Gems, prizes.prize[prize]);
        return new { player = call.Account.Player };
    }

    static TierDefinition? FindTier(GameContent content, string office, int tier)
    {
        var zone = content.All<ZoneDefinition>("zones").FirstOrDefault(zone => (zone.sceneId ?? zone.id) == office);
        return zone?.tiers?.ElementAtOrDefault(tier) is { } id ? content.Find<TierDefinition>("improvementTiers", id) : null;
    }
}
