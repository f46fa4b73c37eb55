using System.Numerics;

namespace Orvanta.Kinetra.UI;

/// <summary>Stacks elements one way in a tall window and another way in a wide one.</summary>
public sealed class TurningLayout(StackLayout inTall, StackLayout inWide) : Component, ILayout
{
    StackLayout Current => Engine.Screen.IsLandscape ? inWide : inTall;

    public Vector2 Measure(UIObject parent, float availableWidth) => Current.Measure(parent, availableWidth);

    public void Arrange(UIObject parent) => Current.Arrange(parent);
}
