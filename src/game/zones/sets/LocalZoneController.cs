/*
 * Runs a film set's two signs and its sub-controllers for scenery and parking. Initialize creates
 * the sub-controllers, which binding a view, and later Dispose, rely on. The signs come from pools
 * and hang at places that the view gives, so without a LocalZoneView none is shown. They leave
 * differently: the ready sign returns to its pool when its animation has finished, the film sign
 * at once.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>A film set: it carries the scenery of its film, and a sign that tells how far that film is.</summary>
public sealed class LocalZoneController(LocalZoneModel model)
    : KinetraZoneController(model), IResourceTokenSpawner, IResourceTokenAnimationListener
{
    /// <summary>
    /// Null means that no such sign hangs; showing and hiding both go by that.
    /// </summary>
    ILocalReadyWidget? readyWidget;
    IFilmInProcessWidget? filmInProcessWidget;

    public new LocalZoneModel Model { get; } = model;

    public LocalZoneView? LocalView { get; private set; }

    public ZoneThematicSetSubController ZoneThematicSet { get; private set; } = null!;

    public ZoneParkingSubController Parking { get; private set; } = null!;

    public bool IsUnlocked => Level > 0;

    /// <summary>From the building of the scenery to the release.</summary>
    public bool IsFilming => Model.IsAssignedToFilm;

    /// <summary>
    /// Ask only after a LocalZoneView has been bound; otherwise this throws.
    /// </summary>
    public IReadOnlyList<Transform> ResourceTokenSpawnPositions => LocalView!.ResourceTokenSpawnPoints;

    [Inject]
    Func<LocalZoneController, ZoneThematicSetSubController> CreateThematicSet { get; set; } = null!;

    [Inject]
    Func<KinetraZoneController, ZoneParkingSubController> CreateParking { get; set; } = null!;

    [Inject]
    ILocalReadyWidgetsPool ReadyWidgets { get; set; } = null!;

    [Inject]
    IFilmInProcessWidgetsPool FilmInProcessWidgets { get; set; } = null!;

    public override void Initialize()
    {
        base.Initialize();
        ZoneThematicSet = CreateThematicSet(this);
        Parking = CreateParking(this);
    }

    public override void Dispose()
    {
        base.Dispose();
        ZoneThematicSet.Dispose();
        Parking.Dispose();
    }

    public override void Tick(float deltaTime)
    {
        base.Tick(deltaTime);
        filmInProcessWidget?.Tick(deltaTime);
    }

    public void ShowLocalReadyWidget()
    {
        // A ready sign that hangs already is left as it is, with the film it was given.
        if (readyWidget is not null || LocalView is null)
            return;
        readyWidget = ReadyWidgets.Spawn();
        // The listener holds this very widget, because the field may be empty or hold another one
        // by the time the animation ends.
        readyWidget.SetExternalListener(new ReturnToPool(readyWidget, ReadyWidgets));
        readyWidget.SetData(Model.CurrentFilmID);
        readyWidget.Position = LocalView.LocalReadyWidgetParent.Position;
        readyWidget.Show();
    }

    public void HideLocalReadyWidget()
    {
        readyWidget?.Hide();
        // Emptied at once, though the old sign may still be on its way out, so that
        // ShowLocalReadyWidget can spawn another.
        readyWidget = null;
    }

    /// <summary>A sign that hangs already reads its film again.</summary>
    public void ShowFilmInProcessWidget()
    {
        if (LocalView is null)
            return;
        // Only a newly spawned sign is initialized; the place, the film and the listener below are
        // set on every call.
        if (filmInProcessWidget is null)
        {
            filmInProcessWidget = FilmInProcessWidgets.Spawn();
            filmInProcessWidget.Initialize();
        }
        filmInProcessWidget.Transform.Object.SetParent(LocalView.FilmInProcessWidgetParent.Object, keepWorldPlace: false);
        filmInProcessWidget.Transform.Position = LocalView.FilmInProcessWidgetParent.Position;
        filmInProcessWidget.SetData(Model.CurrentFilmID, this);
        filmInProcessWidget.Show();
    }

    public void HideFilmInProcessWidget()
    {
        if (filmInProcessWidget is not { } shown)
            return;
        // The field is emptied first, so a call that comes back here during Hide or Despawn finds
        // no sign and can't return it to the pool twice.
        filmInProcessWidget = null;
        shown.Hide();
        FilmInProcessWidgets.Despawn(shown);
    }

    /// <summary>
    /// Tokens that land after the sign was hidden are ignored.
    /// </summary>
    public void OnResourceTokenAnimationEnded(eFilmResourceType resourceType) => filmInProcessWidget?.OnResourceConsumed(resourceType);

    protected override void BindViewInternal(IZoneView view)
    {
        base.BindViewInternal(view);
        // A view of another kind leaves both null. They are set before the two calls below, so the
        // sub-controllers already find the new view.
        ParkingView = LocalView = view as LocalZoneView;
        ZoneThematicSet.Initialize();
        Parking.FillSpotsDictionary();
    }

    /// <summary>A sign takes a moment to go, in which the set may already have hung the next one.</summary>
    sealed class ReturnToPool(ILocalReadyWidget widget, ILocalReadyWidgetsPool pool) : IAnimationFinishedListener
    {
        public void OnAnimationFinished() => pool.Despawn(widget);
    }
}
