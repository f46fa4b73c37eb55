namespace Orvanta.Frameworks.Clans;

/// <summary>The player's dealings with clans.</summary>
/// <remarks>
/// Each operation calls back exactly once. It returns false when a local check has refused it, and has then called back already.
/// A clan that hasn't been fetched yet counts as having no members, even the player's own.
/// </remarks>
public interface IClanSystem
{
    bool Create(
        string name, string description, IReadOnlyDictionary<string, string> visuals, Action<IClan?, EClanOperationError> onServerReply);

    bool Find(string fuzzyName, Action<IEnumerable<IClan>?, EClanOperationError> onServerReply);

    bool FindSuggestions(Action<IEnumerable<IClan>?, EClanOperationError> onServerReply);

    /// <summary>Answers at once for a clan that was fetched in full a short while ago.</summary>
    bool GetClan(string clanId, Action<IClan?, EClanOperationError> onServerReply);

    bool Join(string clanId, Action<IClan?, EClanOperationError> onServerReply);

    bool Leave(string clanId, Action<EClanOperationError> onServerReply);

    bool KickPlayer(string clanId, string userId, Action<EClanOperationError> onServerReply);

    /// <summary>An empty description or null visuals leave that detail of the clan unchanged.</summary>
    bool UpdateDetails(
        string? description, IReadOnlyDictionary<string, string>? visuals, Action<IClan?, EClanOperationError> onServerReply);

    bool UpdateDescription(string description, Action<IClan?, EClanOperationError> onServerReply);

    bool UpdateVisuals(IReadOnlyDictionary<string, string> visuals, Action<IClan?, EClanOperationError> onServerReply);

    bool CanKickPlayers();

    bool IsMember();

    bool IsMember(string memberId, string clanId);

    bool IsLeader();

    bool IsLeader(string memberId, string clanId);

    bool CanJoin();

    bool CanCreate();

    /// <summary>Seconds that the player must still wait after leaving a clan or being expelled; below 1 when the wait is over.</summary>
    int CalculateRemainigTimeToJoin();

    /// <summary>Takes the clans that replies have brought into their warehouse.</summary>
    /// <remarks>Does nothing unless the player's data are an <see cref="IClansContainer"/>.</remarks>
    void RefreshWarehouses();
}
