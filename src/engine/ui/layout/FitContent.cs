namespace Orvanta.Engine;

/// <summary>Makes an object as large as its content wants.</summary>
public sealed class FitContent : Component
{
    public bool Width { get; init; }

    public bool Height { get; init; } = true;
}
