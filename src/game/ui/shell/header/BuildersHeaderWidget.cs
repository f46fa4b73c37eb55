using Orvanta.Kinetra.Modules.Builders;

namespace Orvanta.Kinetra.UI;

public sealed class BuildersHeaderWidget : Component, IBuildersHeaderWidget
{
    public required Label buildersLabel { get; init; }

    /// <summary>None in a studio that can't build yet.</summary>
    [Inject]
    IBuildersSystem? BuildersSystem { get; set; }

    public void Refresh()
    {
        Object.IsActive = BuildersSystem is not null;
        if (BuildersSystem is { } system)
            buildersLabel.Text = $"{system.IdleBuilders.Count}/{system.Builders.Count}";
    }
}
