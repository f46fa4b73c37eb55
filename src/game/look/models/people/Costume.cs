namespace Orvanta.Kinetra.Look;

/// <summary>
/// What one kind of people wears: a piece for the head, one for the body and one for the right hand, and the uniform's colors
/// where it has any. People without a uniform choose their own.
/// </summary>
sealed record Costume(Action<MeshBuilder> Head, Action<MeshBuilder>? Body = null, Action<MeshBuilder>? Hand = null)
{
    public Paint? Top { get; init; }

    public Paint? Bottom { get; init; }

    /// <summary>Make-up, for those who play monsters.</summary>
    public Paint? Skin { get; init; }

    /// <summary>What is seen of the head from afar, when something covers the hair.</summary>
    public Paint? Hat { get; init; }

    public bool HasBrim { get; init; }

    public Paint? Glasses { get; init; }

    /// <summary>Head and colors are those of a portrait.</summary>
    public bool IsLikeness { get; init; }

    public void Build(MeshBuilder mesh)
    {
        mesh.AddBody();
        mesh.Limb = Limb.Head;
        Head(mesh);
        if (Glasses is { } glasses)
            Headwear.Glasses(mesh, glasses);
        mesh.Limb = Limb.Body;
        Body?.Invoke(mesh);
        mesh.Limb = Limb.RightArm;
        Hand?.Invoke(mesh);
    }
}
