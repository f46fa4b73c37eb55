using Orvanta.Frameworks.CombatLog.Model;

namespace Orvanta.Frameworks.CombatLog.Systems;

public enum ETypeFilter { None, Attack, Defense }

public enum EVictoryFilter { None, Victory, Defeat }

/// <summary>The player's past fights. A game that has fights registers their entries in the warehouse.</summary>
public interface ICombatLogSystem
{
    /// <param name="onServerReply">Hears whether the call succeeded.</param>
    void RefreshData(Action<bool>? onServerReply);

    /// <summary>A lazy sequence of the entries that pass all three filters; an empty context passes all.</summary>
    IEnumerable<ICombatLogEntry> FindEntries(string? contextFilter, EVictoryFilter victoryFilter, ETypeFilter typeFilter);
}
