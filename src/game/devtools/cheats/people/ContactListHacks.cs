/*
 * Generated actors go straight into the contact list, and the last one is remembered so that it
 * can be taken out again.
 */
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.Drafts;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Stats;

namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>Fills the contact list with beginners.</summary>
public sealed class ContactListHacks : Hacks
{
    /// <summary>
    /// Holds the latest result of generation, even a null one; RemoveWorker does nothing while it
    /// is null.
    /// </summary>
    MovieWorkerController? lastAdded;

    [Inject]
    IMovieWorkersSystem MovieWorkers { get; set; } = null!;

    [Inject]
    IContactListService ContactList { get; set; } = null!;

    /// <summary>Adds as many as the list can hold, on top of those that it has.</summary>
    public void FillContactList()
    {
        for (var added = 0; added < ContactList.MaxCurrentContacts; added++)
        {
            // Generation may yield no worker. That pass is then skipped but still counted, so
            // fewer than the maximum may be added.
            lastAdded = MovieWorkers.GenerateRandomMovieWorker(
                eRarityStat.BEGINNER, eKinetraPeopleType.ACTOR, GuaranteedStatsSettings.Default);
            if (lastAdded is not null)
                ContactList.AddToContacts(lastAdded, eDraftType.REGULAR);
        }
    }

    public void RemoveWorker()
    {
        if (lastAdded is not null)
            ContactList.RemoveFromContacts(lastAdded);
    }
}
