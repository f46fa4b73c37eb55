/*
 * Turns the studio's state at the moment of leaving into notifications. The base class subscribes
 * it to the scheduler, which calls GenerateNotifications at a pause. The three queries there pick
 * what is still running, and Create gives the results their texts and a date counted from now.
 * Nothing is stored, so the next pause builds the set again from the state of that time.
 */
using Orvanta.Core.Notifications;
using Orvanta.Kinetra.Modules.Away;
using Orvanta.Kinetra.Modules.Employees;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Game;

/// <summary>Tells a player who is away when the studio stops earning, and when buildings, research and films are finished.</summary>
public sealed class KinetraNotificationGenerator(
    LocalPushNotificationApi scheduler,
    IAwayService away,
    IZonesSystem zones,
    IInvestigationsService investigations,
    IFilmsSystem films,
    IEmployeesSystem employees,
    Localization texts) : LocalPushNotificationGenerator(scheduler)
{
    /// <summary>Seconds; what ends within them isn't worth a notification.</summary>
    const int ShortWait = 300;

    /// <summary>
    /// The closing notice has no minimum wait, unlike the others. Spreading the queries into an
    /// array runs them here, so their remaining times belong to this pause.
    /// </summary>
    public override PendingNotification[] GenerateNotifications() =>
        [Create("STUDIO_CLOSED", away.CalculateTimeAwayLimit()), .. ForBuildings(), .. ForResearch(), .. ForFilms()];

    /// <summary>
    /// A zone that is already built while building counts as an upgrade. With exactly 300 seconds
    /// left it is passed over.
    /// </summary>
    IEnumerable<PendingNotification> ForBuildings() =>
        from zone in zones.Find(zone => zone.Build is { IsBuilding: true, RemainingTime: > ShortWait })
        let name = texts.Get($"UI_{zone.model.template.id.ToUpperInvariant()}_NAME")
        select Create(zone.IsBuilt ? "BUILDING_UPGRADE" : "BUILDING_FINISH", zone.Build.RemainingTime, name);

    /// <summary>
    /// The pattern also fails on null, which covers having no current investigation.
    /// </summary>
    IEnumerable<PendingNotification> ForResearch() =>
        investigations.CurrentInvestigation?.RemainingResearchTime is > ShortWait and var seconds
            ? [Create("INVESTIGATION_FINISH", seconds)]
            : [];

    /// <summary>Without somebody in the warehouse, no film gets on while the player is away.</summary>
    IEnumerable<PendingNotification> ForFilms() => employees.Employees.Values.Any(employee => employee is WarehouseEmployeeController)
        ? from film in films.FilmsInProduction.Values
          where film.RemainingRecordingTime > ShortWait
          select Create("MOVIE_FINISH", film.RemainingRecordingTime, film.Name, trackingType: "FILM_FINISH")
        : [];

    /// <summary>
    /// Derives the text keys from kind: MOVIE_FINISH reads MOVIE_FINISH_TITLE and
    /// MOVIE_FINISH_TICKER, while a click is reported as FILM_FINISH, the trackingType passed in.
    /// </summary>
    PendingNotification Create(string kind, double seconds, string subject = "", string? trackingType = null)
    {
        var title = string.Format(texts.Get(kind + "_TITLE", Reminders.Sheet), subject);
        var body = texts.Get(kind + "_TICKER", Reminders.Sheet);
        return LocalPushSystem.CreateFakeNotification(title, body, body, trackingType ?? kind, seconds);
    }
}
