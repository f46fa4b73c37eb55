/*
 * Draws one film resource as a ring that fills clockwise around an icon. Build stacks the layers,
 * SetData ties them to a resource controller, and OnResourceConsumed reads the progress anew and
 * throws sparks. SetData has to come first, because Type and OnResourceConsumed both read the
 * controller it stores.
 */
using Orvanta.Core;
using Orvanta.Core.Game.Utils;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>One thing that a film needs: a sphere that fills while it arrives on the set.</summary>
public sealed class FilmInProcessResourceWidget : ComposedWidget
{
    const string COLOR_PREFIX = "resource_sphere_";
    const float Diameter = 60;
    const float Rim = 6;

    Image fillImage = null!;
    Image icon = null!;
    ParticleBurst sparks = null!;
    FilmResourceController filmResource = null!;

    public eFilmResourceType Type => filmResource.Type;

    [Inject]
    IColorLibrary ColorLibrary { get; set; } = null!;

    [Inject]
    IAssetProvider AssetProvider { get; set; } = null!;

    /// <summary>
    /// The paper disc hides the middle of the fill, so a ring as wide as Rim stays visible: 6 of
    /// the radius of 30. The icon measures 60 - 4 * 6 = 36.
    /// </summary>
    public UIObject Build() => new UIObject("Resource")
    {
        this,
        new Image { Color = Palette.Inset, Radius = Diameter / 2 },
        new UIObject("Fill") { (fillImage = new Image { Fill = ImageFill.Clockwise, Radius = Diameter / 2 }) }.Filling(),
        new UIObject("Middle") { new Image { Color = Palette.Paper, Radius = Diameter / 2 - Rim } }.Filling(Rim),
        new Icon(size: Diameter - 4 * Rim).As(out icon).On(Anchors.Center),
        new UIObject("Sparks") { new Canvas(), (sparks = new ParticleBurst { size = 12, speed = 160, gravity = 200, lifetime = .5f }) },
    }.Wide(Diameter).High(Diameter);

    public void SetData(FilmResourceController filmResource)
    {
        // Stored before the next line, since Type reads it.
        this.filmResource = filmResource;
        // The lower-case enum name completes both the icon and the colour key, so renaming a
        // resource type changes what is looked up.
        var type = Type.ToString().ToLowerInvariant();
        icon.Sprite = AssetProvider.ProvideResourceByName<Sprite>("icon_" + type);
        fillImage.FillAmount = filmResource.ProductionProgress;
        fillImage.Color = ColorLibrary.GetAssociatedColor(COLOR_PREFIX + type);
        sparks.colors = [fillImage.Color];
    }

    public void OnResourceConsumed()
    {
        fillImage.FillAmount = filmResource.ProductionProgress;
        sparks.Play();
    }
}
