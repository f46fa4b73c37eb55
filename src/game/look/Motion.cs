namespace Orvanta.Kinetra.Look;

/// <summary>How long things take to move, in seconds, and how far they go.</summary>
public static class Motion
{
    public const float Press = .08f;
    public const float Appear = .2f;
    public const float FillBar = .4f;
    public const float PopScale = 1.12f;
}
