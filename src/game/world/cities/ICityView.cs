using Orvanta.Times;

namespace Orvanta.Cities;

/// <summary>What a city's scene says of the city as a whole.</summary>
public interface ICityView
{
    /// <summary>Decoration that keeps hours. Places in the list may be empty.</summary>
    ITimeScheduled?[] TimeScheduledElements { get; }

    void Initialize();

    /// <summary>Shows the player the part of the city where the game begins.</summary>
    void SetupCameraBounds();
}
