/*
 * Asks the server to refresh the combat log and filters the entries held in the warehouse. The two
 * are separate: FindEntries sends no call.
 */
using Orvanta.Core;
using Orvanta.Core.Server.Calls;
using Orvanta.Frameworks.CombatLog.Model;

namespace Orvanta.Frameworks.CombatLog.Systems;

/// <inheritdoc/>
public sealed class CombatLogSystem(IWarehouse<ICombatLogEntry> entries, CallFactory callFactory) : ICombatLogSystem
{
    public void RefreshData(Action<bool>? onServerReply) =>
        callFactory.Create<CallRefreshCombatLog>().Call(_ => onServerReply?.Invoke(true), _ => onServerReply?.Invoke(false));

    /// <summary>
    /// An entry must pass all three filters, and None or an empty context lets everything through.
    /// The query is lazy, so each enumeration reads the warehouse afresh.
    /// </summary>
    public IEnumerable<ICombatLogEntry> FindEntries(string? contextFilter, EVictoryFilter victoryFilter, ETypeFilter typeFilter) => entries
        .Where(entry => string.IsNullOrEmpty(contextFilter) || entry.Context == contextFilter)
        .Where(entry => victoryFilter == EVictoryFilter.None || entry.IsVictory == (victoryFilter == EVictoryFilter.Victory))
        .Where(entry => typeFilter == ETypeFilter.None || entry.IsDefense == (typeFilter == ETypeFilter.Defense));
}
