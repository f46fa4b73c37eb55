namespace Orvanta.Kinetra.Modules.VideoBoosters;

/// <summary>A reward that waits for the player to watch a video.</summary>
public interface IVideoBooster
{
    eVideoBoosterType Type { get; }
}
