namespace Orvanta.Kinetra.Modules.Relations;

/// <summary>A relation that the player knows. Its value always comes from today's game data.</summary>
public sealed class RelationPersistentModel
{
    public int relationType;
    public int firstImplied;
    public int secondImplied;
}

/// <summary>The known relations in the save.</summary>
public sealed class RelationsSystemPersistentModel
{
    public List<RelationPersistentModel>? relations = [];
}
