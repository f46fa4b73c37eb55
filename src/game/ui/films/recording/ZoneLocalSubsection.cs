/*
 * Decides whether a zone's menu shows the film card, and carries out the clicks made on it.
 * SetData sets the visibility and passes this object to the card as its listener; the clicks come
 * back to open the film creation menu or go on to the zone signs.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>The part of a film set's menu that leads to its film. Other buildings hide it, as do sets on which nothing is shot.</summary>
public sealed class ZoneLocalSubsection : ComposedWidget, IZoneLocalSubsectionListener
{
    readonly LocalFilmWidget card = new();

    protected override IEnumerable<IWidget> Widgets => [card];

    [Inject]
    IZonesSystem Zones { get; set; } = null!;

    [Inject]
    ICreateAFilmMenuController CreateAFilmMenu { get; set; } = null!;

    [Inject]
    IKinetraZonesEventsListener Signs { get; set; } = null!;

    public UIObject Build() => new Column { this, card.Build() };

    public void SetData(KinetraZoneController zone)
    {
        var set = zone as LocalZoneController;
        // A set that is filming qualifies at once; an idle one only if it is the set that
        // FindFilmSet returns.
        Object.IsActive = set is not null && (set.IsFilming || set == Zones.FindFilmSet());
        if (Object.IsActive)
            card.SetData(set!, this);
    }

    public void Refresh()
    {
        // While hidden, the card may never have been given a set, and its Refresh would then fail
        // on null.
        if (Object.IsActive)
            card.Refresh();
    }

    public void OnCreateFilmButtonClicked(LocalZoneController local) => CreateAFilmMenu.Show(new CreateAFilmSettings(local.ID));

    public void OnReleaseFilmButtonClicked(FilmController film) => Signs.OnLocalReadyTap(film.ID);

    public void OnCompleteFilmButtonClicked(FilmController film) => Signs.OnFilmInProcessTap(film.ID);
}
