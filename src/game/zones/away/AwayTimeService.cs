using Orvanta.Core;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Managers;
using Orvanta.Saves;
using Orvanta.Times;

namespace Orvanta.Kinetra.Modules.Away;

/// <inheritdoc/>
/// <remarks>
/// A save's own timestamp can't mark the beginning of an absence: the game also saves while it starts, before it has caught up, and
/// when a window is closed that has been minimized for hours. So each save says how far the studio has been played.
/// </remarks>
public sealed class AwayTimeService(
    IKinetraSaveService saveService, IManagerService managers, ITimeService time, RestartManager restarts, SimulationSettings settings)
    : IAwayTimeService
{
    const int HOURS_TO_SECONDS = 3600;

    int lastVisit;
    bool hasCaughtUp;

    /// <summary>Where the next absence would begin, if the game ended now.</summary>
    public int PlayedUntil => hasCaughtUp ? time.RealTime - (int)restarts.Absence.TotalSeconds : lastVisit;

    /// <summary>The save has been loaded, and nothing has been saved since.</summary>
    public void NoteReturn()
    {
        restarts.EndAbsence();
        if (saveService.GetPersistentModel<GamePersistentModel>() is { } saved)
            lastVisit = saved.playedUntil > 0 ? saved.playedUntil : saved.timestamp;
    }

    /// <summary>The absence has been simulated, or was too short for that.</summary>
    public void NoteCaughtUp() => hasCaughtUp = true;

    public int GetCurrentTime() => time.RealTime;

    public int CalculateTimeAwayStartTime() => lastVisit;

    public int CalculateTimeAwayLimit() =>
        (settings.baseAFKTimeInHours + (int)managers.GetUnlockedManagerBonusByType(nameof(eManagersType.CASH_AFK))) * HOURS_TO_SECONDS;

    public bool HasUnlimitedTime() => false;
}
