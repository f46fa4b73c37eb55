namespace Orvanta.Core;

/// <summary>A collection that holds everything once was given something a second time.</summary>
public sealed class DuplicateItemException(string message) : Exception(message);

/// <summary>A collection was asked about something that it doesn't hold.</summary>
public sealed class ItemNotFoundException(string message) : Exception(message);
