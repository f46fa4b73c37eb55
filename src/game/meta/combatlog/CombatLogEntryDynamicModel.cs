/*
 * Holds the data behind a CombatLogEntry, with texts and dictionaries that start empty rather than
 * null, so a blank record can be read.
 */
namespace Orvanta.Frameworks.CombatLog.Model;

/// <summary>The server's record of one fight.</summary>
public sealed class CombatLogEntryDynamicModel
{
    public string id = "";
    public int time;
    public string opponentId = "";
    public string opponentNick = "";
    public int opponentElo;
    public int opponentLevel;
    public string opponentClanId = "";
    public string opponentClanName = "";
    public Dictionary<string, string> opponentClanVisuals = [];
    public string context = "";
    public bool isVictory;
    public int eloDelta;
    /// <summary>
    /// The change in amount under each resource's id.
    /// </summary>
    public Dictionary<string, int> resourceDeltas = [];
    public Dictionary<string, int> itemDeltas = [];
    public bool isDefense;
    public bool isRevenge;
    public bool isRevengeAvailable;
}
