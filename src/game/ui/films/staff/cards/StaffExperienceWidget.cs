/*
 * Shows a crew member's picture and name in one row. SetData only stores the worker; the screen
 * changes when Refresh is called, which needs the fields filled by Build and leaves the row as it
 * was while there is no worker.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.MovieWorkers;

namespace Orvanta.Kinetra.UI;

/// <summary>The face and name of somebody of a film's crew, in one line.</summary>
public sealed class StaffExperienceWidget : BaseWidget
{
    Image avatarImage = null!;
    Label nameLabel = null!;

    public MovieWorkerController? Worker { get; private set; }

    [Inject]
    IAssetProvider Assets { get; set; } = null!;

    public UIObject Build() => new Row { this, new Portrait().As(out avatarImage), Text.Strong().As(out nameLabel).Grow() };

    public void SetData(MovieWorkerController worker) => Worker = worker;

    public void Refresh()
    {
        if (Worker is null)
            return;
        avatarImage.Sprite = Assets.ProvideResourceByName<Sprite>(Worker.ThumbnailName);
        nameLabel.Text = Worker.CompleteName;
    }
}
