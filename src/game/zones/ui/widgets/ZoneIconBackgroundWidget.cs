/*
 * Fills a square tile with two colored layers and a picture on top. Build creates the images, so
 * it must run before SetData, which stores the zone and redraws through Refresh. The picture's
 * name and the color keys both rest on ZoneTrade.Of, which gives the zone's kind and the
 * lower-case name that goes into them.
 */
using Orvanta.Core;
using Orvanta.Core.Game.Utils;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>The sign of a building, or the face of whoever works at a workplace, on the colors of what is made there.</summary>
public sealed class ZoneIconBackgroundWidget : Component
{
    const string ICON_PREFIX = "icon_";
    const string ICON_CHILD = "sprite_character_";
    const string COLOR_SUFIX = "_color";
    const string BACKGROUND_COLOR_PREFIX = "title_";
    const string GRADIENT_COLOR_PREFIX = "gradient_";
    const string DEFAULT_COLOR = "default_color";
    const string NOT_BUILT_ICON = "sprite_character_sillouette";
    const string ICON_LOCAL_NAME = "local01_color";

    Image background = null!;
    Image gradient = null!;
    Image icon = null!;

    public KinetraZoneController? zone { get; set; }

    [Inject]
    IAssetProvider assetProvider { get; set; } = null!;

    [Inject]
    IColorLibrary colorLibrary { get; set; } = null!;

    public UIObject Build(float size)
    {
        const float rim = 8;
        return new UIObject("ZoneIcon", size: new(size))
        {
            this,
            (background = new Image { Radius = Radii.Tile, IsPointerTarget = false }),
            new UIObject("Gradient") { (gradient = new Image { Radius = Radii.Picture, IsPointerTarget = false }) }.Filling(rim),
            new UIObject("Icon") { (icon = new Image { IsPointerTarget = false }) }.Filling(rim),
        }.Wide(size).High(size);
    }

    public void SetData(KinetraZoneController zone)
    {
        this.zone = zone;
        Refresh();
    }

    public void Refresh()
    {
        icon.Sprite = assetProvider.ProvideResourceByName<Sprite>(GetIconName());
        // When no sprite is found the image is turned off, and just the colored tile is left.
        icon.IsEnabled = icon.Sprite is not null;
        RefreshColors();
    }

    public string GetIconName()
    {
        // A null zone and one not yet built both end here, so the lines below can rely on a built
        // zone.
        if (zone is not { IsBuilt: true })
            return NOT_BUILT_ICON;
        var (kind, name) = ZoneTrade.Of(zone);
        // A zone without children gets a face: trade name "abc" and set name "Two" give
        // "sprite_character_abc_two".
        if (!zone.HasChildren)
            return $"{ICON_CHILD}{name}_{zone.StaticModel.setName}".ToLowerInvariant();
        // LOCAL zones share the fixed "icon_local01_color"; for other kinds the name "abc" gives
        // "icon_abc_color".
        return ICON_PREFIX + (kind == eKinetraZoneType.LOCAL ? ICON_LOCAL_NAME : name + COLOR_SUFIX);
    }

    public void RefreshColors()
    {
        // IsBuilt isn't asked here, so a RESOURCE zone has its own colors even before it is built.
        // The name "abc" leads to "title_resource_abc" and "gradient_resource_abc"; other kinds
        // and a null zone share the default pair.
        var key = zone is not null && ZoneTrade.Of(zone) is { Kind: eKinetraZoneType.RESOURCE } trade
            ? "resource_" + trade.Name
            : DEFAULT_COLOR;
        background.Color = colorLibrary.GetAssociatedColor(BACKGROUND_COLOR_PREFIX + key);
        gradient.Color = colorLibrary.GetAssociatedColor(GRADIENT_COLOR_PREFIX + key);
    }
}
