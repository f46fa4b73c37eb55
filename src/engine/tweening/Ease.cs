namespace Orvanta.Engine;

/// <summary>An easing curve. The default is <see cref="OutQuad"/>.</summary>
public readonly struct Ease(Func<float, float> curve)
{
    /// <summary>How far the <c>Back</c> eases swing past their mark.</summary>
    public const float Overshoot = 1.7f;

    public static Ease Linear { get; } = new(t => t);

    public static Ease OutQuad => default;

    public static Ease OutCubic { get; } = new(t => 1 - MathF.Pow(1 - t, 3));

    public static Ease InOutCubic { get; } = new(t => t < 0.5f ? 4 * t * t * t : 1 - 4 * MathF.Pow(1 - t, 3));

    /// <summary>Draws back before it sets off.</summary>
    public static Ease InBack(float overshoot = Overshoot) => new(t => t * t * ((overshoot + 1) * t - overshoot));

    /// <summary>Shoots past its mark and settles.</summary>
    public static Ease OutBack(float overshoot = Overshoot) =>
        new(t => 1 + (t - 1) * (t - 1) * ((overshoot + 1) * (t - 1) + overshoot));

    /// <summary>Goes to the end and back, one way for each flash: with an even number it ends where it began.</summary>
    public static Ease Flash(int flashes) => new(t => 1 - MathF.Abs(t * flashes % 2 - 1));

    /// <summary>The part of the way that is done after a part of the time, both from 0 to 1.</summary>
    public float At(float progress) => curve is null ? progress * (2 - progress) : curve(progress);
}
