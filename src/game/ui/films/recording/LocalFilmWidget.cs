using Orvanta.Core;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>The card of a film set: it shows the film that is made there, or else the set itself.</summary>
public sealed class LocalFilmWidget : ComposedWidget
{
    readonly FilmInfoWidget filmWidget = new();
    readonly LocalInfoWidget localWidget = new();

    IZoneLocalSubsectionListener listener = null!;

    public LocalZoneController LocalZone { get; private set; } = null!;

    protected override IEnumerable<IWidget> Widgets => [filmWidget, localWidget];

    [Inject]
    IFilmsSystem Films { get; set; } = null!;

    public UIObject Build() => new Column { this, filmWidget.Build().Hidden(), localWidget.Build() };

    public void SetData(LocalZoneController localZone, IZoneLocalSubsectionListener listener)
    {
        (LocalZone, this.listener) = (localZone, listener);
        Refresh();
    }

    public void Refresh()
    {
        filmWidget.Object.IsActive = LocalZone.IsFilming;
        localWidget.Object.IsActive = !LocalZone.IsFilming;
        if (LocalZone.IsFilming)
            filmWidget.SetData(Films.FilmsInProduction[LocalZone.Model.CurrentFilmID], listener);
        else
            localWidget.SetData(LocalZone, listener);
    }

    protected override void TickInternal(float deltaTime) =>
        (filmWidget.Object.IsActive ? (IWidget)filmWidget : localWidget).Tick(deltaTime);
}

/// <summary>Carries out what the player clicks on the card of a film set.</summary>
public interface IZoneLocalSubsectionListener
{
    void OnCreateFilmButtonClicked(LocalZoneController local);

    void OnReleaseFilmButtonClicked(FilmController film);

    void OnCompleteFilmButtonClicked(FilmController film);
}
