/*
 * Visits the contacts menu once the cooldown is over and hires from the cards on offer, then
 * refreshes them until no tries are left. HireTheBetter takes the most skilled card that is
 * needed, has MakeRoom free a place if the contacts are full, and repeats until either fails.
 * IsNeeded is the common measure for candidates and for those who may be let go.
 */
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.Drafts;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.Pace;

/// <summary>Looks at the new faces, hires whoever would make the cast better, and lets go whoever no longer would.</summary>
sealed class EagerScout(OpenedStudio studio, Playtester player)
{
    const int ActorsNeeded = 4;

    /// <summary>
    /// Zero at first, so the first call of Scout goes ahead.
    /// </summary>
    TimeSpan nextVisit;

    IContactListService Contacts => studio.Game.Get<IContactListService>();

    public string? Scout()
    {
        if (player.TimePlayed < nextVisit)
            return null;
        var drafts = studio.Game.Get<IDraftSystem>();
        player.Click("ContactsButton");
        var hired = HireTheBetter();
        while (drafts.RefreshTriesLeft > 0)
        {
            player.Wait(2);
            player.Click("RefreshButton");
            hired += HireTheBetter();
        }
        nextVisit = player.TimePlayed + TimeSpan.FromSeconds(drafts.Settings.cooldownDuration);
        return $"{hired} hired";
    }

    int HireTheBetter()
    {
        var hired = 0;
        while (FindBestCard()?.WorkerController is { } candidate && MakeRoom())
        {
            // The card is looked up again by its worker, as MakeRoom may have switched tabs
            // meanwhile.
            player.ScrollAndClick((UIObject)Cards().Single(card => card.WorkerController == candidate).Object, secondsAfter: .5f);
            player.Click("HireButton");
            Assert.Contains(candidate, Contacts.Contacts);
            hired++;
        }
        return hired;
    }

    bool MakeRoom()
    {
        if (Contacts.CanDirectlyAddToContacts(1))
            return true;
        // Nobody who is needed or working on a film is let go; if that leaves no one, hiring
        // stops.
        if (Contacts.Contacts.Where(worker => !IsNeeded(worker) && !worker.MovieWorkerModel.IsWorkingOnFilm).MinBy(worker => worker.Skill)
            is not { } leaving)
            return false;
        player.Click("ContactsTab");
        player.ScrollAndClick("AVATAR_" + Contacts.Contacts.ToList().IndexOf(leaving));
        player.Click("ActionButton");
        Assert.DoesNotContain(leaving, Contacts.Contacts);
        player.Click("ScoutTab");
        return true;
    }

    StaffInfoWidget? FindBestCard() => Cards().Where(card => IsNeeded(card.WorkerController!)).MaxBy(card => card.WorkerController!.Skill);

    List<StaffInfoWidget> Cards() => player.OpenMenu!.Object.GetAllInChildren<StaffInfoWidget>();

    /// <summary>
    /// Equals count as betters: an actor with skill 30 beside 50, 40 and 30 has three and is
    /// needed; a further 30 makes four, and he is not.
    /// </summary>
    bool IsNeeded(MovieWorkerController worker)
    {
        var trade = worker.MovieWorkerModel.PeopleType;
        var betters = Contacts.GetAllWorkersOfType(trade).Count(other => other != worker && other.Skill >= worker.Skill);
        return betters < (trade == eKinetraPeopleType.DIRECTOR ? 1 : ActorsNeeded);
    }
}

static class WorkerSkill
{
    extension(MovieWorkerController worker)
    {
        public int Skill => worker.Stats.GetBaseStatValue(eBaseStat.SKILL);

        // Skill 40 with a bonus of 25 gives 5000, ahead of skill 45 without one at 4500. It serves
        // for ranking, so it isn't divided by 100.
        public float TalentFor(eGenreStat genre) => worker.Skill * (100 + worker.Stats.GetGenrePerkBonus(genre));
    }
}
