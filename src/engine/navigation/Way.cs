using System.Numerics;

namespace Orvanta.Engine;

/// <summary>A straight piece of pavement or road between two nodes.</summary>
readonly record struct Way(int From, int To, bool IsOneWay, Vector3 Start, Vector3 Step)
{
    public float Length => Step.Length();

    /// <summary>The point of the way that is nearest to another.</summary>
    public Vector3 Nearest(Vector3 point)
    {
        var square = Step.LengthSquared();
        return square == 0 ? Start : Start + Step * Math.Clamp(Vector3.Dot(point - Start, Step) / square, 0, 1);
    }
}

/// <summary>The neighbour of a node, and how far it is.</summary>
readonly record struct Link(int To, float Length);
