using Orvanta.Times;

namespace Orvanta.Kinetra.Modules.SpecialEvents;

/// <summary>Something that has happened on a film set and waits for the player's answer.</summary>
public sealed class SpecialEventController(SpecialEventModel model, ISpecialEventsSpawnEventListener listener, ITimeService time)
{
    public SpecialEventModel Model { get; } = model;

    public void SelectOption(string optionId) => Model.SelectOption(optionId);

    public void EndEvent()
    {
        Model.EndEvent(time.RealTime);
        listener.OnSpecialEventEnded(this);
    }
}
