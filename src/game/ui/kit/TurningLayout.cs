using System.Numerics;

namespace Orvanta.Kinetra.UI;

/// <summary>Arranges elements one way in a tall window and another way in a wide one.</summary>
public sealed class TurningLayout(ILayout inTall, ILayout inWide) : Component, ILayout
{
    ILayout Current => Engine.Screen.IsLandscape ? inWide : inTall;

    public Vector2 Measure(UIObject parent, float availableWidth) => Current.Measure(parent, availableWidth);

    public void Arrange(UIObject parent) => Current.Arrange(parent);
}
