/*
 * Gives tests of an opened studio a movie worker in one call: the game's own system generates
 * somebody of the wanted rarity and type, who is then added to the contacts as a premium draft and
 * returned.
 */
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.Drafts;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Stats;

namespace Orvanta.Game.Tests;

static class StudioStaff
{
    /// <summary>Puts somebody new first in the contact list, whether it has room or not.</summary>
    public static MovieWorkerController Hire(
        this OpenedStudio studio, eRarityStat rarity, eKinetraPeopleType type = eKinetraPeopleType.ACTOR)
    {
        var worker = studio.Game.Get<IMovieWorkersSystem>().GenerateRandomMovieWorker(rarity, type, GuaranteedStatsSettings.Default)!;
        studio.Game.Get<IContactListService>().AddToContacts(worker, eDraftType.PREMIUM);
        return worker;
    }
}
