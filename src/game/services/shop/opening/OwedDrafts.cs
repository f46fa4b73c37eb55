using Orvanta.Core;
using Orvanta.Saves;

namespace Orvanta.Kinetra.Modules.GachaOpening;

/// <summary>The drafts that are paid for and not generated yet. They are in the save, like the contacts that come out of them.</summary>
public sealed class OwedDrafts(TransactionLedger ledger, IPreferences preferences)
{
    const string FormerKey = "OwedDrafts";

    public IReadOnlyList<string> Ids => ledger.Model.owedDrafts;

    public void Add(IEnumerable<string> draftIds) => ledger.Model.owedDrafts.AddRange(draftIds);

    /// <summary>One draft of this id has been opened. Nothing changes if none was owed.</summary>
    public void Settle(string draftId) => ledger.Model.owedDrafts.Remove(draftId);

    /// <summary>Earlier versions kept the list in the preferences.</summary>
    public void AdoptFormerList()
    {
        if (!preferences.Has(FormerKey))
            return;
        Add(new StoredList<string>(preferences, FormerKey));
        preferences.Delete(FormerKey);
    }
}
