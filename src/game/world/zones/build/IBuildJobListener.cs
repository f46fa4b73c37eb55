/*
 * Lets a build job report to its owner and draw a speed bonus without knowing about zones.
 */
namespace Orvanta.Zones;

public interface IBuildJobListener
{
    void OnBuildJobStarted();

    void OnBuildJobUpdated(float progress);

    void OnBuildJobSpeedChanged(int speedLevel);

    void OnBuildJobFinished();
}

/// <summary>Lets something speed up a build.</summary>
public interface IBuildJobBonusProvider
{
    /// <summary>
    /// Multiplies the speed factor; 1 changes nothing.
    /// </summary>
    float Bonus { get; }
}
