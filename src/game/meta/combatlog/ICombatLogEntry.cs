namespace Orvanta.Core;

/// <summary>What came of one contest with another player.</summary>
public interface ICombatLogEntry : IModel;
