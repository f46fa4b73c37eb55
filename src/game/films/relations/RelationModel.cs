using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Kinetra.Modules.Relations;

public enum eRelationType { RESOURCE_GENRE = 1, RESOURCE_THEME = 2 }

/// <summary>How well a film resource goes with a genre or a theme. Relations of one pair are equal, whatever their values.</summary>
public sealed class RelationModel : IEquatable<RelationModel>
{
    public eRelationType relationType = eRelationType.RESOURCE_GENRE;

    /// <summary>The film resource.</summary>
    public int firstImplied;

    /// <summary>The genre or the theme.</summary>
    public int secondImplied;

    /// <summary>What a focus point on the resource is worth in such a film.</summary>
    public float value;

    public RelationModel() { }

    public RelationModel(eRelationType relationType, int firstImplied, int secondImplied, float value = 0) =>
        (this.relationType, this.firstImplied, this.secondImplied, this.value) = (relationType, firstImplied, secondImplied, value);

    public bool Equals(RelationModel? other) =>
        other is not null && (relationType, firstImplied, secondImplied) == (other.relationType, other.firstImplied, other.secondImplied);

    public override bool Equals(object? obj) => Equals(obj as RelationModel);

    public override int GetHashCode() => HashCode.Combine(relationType, firstImplied, secondImplied);
}

/// <summary>Reads the members of a relation as what they are; a member that it doesn't have is unknown.</summary>
public static class RelationsUtils
{
    public static eFilmResourceType GetRelationResourceType(this RelationModel relation) =>
        Enum.IsDefined(relation.relationType) ? (eFilmResourceType)relation.firstImplied : eFilmResourceType.UNKNOWN;

    public static eGenreStat GetRelationGenreType(this RelationModel relation) =>
        relation.relationType == eRelationType.RESOURCE_GENRE ? (eGenreStat)relation.secondImplied : eGenreStat.UNKNOWN;

    public static eThematicType GetRelationThematicType(this RelationModel relation) =>
        relation.relationType == eRelationType.RESOURCE_THEME ? (eThematicType)relation.secondImplied : eThematicType.UNKNOWN;
}
