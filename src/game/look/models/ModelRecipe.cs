namespace Orvanta.Kinetra.Look;

/// <summary>What a model is for, which decides the room and the corners it may take.</summary>
public enum ModelKind
{
    Building,
    Headquarters,
    Scenery,
    Prop,
    Person,
    DistantPerson,

    /// <summary>Streets and paving, drawn as ground.</summary>
    Ground,

    /// <summary>Stands across streets and plots.</summary>
    Landmark,
}

/// <summary>How a model is built at each of its levels, the first being 1.</summary>
public sealed record ModelRecipe(ModelKind Kind, int Levels, Action<MeshBuilder, int> Build);
