using System.Numerics;

namespace Orvanta.Kinetra.Modules.FilmResources;

/// <summary>How the tokens look and fly that carry finished units from the departments to the set.</summary>
public sealed class FilmResourcesSettings
{
    public const int NoLimit = -1;

    public FilmResourceMeshData[] filmResourceMeshes { get; init; } = [];

    /// <summary>Parts of the straight way: x along it, y above it.</summary>
    public Vector2 controlPoint1RelativePosition { get; init; }

    /// <inheritdoc cref="controlPoint1RelativePosition"/>
    public Vector2 controlPoint2RelativePosition { get; init; }

    /// <summary>A token's size at the height where it takes off.</summary>
    public float animationMinScale { get; init; }

    /// <summary>A token's size at the top of its arc.</summary>
    public float animationMaxScale { get; init; }

    public int maxWidgetsInWorld { get; init; }

    /// <summary>The name of the model; of two entries the later one holds.</summary>
    public string GetResourceMesh(eFilmResourceType type) => filmResourceMeshes.Last(entry => entry.resourceType == type).mesh;
}

public sealed record FilmResourceMeshData(eFilmResourceType resourceType, string mesh);
