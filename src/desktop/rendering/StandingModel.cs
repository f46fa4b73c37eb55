using System.Numerics;

namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>A static model, such as a house, a tree or a piece of street. Its placement is cached until it changes.</summary>
sealed class StandingModel
{
    readonly float windPhase;
    readonly int version;
    readonly ModelRenderer renderer;
    readonly Placement place;
    readonly float radius;
    float swelling;

    public StandingModel(ModelRenderer renderer)
    {
        this.renderer = renderer;
        Mesh = renderer.Mesh!;
        place = renderer.Place;
        version = renderer.Transform.Version;
        swelling = renderer.Swelling;
        radius = Mesh.Radius * place.Scale;
        LampPools = [.. Mesh.LampPoolsAt(place)];
        windPhase = place.Position.X * .7f + place.Position.Z;
        if (renderer is { CastsShadow: true, IsGround: false })
            ShadedArea = LitArea.ShadedBy(Mesh, place);
    }

    public Mesh Mesh { get; }

    public bool IsGround => renderer.IsGround;

    /// <summary>The ground whose light depends on this model.</summary>
    public LitArea? ShadedArea { get; }

    public (Vector3 Middle, float Reach)[] LampPools { get; }

    /// <summary>Whether its transform has changed since it was cached.</summary>
    public bool HasMoved => renderer.Transform.Version != version;

    public ref readonly Placement Place => ref place;

    /// <summary>Its rotation in quarter turns; null unless it is axis-aligned.</summary>
    public int? QuarterTurns
    {
        get
        {
            var turns = MathF.Atan2(place.TurnSine, place.TurnCosine) / (MathF.PI / 2);
            var whole = MathF.Round(turns);
            return MathF.Abs(turns - whole) < .01f ? (int)whole & 3 : null;
        }
    }

    public bool IsIn(View view) => view.Shows(place.Position, radius);

    /// <summary>The model as it looks for the moment.</summary>
    public Placement Shown => place with { TurnSine = place.TurnSine * swelling, TurnCosine = place.TurnCosine * swelling };

    /// <summary>Takes over how far the model has swollen, and tells whether that has changed.</summary>
    public bool FollowSwelling()
    {
        var before = swelling;
        swelling = renderer.Swelling;
        return swelling != before;
    }

    /// <summary>The model as the wind has it at a moment.</summary>
    public Placement At(double now)
    {
        var (x, z) = MathF.SinCos((float)(now * 1.3 % MathF.Tau) + windPhase);
        return Shown with { Sway = new Vector2(x * .012f, z * .009f) };
    }
}
