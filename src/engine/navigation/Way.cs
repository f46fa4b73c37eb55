using System.Numerics;

namespace Orvanta.Engine;

/// <summary>A straight piece of pavement or road between two nodes.</summary>
readonly record struct Way(int From, int To, bool IsOneWay, Vector3 Start, Vector3 Step)
{
    /// <summary>Turns a step away from the start into the part of the way that it covers.</summary>
    readonly Vector3 scale = Step == Vector3.Zero ? Vector3.Zero : Step / Step.LengthSquared();

    public float Length => Step.Length();

    /// <summary>The point of the way that is nearest to another.</summary>
    public Vector3 Nearest(Vector3 point) => Start + Step * Math.Clamp(Vector3.Dot(point - Start, scale), 0, 1);
}

/// <summary>The neighbor of a node, and how far it is.</summary>
readonly record struct Link(int To, float Length);
