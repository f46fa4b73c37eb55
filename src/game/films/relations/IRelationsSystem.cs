using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Kinetra.Modules.Relations;

/// <summary>What goes well with what. A new player knows none of it; film analyses tell it clue by clue.</summary>
public interface IRelationsSystem
{
    IReadOnlyDictionary<eRelationType, List<RelationModel>> AllRelations { get; }

    IReadOnlyDictionary<eRelationType, List<RelationModel>> LockedRelations { get; }

    IReadOnlyDictionary<eRelationType, List<RelationModel>> UnlockedRelations { get; }

    void Initialize();

    void Dispose();

    void Load(RelationsSystemPersistentModel systemPersistentModel);

    bool CanUnlockMoreRelations();

    /// <summary>Unlocks one of these that is still locked. If all are known, one is told again; null for an empty list.</summary>
    RelationModel? UnlockRandomRelation(List<RelationModel> possibleRelations);

    int GetAllRelationsCount();

    int GetLockedRelationsCount();

    int GetUnlockedRelationsCount();

    List<RelationModel> Find(eRelationType relationType, Func<RelationModel, bool> filter);

    RelationModel? Find(eRelationType relationType, int firstImplied, int secondImplied);

    /// <summary>The relation as the player knows it: of value 0 while it is locked.</summary>
    RelationModel FindUnlocked(eRelationType relationType, int firstImplied, int secondImplied);
}

public interface IRelationsValuesProvider
{
    float GetValue(eRelationType relationType, int firstImplied, int secondImplied);

    IEnumerable<ThematicController> GetThematics();
}

public interface IRelationsSystemPersistenceService
{
    RelationsSystemPersistentModel GeneratePersistentData();

    void LoadPersistentData(RelationsSystemPersistentModel? systemPersistentModel);
}
