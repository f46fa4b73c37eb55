using Orvanta.Kinetra.Game;
using Orvanta.Saves;
using Orvanta.Times;

namespace Orvanta.Kinetra.Modules.Away;

/// <inheritdoc/>
/// <remarks>Every save stamps the studio anew, also those of its first seconds: so the time of the last visit is kept apart.</remarks>
public sealed class AwayTimeService(IKinetraSaveService saveService, ITimeService time, SimulationSettings settings) : IAwayTimeService
{
    const int HOURS_TO_SECONDS = 3600;

    int lastVisit;

    /// <summary>The player is back, and nothing has been saved since.</summary>
    public void NoteReturn() => lastVisit = saveService.GetPersistentModel<GamePersistentModel>()?.timestamp ?? 0;

    public int GetCurrentTime() => time.RealTime;

    public int CalculateTimeAwayStartTime() => lastVisit;

    public int CalculateTimeAwayLimit() => settings.baseAFKTimeInHours * HOURS_TO_SECONDS;
}
