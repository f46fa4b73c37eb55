using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>Tells how much there is of how much there can be.</summary>
public sealed class MinMaxValueWidget : Component
{
    public required Label value { get; init; }

    public void SetData(float current, float max) => value.Text = string.Create(GameLanguage.Numbers, $"{current:N0}/{max:N0}");
}
