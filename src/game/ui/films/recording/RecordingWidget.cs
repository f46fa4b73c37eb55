using Orvanta.Cameras;
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>The films in production, always in sight on the main menu, with a button that leads to those that are ready.</summary>
public sealed class RecordingWidget(IZonesSystem zones, IFilmsSystem films, ICameraService camera) : ComposedWidget, IRecordingWidget
{
    const float FocusDuration = .2f;
    const float DefaultZoomFactor = .85f;

    /// <summary>Leaves room for the sign over the set, which is what the player has to tap: in a tall window, below the offers.</summary>
    const float VerticalOffset = .1f, VerticalOffsetInTall = -.07f;

    readonly PooledRows<RecordingLocalWidget> cards = new(() => new RecordingLocalWidget().Build());

    UIObject contentGroup = null!;
    ButtonBase localButton = null!;
    RecordingLocalWidget[] recordingLocals = [];
    List<LocalZoneController> filmedLocals = [];
    int currentFilmedLocalIndex;

    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(localButton, () => Focus(FocusDuration))];

    public UIObject Build() => new Column
    {
        this,
        new Row
        {
            new Canvas(),
            new Column { cards }.Share(),
            new IconButton("LocalButton", "eye", ButtonKind.Collect, size: 120).As(out localButton),
        }.Hidden().Keep(out contentGroup),
    };

    public void SetData()
    {
        var filming = zones.Find<LocalZoneController>(local => local.IsFilming);
        cards.Renew(filming, (card, local) => card.SetData(local, () => Visit(local, FocusDuration)));
        recordingLocals = [.. cards.Shown];
        filmedLocals = filming.FindAll(local => films.FilmsInProduction[local.Model.CurrentFilmID].HasFinishedProduction);
    }

    public void Refresh()
    {
        contentGroup.IsActive = recordingLocals.Length > 0;
        localButton.Object.IsActive = filmedLocals.Count > 0;
    }

    /// <summary>Each call turns the camera to the next set whose film waits for its release.</summary>
    public void Focus(float duration)
    {
        if (filmedLocals.Count == 0)
            return;
        if (currentFilmedLocalIndex >= filmedLocals.Count)
            currentFilmedLocalIndex = 0;
        Visit(filmedLocals[currentFilmedLocalIndex++], duration);
    }

    protected override void TickInternal(float deltaTime)
    {
        foreach (var card in recordingLocals)
            card.Tick(deltaTime);
    }

    protected override void DisposeInternal()
    {
        base.DisposeInternal();
        cards.Clear();
        (recordingLocals, filmedLocals) = ([], []);
    }

    void Visit(LocalZoneController local, float duration)
    {
        var view = local.LocalView!;
        var (position, zoom) = view.zoomPoint is { } point ? (point.position, point.zoom) : (view.Transform.Position, DefaultZoomFactor);
        camera.CenterOn(position, zoom, Engine.Screen.IsLandscape ? VerticalOffset : VerticalOffsetInTall, duration);
    }
}
