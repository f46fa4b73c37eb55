/*
 * Decides locally what the player may do with clans, from the user's data, the configuration and
 * the clans in the warehouse. The Check methods return the first reason for a refusal, or None;
 * the operations pass that to IsRefused, and CanJoin and CanCreate reduce it to a yes or no.
 */
using Orvanta.Core;
using static Orvanta.Frameworks.Clans.EClanOperationError;

namespace Orvanta.Frameworks.Clans;

public sealed partial class ClanSystem
{
    const string NoClan = "none";
    const int SecondsPerHour = 3600;

    /// <summary>
    /// Default values stand in while there is no configuration.
    /// </summary>
    ConfigurationStaticModel Configuration => staticModel.GetConfiguration() ?? new();

    /// <summary>
    /// Both an empty id and "none" mean that the player has no clan.
    /// </summary>
    string? OwnClanId => user.clanId is "" or NoClan ? null : user.clanId;

    public bool IsMember() => OwnClanId is { } clanId && IsMember(user.id_user, clanId);

    public bool IsMember(string memberId, string clanId) => clans.Find(clanId)?.Members.Any(member => member.Id == memberId) ?? false;

    public bool IsLeader() => OwnClanId is { } clanId && IsLeader(user.id_user, clanId);

    /// <summary>
    /// The leader must also be listed as a member, so this is false for a clan whose members aren't
    /// known.
    /// </summary>
    public bool IsLeader(string memberId, string clanId) => IsMember(memberId, clanId) && clans.Find(clanId)?.LeaderId == memberId;

    public bool CanKickPlayers() => IsLeader();

    public bool CanJoin() => CheckJoin() == None;

    public bool CanCreate() => CheckCreate() == None;

    /// <summary>
    /// The longer of the two waits counts. Leaving at 10000 with a minimum of 1 hour makes
    /// joinReady 13600, so at 12000 there are 1600 seconds left if no expulsion adds more. A wait
    /// that is over can come out negative, which is why CheckJoin compares with 1.
    /// </summary>
    public int CalculateRemainigTimeToJoin()
    {
        var now = serverTime.GetServerTimestamp();
        var joinReady = user.clanLeaveDate + Configuration.clan_join_min_hours * SecondsPerHour;
        var expelWait = user.clanExpelDate + Configuration.clan_expel_min_hours * SecondsPerHour - now;
        return joinReady <= 0 && expelWait <= 0 ? 0 : Math.Max(joinReady - now, expelWait);
    }

    /// <summary>
    /// The order decides which reason is given when several apply: a player short of both resources
    /// and level is told NotEnoughResources.
    /// </summary>
    EClanOperationError CheckCreate() =>
        IsMember() ? AlreadyInClan
        : !HasResourcesToCreate() ? NotEnoughResources
        : !HasLevelToCreate() ? NotEnoughLevel
        : None;

    EClanOperationError CheckJoin() =>
        IsMember() ? AlreadyInClan
        : CalculateRemainigTimeToJoin() >= 1 ? ExitDelayNotExpired
        : None;

    EClanOperationError CheckLeadership() =>
        !IsMember() ? NotInClan
        : !IsLeader() ? NotEnoughPermissions
        : None;

    /// <summary>
    /// Creation is free when no resource is configured.
    /// </summary>
    bool HasResourcesToCreate() => string.IsNullOrEmpty(Configuration.clan_creation_resource)
        || userController.GetResourceAmount(Configuration.clan_creation_resource) >= Configuration.clan_creation_resource_amount;

    /// <summary>A player without a character has the level -1, which is never enough.</summary>
    bool HasLevelToCreate() => userController.GetUserCurrentLevel() >= Math.Max(0, Configuration.clan_creation_min_level);
}
