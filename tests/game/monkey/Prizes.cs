/*
 * Adds up what the quests and tier prizes claimed by an account are worth in one resource, looking
 * each claim up in tables that are read once, when the class is first used.
 */
using System.Globalization;
using Orvanta.Core.Game.Base.Model.Quests;
using Orvanta.Kinetra.Modules.Upgrades;
using Orvanta.Kinetra.Server;

namespace Orvanta.Game.Tests.Monkeys;

/// <summary>What the design data promises for the claims that the server has granted.</summary>
static class Prizes
{
    static readonly Dictionary<string, QuestStaticModel> quests = DesignData.Read<QuestStaticModel>("quests");
    static readonly Dictionary<string, UpgradeTierStaticModel> tiers = DesignData.Read<UpgradeTierStaticModel>("improvementTiers");
    /// <summary>
    /// Keyed as claims name a zone: by sceneId, or by id where that is null. Two zones with the
    /// same key would throw.
    /// </summary>
    static readonly Dictionary<string, ZoneDefinition> zones =
        DesignData.Read<ZoneDefinition>("zones").Values.ToDictionary(zone => zone.sceneId ?? zone.id);

    /// <summary>
    /// Counts a quest's first reward alone.
    /// </summary>
    public static int ForQuests(Account account, string resource) =>
        account.ClaimedQuests.Select(id => quests[id]).Sum(quest => quest.reward_resource[0] == resource ? quest.reward_amount[0] : 0);

    public static int ForTiers(Account account, string resource) => account.ClaimedPrizes.Sum(claim =>
    {
        // "a/2/0" stands for the first prize of the third tier listed for zone "a".
        var parts = claim.Split('/');
        var (tier, index) = (tiers[zones[parts[0]].tiers![Number(parts[1])]], Number(parts[2]));
        return tier.prizeResource[index] == resource ? tier.prize[index] : 0;
    });

    static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}
