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

    public event Action? Resized;

    public void Resize(float width, float height)
    {
        if (width == Width && height == Height || width < 1 || height < 1)
            return;
        (Width, Height) = (width, height);
        Resized?.Invoke();
    }
}
