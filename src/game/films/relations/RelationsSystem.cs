/*
 * Holds every pairing of a film resource with a genre or a theme, and which of them the player
 * knows. Initialize builds them all as locked; Load and UnlockRandomRelation then move single ones
 * to the unlocked lists through UnlockRelation. Searches use a bare RelationModel as key, which
 * works because equality leaves the value out.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Kinetra.Modules.Relations;

public sealed class RelationsSystem(IRelationsValuesProvider values, Random random) : IRelationsSystem
{
    /// <summary>
    /// The three share the same objects: a relation is in all, and in either locked or unlocked. A
    /// type gets its unlocked list with its first unlocked relation, so until then the key is
    /// missing there.
    /// </summary>
    readonly OrderedDictionary<eRelationType, List<RelationModel>> all = [], locked = [], unlocked = [];

    public IReadOnlyDictionary<eRelationType, List<RelationModel>> AllRelations => all;

    public IReadOnlyDictionary<eRelationType, List<RelationModel>> LockedRelations => locked;

    public IReadOnlyDictionary<eRelationType, List<RelationModel>> UnlockedRelations => unlocked;

    public void Initialize()
    {
        // Relate replaces the other lists but not unlocked; if that weren't emptied, a second
        // Initialize would leave relations both known and locked.
        Dispose();
        Relate(eRelationType.RESOURCE_GENRE, [.. Enum.GetValues<eGenreStat>().Except([eGenreStat.UNKNOWN]).Cast<int>()]);
        Relate(eRelationType.RESOURCE_THEME, [.. ThematicExtensions.GetAllThematics().Cast<int>()]);
    }

    public void Dispose()
    {
        all.Clear();
        locked.Clear();
        unlocked.Clear();
    }

    public void Load(RelationsSystemPersistentModel systemPersistentModel)
    {
        // A saved relation that no longer exists, or is listed twice, isn't found among the locked
        // ones and is passed over.
        foreach (var saved in systemPersistentModel.relations ?? [])
            UnlockRelation(new RelationModel((eRelationType)saved.relationType, saved.firstImplied, saved.secondImplied));
    }

    public bool CanUnlockMoreRelations() => GetLockedRelationsCount() > 0;

    public RelationModel? UnlockRandomRelation(List<RelationModel> possibleRelations)
    {
        // Of three candidates with one known already, the draw is between the other two.
        var unknown = possibleRelations.FindAll(relation => Lookup(locked, relation) is not null);
        if (unknown.Count == 0)
            return possibleRelations.Count == 0 ? null : random.Pick(possibleRelations);

        var clue = random.Pick(unknown);
        UnlockRelation(clue);
        return clue;
    }

    public int GetAllRelationsCount() => Count(all);

    public int GetLockedRelationsCount() => Count(locked);

    public int GetUnlockedRelationsCount() => Count(unlocked);

    public List<RelationModel> Find(eRelationType relationType, Func<RelationModel, bool> filter) =>
        [.. AllRelations.GetValueOrDefault(relationType, []).Where(filter)];

    public RelationModel? Find(eRelationType relationType, int firstImplied, int secondImplied) =>
        Lookup(all, new RelationModel(relationType, firstImplied, secondImplied));

    public RelationModel FindUnlocked(eRelationType relationType, int firstImplied, int secondImplied)
    {
        var unknown = new RelationModel(relationType, firstImplied, secondImplied);
        return Lookup(unlocked, unknown) ?? unknown;
    }

    void Relate(eRelationType type, int[] subjects)
    {
        // Each resource meets each subject once: 4 resources and 3 genres make 12 relations.
        all[type] =
        [
            .. from int resource in FilmResourcesExtensions.GetAllFilmResourcesTypes()
               from subject in subjects
               select new RelationModel(type, resource, subject, values.GetValue(type, resource, subject)),
        ];
        // Needs to be a copy, as unlocking removes from this list and would otherwise take the
        // relation out of all too.
        locked[type] = [.. all[type]];
    }

    void UnlockRelation(RelationModel equal)
    {
        // From here on the stored relation is used, not the key passed in, whose value is 0 when
        // it comes from Load.
        if (Lookup(locked, equal) is not { } relation)
            return;
        locked[relation.relationType].Remove(relation);
        unlocked.TryAdd(relation.relationType, []);
        unlocked[relation.relationType].Add(relation);
    }

    static RelationModel? Lookup(OrderedDictionary<eRelationType, List<RelationModel>> relations, RelationModel equal) =>
        relations.TryGetValue(equal.relationType, out var ofType) ? ofType.Find(equal.Equals) : null;

    static int Count(OrderedDictionary<eRelationType, List<RelationModel>> relations) => relations.Values.Sum(ofType => ofType.Count);
}
