using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>Shows what a building will look like once the player has raised it.</summary>
public sealed class BuildingPictureWidget : Component, IUpdated
{
    /// <summary>An empty lot makes nobody dream: here is what may be shot on each once it is built.</summary>
    static readonly string[] sceneries = ["western", "space", "medieval", "samurai"];

    PictureImage picture = null!;
    Badge badge = null!;
    Label levelLabel = null!;
    Task<Sprite?>? painting;

    [Inject]
    BuildingPictures Pictures { get; set; } = null!;

    public UIObject Build(float height) => new UIObject("BuildingPicture")
    {
        this,
        new Painted(CardLook.PaintInset) { IsPointerTarget = false },
        new Picture().As(out picture).Filling(),
        new Badge(color: Palette.Plum).Keep(out badge).As(out levelLabel).On(Anchors.Bottom, up: 40),
    }.High(height);

    /// <summary>Levels that look as the building does already are passed over.</summary>
    public void Show(KinetraZoneController zone)
    {
        var level = FindNextLook(zone, out var look);
        badge.IsActive = zone.IsBuilt && !zone.IsAtMaxLevel;
        levelLabel.Text = string.Format(Engine.Texts.Get("UI_LOOK_AT_LEVEL_X"), level);
        painting = ZoneTrade.Of(zone) is { Kind: not eKinetraZoneType.LOCAL } trade
            ? Pictures.Get(trade.Name, look)
            : Pictures.Get("stage", look, SceneryOf(zone, look));
        Update(0);
    }

    /// <summary>Pictures are painted on a worker thread; the frame stays empty until this one is ready.</summary>
    public void Update(float delta) => picture.Sprite = painting is { IsCompleted: true } ? painting.Result : null;

    static int FindNextLook(KinetraZoneController zone, out int look)
    {
        var looks = new KinetraZoneVisualLevelOverrideService();
        looks.SetLevelsOverride(zone.StaticModel.visualLevels);
        var (present, level) = (looks.FindFinalVisualLevel(zone.Level), zone.Level);
        do
            look = looks.FindFinalVisualLevel(++level);
        while (look == present && level < zone.StaticModel.maxLevel);
        return Math.Min(level, zone.StaticModel.maxLevel);
    }

    /// <summary>A level brings a film set better equipment, not scenery: once built, it is shown as it stands between two films.</summary>
    static (string, int) SceneryOf(KinetraZoneController zone, int look)
    {
        var number = (zone.View as LocalZoneView)?.Backdrop ?? 1;
        return zone.IsBuilt ? ("backdrop", number) : ("set_" + sceneries[(number - 1) % sceneries.Length], look);
    }
}
