/*
 * Draws one contact as a tile, or a plus sign where a place is free, and passes clicks to a
 * listener. Build creates both panels, and SetData switches between them and clears any earlier
 * mark. The mark itself is set from outside through SelectWidget. The subclass lays an icon for
 * the trade over the same tile.
 */
using Orvanta.Core;
using Orvanta.Core.Game.Utils;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.UI;

public interface IStaffThumbWidgetEventsListener
{
    void OnWorkerSelected(MovieWorkerController worker);
}

/// <summary>The head of a contact on a small tile, or a place that is still free.</summary>
public class StaffThumbWidget : KinetraButtonBase
{
    TileFace face = null!;
    Image rarityTab = null!;
    Image avatar = null!;
    Chip recordingPanel = null!;
    Row emptyPanel = null!;
    Column filledPanel = null!;
    IStaffThumbWidgetEventsListener? listener;

    /// <summary>
    /// Null for a free place.
    /// </summary>
    public MovieWorkerController? WorkerController { get; private set; }

    /// <summary>
    /// Read from the tile itself instead of a second flag, so the answer can't differ from what is
    /// drawn.
    /// </summary>
    public bool Selected => face.State == TileState.Chosen;

    [Inject]
    protected IAssetProvider Assets { get; private set; } = null!;

    [Inject]
    IColorLibrary ColorLibrary { get; set; } = null!;

    public virtual UIObject Build() => new Tile("StaffThumb", behaviour: this, align: StackAlign.Stretch)
    {
        new Row(justify: StackAlign.Center) { Icon.Glyph("plus", Palette.PaperLip, 64) }.Keep(out emptyPanel),
        new Column(4)
        {
            new Icon(size: 144).As(out avatar),
            new Chip(Palette.Line, 16).As(out rarityTab),
            new Chip(Palette.Coral, 56, margin: 0) { Icon.Glyph("video", Palette.White, 36) }
                .Wide(56).On(Anchors.TopLeft, 20, -20).Keep(out recordingPanel),
        }.Keep(out filledPanel),
    }.As(out face);

    public virtual void SetData(MovieWorkerController? worker, IStaffThumbWidgetEventsListener listener)
    {
        (WorkerController, this.listener) = (worker, listener);
        emptyPanel.IsActive = worker is null;
        // The tile can be clicked exactly when it holds a worker.
        filledPanel.IsActive = Interactable = worker is not null;
        // Tiles are used again for other workers, so an old mark must not stay.
        SelectWidget(false);
        // The rarity colour and picture of an earlier worker may remain, but they lie in the
        // filled panel, which is hidden now.
        if (worker is null)
            return;
        // The colour is looked up by the name of the enum value, so renaming a rarity changes the
        // key as well.
        rarityTab.Color = ColorLibrary.GetAssociatedColor(worker.MovieWorkerModel.Rarity.ToString());
        recordingPanel.IsActive = worker.IsBusy;
        avatar.Sprite = Assets.ProvideResourceByName<Sprite>(worker.ThumbnailName);
    }

    /// <summary>The chosen tile is white, with a frame and a tick.</summary>
    public void SelectWidget(bool isSelected) => face.State = isSelected ? TileState.Chosen : TileState.Normal;

    /// <summary>
    /// Paired with the removal in DisposeInternal. A pooled tile that kept its handler would report
    /// one click more than once.
    /// </summary>
    protected override void InitializeInternal() => onClick += OnClicked;

    protected override void DisposeInternal() => onClick -= OnClicked;

    void OnClicked()
    {
        if (WorkerController is { } worker)
            listener?.OnWorkerSelected(worker);
    }
}

/// <summary>A thumbnail that also tells actors from directors.</summary>
public sealed class StaffThumbExtendWidget : StaffThumbWidget
{
    Image typeIcon = null!;

    /// <summary>
    /// Every type other than ACTOR gets the director's icon.
    /// </summary>
    public static string GenerateSpriteName(eKinetraPeopleType type) =>
        type == eKinetraPeopleType.ACTOR ? "icon_critic_star" : "icon_director_small";

    public override UIObject Build() => base.Build().Holding([new Icon(size: 52).As(out typeIcon).On(Anchors.BottomRight, -34, 60)]);

    public override void SetData(MovieWorkerController? worker, IStaffThumbWidgetEventsListener listener)
    {
        base.SetData(worker, listener);
        // Needs its own switch: the icon lies on the tile and not in the filled panel, so hiding
        // that panel doesn't hide it.
        typeIcon.Object.IsActive = worker is not null;
        if (worker is not null)
            typeIcon.Sprite = Assets.ProvideResourceByName<Sprite>(GenerateSpriteName(worker.MovieWorkerModel.PeopleType));
    }
}
