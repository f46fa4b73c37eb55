using Orvanta.Cities;
using Orvanta.Kinetra.Modules.Cities;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.SpecialEvents;
using Orvanta.Kinetra.Modules.Tutorials;
using Orvanta.Times;

namespace Orvanta.Kinetra.Game.SpecialEvents;

/// <summary>
/// Lets something happen to a film that still records for a while. The events are a shuffled pack: none returns before all have come,
/// and none opens a pack that closed the last.
/// </summary>
public sealed class SpecialEventsSpawnService(
    ICitySystem cities,
    ITimeService time,
    GameTime program,
    IFilmsSystem films,
    ITutorialHelper tutorials,
    ISpecialEventStaticModelsService designs,
    ISpecialEventsSpawnEventListener listener,
    Func<SpecialEventModel, SpecialEventController> createController,
    ISpecialEventsService events,
    Random rng) : ISpecialEventsSpawnService
{
    /// <summary>Seconds between two attempts to find an event.</summary>
    const float RETRY_TIMEOUT = 1;

    float _timeOutCounter = float.MaxValue;
    SpecialEventController? _lastEvent;
    int lastEventEnd;
    List<string> pack = [];

    public SpecialEventController? CurrentEvent { get; private set; }

    /// <summary>
    /// Server time in seconds; 0 before the first has ended. It is saved, so that no restart brings the next one sooner: an event whose
    /// outcome is being read is over for whoever leaves now.
    /// </summary>
    public int LastEventEnd
    {
        get => CurrentEvent?.Model switch
        {
            { Done: true } ended => ended.EndTimestamp,
            { SelectedOptionId: not null } => time.RealTime,
            _ => lastEventEnd,
        };
        set => lastEventEnd = value;
    }

    public void Tick(float deltaTime)
    {
        ForgetEndedEvent();
        _timeOutCounter += deltaTime;
        if (_timeOutCounter < RETRY_TIMEOUT || cities.CurrentLoadedCity?.Model.staticModel is not KinetraCityStaticModel city)
            return;
        if (!CanSpawnIn(city))
            return;
        TryToStartEvent(city.specialEventMinProductionTime);
        _timeOutCounter = 0;
    }

    /// <summary>For developers: one attempt, whatever the time.</summary>
    public void EditorForceStartSpecialEvent()
    {
        ForgetEndedEvent();
        if (CurrentEvent is null)
            TryToStartEvent(minProductionTime: 0);
    }

    public SpecialEventController CreateSpecialEvent(int filmId, string eventId) =>
        createController(new SpecialEventModel(designs.FindEvent(eventId), filmId));

    /// <summary>Despite its name, true only when all options are open.</summary>
    public bool IsAnyEventOptionAvailable(string eventId) => designs.FindEvent(eventId).options.All(events.IsOptionAvailable);

    public List<string> GetShuffledSpecialEventIds()
    {
        List<string> ids = [.. designs.SpecialEventIds];
        for (var left = ids.Count; left > 1; left--)
        {
            var drawn = rng.Next(left);
            (ids[drawn], ids[left - 1]) = (ids[left - 1], ids[drawn]);
        }
        return ids;
    }

    void ForgetEndedEvent()
    {
        if (CurrentEvent is { Model.Done: true })
            (_lastEvent, lastEventEnd, CurrentEvent) = (CurrentEvent, CurrentEvent.Model.EndTimestamp, null);
    }

    bool CanSpawnIn(KinetraCityStaticModel city) =>
        CurrentEvent is null
        && program.RealTimeSinceStart >= city.specialEventMinPlayTime
        && time.RealTime >= Waits.Start(ref lastEventEnd, time.RealTime) + city.specialEventDelay
        && tutorials.IsSchoolOver;

    void TryToStartEvent(int minProductionTime)
    {
        var film = films.FilmsInProduction.Values.FirstOrDefault(
            film => film.IsRecording && film.RemainingRecordingTime >= minProductionTime);
        if (film is null || DrawEvent() is not { } eventId)
            return;
        CurrentEvent = CreateSpecialEvent(film.ID, eventId);
        listener.OnSpecialEventReady(CurrentEvent);
    }

    string? DrawEvent()
    {
        if (!pack.Exists(IsDue))
            pack = GetShuffledSpecialEventIds();
        if (pack.Find(IsDue) is not { } drawn)
            return null;
        pack.Remove(drawn);
        return drawn;
    }

    /// <summary>One open option is enough: the others show what a greater studio could do.</summary>
    bool IsDue(string eventId) =>
        eventId != _lastEvent?.Model.StaticModel.id && designs.FindEvent(eventId).options.Any(events.IsOptionAvailable);
}
