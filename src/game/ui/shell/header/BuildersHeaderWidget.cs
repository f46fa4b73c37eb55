/*
 * Writes idle and total builders as a fraction, such as "2/3", and must be told through Refresh
 * when either count changes.
 */
using Orvanta.Kinetra.Modules.Builders;

namespace Orvanta.Kinetra.UI;

/// <inheritdoc cref="IBuildersHeaderWidget"/>
public sealed class BuildersHeaderWidget : Component, IBuildersHeaderWidget
{
    public required Label buildersLabel { get; init; }

    [Inject]
    IBuildersSystem BuildersSystem { get; set; } = null!;

    public void Refresh() => buildersLabel.Text = $"{BuildersSystem.IdleBuilders.Count}/{BuildersSystem.Builders.Count}";
}
