using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.GachaOpening;

/// <summary>The drafts that are paid for and not generated yet. They are stored, so that quitting between two boxes loses none.</summary>
public sealed class OwedDrafts(IPreferences preferences)
{
    readonly StoredList<string> ids = new(preferences, "OwedDrafts");

    public IReadOnlyList<string> Ids => ids;

    public void Add(IEnumerable<string> draftIds) => ids.AddRange(draftIds);

    /// <summary>One draft of this id has been opened. Nothing changes if none was owed.</summary>
    public void Settle(string draftId) => ids.Remove(draftId);
}
