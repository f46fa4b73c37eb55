namespace Orvanta.Kinetra.UI;

/// <summary>Ticks off what is done.</summary>
public sealed class CheckboxWidget : Component
{
    public required UIObject checkImage { get; init; }

    public void Check(bool check) => checkImage.IsActive = check;
}
