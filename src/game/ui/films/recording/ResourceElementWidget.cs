/*
 * Shows a resource's icon beside the amount produced so far. SetData only stores the resource and
 * draws nothing; Refresh writes both icon and number, so it has to follow SetData, and both
 * elements must first have been made by Build.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.FilmResources;

namespace Orvanta.Kinetra.UI;

/// <summary>How many units of a resource a film has by now.</summary>
public sealed class ResourceElementWidget : BaseWidget
{
    const string ICON_PREFIX = "icon_";

    Image resourceImage = null!;
    Label amountLabel = null!;

    public FilmResourceController FilmResource { get; private set; } = null!;

    [Inject]
    IAssetProvider Assets { get; set; } = null!;

    public UIObject Build() => new Fact { this }.As(out resourceImage).As(out amountLabel);

    public void SetData(FilmResourceController filmResource) => FilmResource = filmResource;

    public void Refresh()
    {
        resourceImage.Sprite = Assets.FindSprite(ICON_PREFIX, FilmResource.Type);
        amountLabel.Text = $"{FilmResource.Model.CurrentProductAmount}";
    }
}
