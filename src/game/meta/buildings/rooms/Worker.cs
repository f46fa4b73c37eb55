namespace orvanta.characters;

/// <summary>A character who works in a production room.</summary>
/// <param name="production_boost_factor">The share of the room's own production that the worker adds: 0.1 adds a tenth.</param>
public sealed record Worker(string character_id, double production_boost_factor);
