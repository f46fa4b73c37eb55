/*
 * The three listings share Print, which flattens the relations of all types into one log entry.
 * Unlocking hands one type's locked relations to the system and logs whether it worked.
 */
using Orvanta.Kinetra.Modules.Relations;

namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>Shows what film resources do for genres and themes, and lets the studio learn more of it.</summary>
public sealed class RelationsHacks : Hacks
{
    [Inject]
    IRelationsSystem Relations { get; set; } = null!;

    public void ShowAllRelations() => Print("All", Relations.AllRelations);

    public void ShowLockedRelations() => Print("Locked", Relations.LockedRelations);

    public void ShowUnlockedRelations() => Print("Unlocked", Relations.UnlockedRelations);

    public void UnlockRandomRelation()
    {
        // Takes the first type that still has locked relations: with counts 0, 3 and 2 it is the
        // list of three. If nothing is locked, an empty list is passed on.
        var candidates = Relations.LockedRelations.Values.FirstOrDefault(locked => locked.Count > 0) ?? [];
        // The check comes first, so no unlock is attempted when it says no. A null result counts
        // as failure too.
        var isUnlocked = Relations.CanUnlockMoreRelations() && Relations.UnlockRandomRelation(candidates) is not null;
        Log.Info(isUnlocked ? "#HACK# Random relation unlocked" : "#HACK# Can't unlock more relations");
    }

    static string Describe(RelationModel relation) =>
        $"Relation type: {relation.relationType}, First implied: {relation.firstImplied}, Second implied: {relation.secondImplied},"
        + $" Value: {relation.value}\n";

    void Print(string title, IReadOnlyDictionary<eRelationType, List<RelationModel>> relations)
    {
        // Made into a list, so that the count and the text come from a single pass.
        var lines = relations.Values.SelectMany(ofType => ofType).Select(Describe).ToList();
        Log.Info($"#HACK# {title} relations ({lines.Count}):\n{string.Concat(lines)}");
    }
}
