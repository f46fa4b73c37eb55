using System.Numerics;

namespace Orvanta.Engine;

/// <summary>Arranges the children of an object.</summary>
public interface ILayout
{
    /// <summary>The size that the children need when they may be so wide.</summary>
    Vector2 Measure(UIObject parent, float availableWidth);

    void Arrange(UIObject parent);
}
