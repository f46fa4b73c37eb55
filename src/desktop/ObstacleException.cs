namespace Orvanta.Kinetra.Desktop;

/// <summary>Something outside the program keeps it from starting. The message tells the player what to do.</summary>
sealed class ObstacleException(string message) : Exception(message);
