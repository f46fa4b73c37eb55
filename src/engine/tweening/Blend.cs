/*
 * Keeps one interpolating function per type; a tween fetches its function through Of when it is
 * created, so an unlisted type fails there and not in the middle of playing.
 */
using System.Numerics;
using SkiaSharp;

namespace Orvanta.Engine;

/// <summary>The values between two others, for every type that can be tweened.</summary>
static class Blend
{
    /// <summary>
    /// Of casts an entry to Func&lt;T, T, float, T&gt;, so its delegate must have exactly that
    /// type; the lambdas give it to methods whose signatures differ.
    /// </summary>
    static readonly Dictionary<Type, Delegate> blends = new()
    {
        [typeof(float)] = float.Lerp,
        [typeof(double)] = (double from, double to, float part) => double.Lerp(from, to, part),
        [typeof(int)] = (int from, int to, float part) => (int)Math.Round(double.Lerp(from, to, part)),
        [typeof(Vector2)] = (Vector2 from, Vector2 to, float part) => Vector2.Lerp(from, to, part),
        [typeof(Vector3)] = (Vector3 from, Vector3 to, float part) => Vector3.Lerp(from, to, part),
        [typeof(Quaternion)] = Quaternion.Slerp,
        [typeof(SKColor)] = Colors,
    };

    public static Func<T, T, float, T> Of<T>() => blends.TryGetValue(typeof(T), out var blend)
        ? (Func<T, T, float, T>)blend
        : throw new NotSupportedException($"There is nothing between two values of type {typeof(T)}.");

    static SKColor Colors(SKColor from, SKColor to, float part)
    {
        return new(Channel(from.Red, to.Red), Channel(from.Green, to.Green), Channel(from.Blue, to.Blue), Channel(from.Alpha, to.Alpha));

        // An ease such as OutBack can pass a part above 1: from 0 to 250 at 1.04 gives 260, held
        // at 255 to fit the byte.
        byte Channel(byte from, byte to) => (byte)Math.Clamp(MathF.Round(float.Lerp(from, to, part)), 0, 255);
    }
}
