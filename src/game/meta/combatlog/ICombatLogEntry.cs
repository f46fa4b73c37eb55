using Orvanta.Core;

namespace Orvanta.Frameworks.CombatLog.Model;

/// <summary>What came of one fight with another player.</summary>
public interface ICombatLogEntry : IModel
{
    int Time { get; }

    string OpponentId { get; }

    string OpponentNick { get; }

    int OpponentElo { get; }

    int OpponentLevel { get; }

    string OpponentClanId { get; }

    string OpponentClanName { get; }

    IReadOnlyCollection<string> OpponentClanVisualElements { get; }

    /// <summary>Where in the game the fight took place; a free text.</summary>
    string Context { get; }

    bool IsVictory { get; }

    bool IsDefeat { get; }

    int EloDelta { get; }

    IReadOnlyCollection<string> ResourceIds { get; }

    IReadOnlyCollection<string> ItemIds { get; }

    /// <summary>The player was attacked.</summary>
    bool IsDefense { get; }

    bool IsAttack { get; }

    bool IsRevenge { get; }

    bool IsRevengeAvailable { get; }

    /// <summary>Empty for an element that the clan doesn't have.</summary>
    string GetOpponentClanVisual(string elementId);

    /// <summary>What the player gained; negative for a loss.</summary>
    int GetResourceDelta(string resourceId);

    /// <inheritdoc cref="GetResourceDelta"/>
    int GetItemDelta(string itemId);

    void AssociateWith(CombatLogEntryDynamicModel data);
}

public delegate ICombatLogEntry CombatLogEntryFactory();
