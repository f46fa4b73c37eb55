namespace Orvanta.Kinetra.Look;

/// <summary>
/// What one kind of people wears: a piece for the head, one for the body and one for the right hand, and the uniform's colours
/// where it has any. People without a uniform choose their own.
/// </summary>
sealed record Costume(
    Action<MeshBuilder> Head, Action<MeshBuilder>? Body = null, Action<MeshBuilder>? Hand = null,
    Paint? Top = null, Paint? Bottom = null, Paint? Skin = null)
{
    /// <summary>From afar only the colours and a hat can be told apart.</summary>
    public bool HasHat { get; init; }

    public void Build(MeshBuilder mesh)
    {
        mesh.AddBody();
        Head(mesh);
        mesh.Limb = Limb.Body;
        Body?.Invoke(mesh);
        mesh.Limb = Limb.RightArm;
        Hand?.Invoke(mesh);
    }
}
