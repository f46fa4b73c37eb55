/*
 * Presents one fight from the player's side by reading through to the record in Data, which
 * AssociateWith replaces. Some properties are derived as opposites, such as attack from defense.
 * Lookups by id never fail on a missing key but return a neutral value.
 */
namespace Orvanta.Frameworks.CombatLog.Model;

/// <inheritdoc/>
public sealed class CombatLogEntry(EngineLog log) : ICombatLogEntry
{
    /// <summary>
    /// A blank record until AssociateWith is called, so the properties can be read before that.
    /// </summary>
    public CombatLogEntryDynamicModel Data { get; private set; } = new();

    public string Id
    {
        get => Data.id;
        set => Data.id = value;
    }

    public int Time => Data.time;

    public string OpponentId => Data.opponentId;

    public string OpponentNick => Data.opponentNick;

    public int OpponentElo => Data.opponentElo;

    public int OpponentLevel => Data.opponentLevel;

    public string OpponentClanId => Data.opponentClanId;

    public string OpponentClanName => Data.opponentClanName;

    public IReadOnlyCollection<string> OpponentClanVisualElements => Data.opponentClanVisuals.Keys;

    public string Context => Data.context;

    public bool IsVictory => Data.isVictory;

    /// <summary>
    /// There is no third outcome: any fight that isn't a victory counts as a defeat.
    /// </summary>
    public bool IsDefeat => !IsVictory;

    public int EloDelta => Data.eloDelta;

    public IReadOnlyCollection<string> ResourceIds => Data.resourceDeltas.Keys;

    public IReadOnlyCollection<string> ItemIds => Data.itemDeltas.Keys;

    public bool IsDefense => Data.isDefense;

    public bool IsAttack => !IsDefense;

    public bool IsRevenge => Data.isRevenge;

    public bool IsRevengeAvailable => Data.isRevengeAvailable;

    /// <summary>
    /// A missing visual gives an empty string and a warning in the log, unlike the delta lookups,
    /// which stay silent.
    /// </summary>
    public string GetOpponentClanVisual(string elementId)
    {
        if (Data.opponentClanVisuals.TryGetValue(elementId, out var value))
            return value;
        log.Warning($"No visual element {elementId} found in combat log entry {Id} for the opponents clan.");
        return "";
    }

    /// <summary>
    /// 0 for a resource that isn't listed, so ResourceIds is needed to tell that from a listed
    /// change of 0.
    /// </summary>
    public int GetResourceDelta(string resourceId) => Data.resourceDeltas.GetValueOrDefault(resourceId);

    public int GetItemDelta(string itemId) => Data.itemDeltas.GetValueOrDefault(itemId);

    public void AssociateWith(CombatLogEntryDynamicModel data) => Data = data;
}
