using System.Numerics;
using Orvanta.Kinetra.DevTools;
using Orvanta.UnitWalk;

namespace Orvanta.Walk.Tests;

/// <summary>The body of a test unit.</summary>
/// <param name="paths">Where it can walk.</param>
public sealed class WalkTestUnit(ModelRenderer meshRenderer, NavigationGraph paths) : Component, INavigationUnit
{
    public float Speed { get; set; } = 1;

    public float RotationSpeed { get; init; } = 90;

    public bool IsMoving { get; set; }

    public PathRequester PathfindingSeeker => field ??= new PathRequester(Engine.Paths, paths);

    /// <summary>Puts the unit at the origin, in a new color.</summary>
    public void Initialize()
    {
        Transform.Position = Vector3.Zero;
        meshRenderer.Material = Engine.Random.NextMaterial();
    }
}
