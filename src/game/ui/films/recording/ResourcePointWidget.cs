/*
 * Shows a resource's icon beside the amount left to produce. SetData picks the icon once and calls
 * Refresh, which rewrites the number alone and so is enough while the resource stays the same.
 * Build has to come first.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.FilmResources;

namespace Orvanta.Kinetra.UI;

/// <summary>How many units of a resource a film still needs.</summary>
public sealed class ResourcePointWidget : Component
{
    Image icon = null!;
    Label amountLabel = null!;
    FilmResourceController resource = null!;

    [Inject]
    UIFilmResourcesAdapter ResourcesAdapter { get; set; } = null!;

    public UIObject Build() => new Fact { this }.As(out icon).As(out amountLabel);

    public void SetData(FilmResourceController filmResource)
    {
        resource = filmResource;
        icon.Sprite = ResourcesAdapter.GetIconForResource(resource.Type);
        Refresh();
    }

    public void Refresh() => amountLabel.Text = resource.Model.LeftToProduce.ToDotSeparated("N0");
}
