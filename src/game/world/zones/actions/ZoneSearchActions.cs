/*
 * Lets a state machine look for a zone by its type and branch on the result. Both actions do their
 * work in OnEnter and finish at once: they pick one match through Choose, store its id if a
 * variable is given, and send the found or the not-found event. One searches the whole city, the
 * other the direct children of a given zone.
 */
namespace Orvanta.Zones;

/// <summary>Looks for a zone of a kind, built or not.</summary>
public sealed class ZoneFindByType : ZoneStateBaseAction
{
    public Setting<string> zoneType { get; init; }

    public Setting<bool> selectRandom { get; init; }

    public Variable<string>? storeZoneId { get; init; }

    public string? onZoneFoundEvent { get; init; }

    public string? onZoneNotFoundEvent { get; init; }

    protected override void OnEnter()
    {
        var found = FindZoneOfType(zoneType.Value, selectRandom.Value);
        SendEvent(found is not null ? onZoneFoundEvent : onZoneNotFoundEvent);
        // Without a match the variable keeps its earlier value.
        if (found is not null)
            storeZoneId?.Value = found.model.id;
        Finish();
    }
}

/// <summary>Looks for something built in a zone.</summary>
public sealed class ZoneFindChidlByType : ZoneStateBaseAction
{
    public Setting<string> parentZoneId { get; init; }

    public Setting<string> childZoneType { get; init; }

    public Setting<bool> selectRandom { get; init; }

    public Variable<string>? storeChildZoneId { get; init; }

    public string? onChildFoundEvent { get; init; }

    public string? onChildNotFoundEvent { get; init; }

    protected override void OnEnter()
    {
        // Children that aren't built are left out. An unknown parent gives an empty list and so
        // ends in the not-found event.
        var found = Choose(FindChildZones(parentZoneId.Value, childZoneType.Value), selectRandom.Value);
        // Stored before the event is sent, so that whoever reacts to it can read the id.
        if (found is not null)
            storeChildZoneId?.Value = found.model.id;
        SendEvent(found is not null ? onChildFoundEvent : onChildNotFoundEvent);
        Finish();
    }
}
