using System.Collections.ObjectModel;

namespace orvanta;

/// <summary>A row of plain values (numbers, texts, flags) in the rules that the game shares with its server.</summary>
public sealed class RuleArray(params object?[] items) : Collection<object?>([.. items]);
