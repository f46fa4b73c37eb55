using System.Numerics;

namespace Orvanta.Engine;

/// <summary>The window's inner area in pixels.</summary>
public sealed class Screen
{
    public float Width { get; private set; } = 720;

    public float Height { get; private set; } = 1280;

    public float DotsPerInch { get; set; } = 160;

    public Vector2 Size => new(Width, Height);

    public float Aspect => Width / Height;

    /// <summary>Wider than phones are: what is laid out for them fills the height, and leaves the rest free at its sides.</summary>
    public bool IsWide => Aspect >= .625f;

    /// <summary>Half of a wide monitor or wider: there is room for two columns side by side.</summary>
    public bool IsLandscape => Aspect >= .9f;

    /// <summary>The part in which no notch or rounded corner hides anything: all of it, unless the device says otherwise.</summary>
    public Vector2 SafeSize
    {
        get => field == Vector2.Zero ? Size : field;
        set;
    }

    public event Action? Resized;

    public void Resize(float width, float height)
    {
        if (width == Width && height == Height || width < 1 || height < 1)
            return;
        (Width, Height) = (width, height);
        Resized?.Invoke();
    }
}
