/*
 * Draws the candidates of castings, keeps the latest castings by type and counts the tries and the
 * cooldown. GenerateDraft finds a design by reputation or id, DrawCandidates makes the workers one
 * by one, and Keep files the result in the shared dictionary, which the next draw reads to avoid
 * repeated names and faces. Load goes through Keep as well, so saved castings follow the same
 * rules of replacement. Reputation and Contacts are injected as properties and must be set before
 * anything is drawn.
 */
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Reputation;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Times;

namespace Orvanta.Kinetra.Modules.Drafts;

public sealed class DraftSystem(DraftSettings settings, IDraftStaticModelsService designs, ITimeService time, IMovieWorkersSystem workers)
    : IDraftSystem
{
    /// <summary>
    /// Both types have their list from the start, so indexing by type finds one; lists are emptied,
    /// not removed.
    /// </summary>
    readonly Dictionary<eDraftType, List<DraftModel>> kept = new() { [eDraftType.REGULAR] = [], [eDraftType.PREMIUM] = [] };
    int lastRefreshTime;

    public DraftSettings Settings => settings;

    public IReadOnlyDictionary<eDraftType, List<DraftModel>> LastGeneratedDrafts => kept;

    /// <summary>
    /// The field goes by ref, so reading this property can change it.
    /// </summary>
    public int LastRefreshTime => Waits.Start(ref lastRefreshTime, time.RealTime);

    public int RefreshTriesLeft { get; private set; }

    public int RenewTriesLeft { get; private set; }

    [Inject]
    IReputationService Reputation { get; set; } = null!;

    [Inject]
    IContactListService Contacts { get; set; } = null!;

    public void Initialize() => Forget();

    public void Dispose() => Forget();

    public DraftModel GenerateDraft(
        eDraftType draftType, eKinetraPeopleType movieWorkerType, GuaranteedStatsSettings guaranteedStats, bool restartCooldown) =>
        GenerateDraft(FindDesignID(draftType), draftType, movieWorkerType, guaranteedStats, restartCooldown);

    public DraftModel GenerateDraft(
        string draftID, eDraftType draftType, eKinetraPeopleType movieWorkerType, GuaranteedStatsSettings guaranteedStats,
        bool restartCooldown)
    {
        // Done before the design is looked up, so the cooldown restarts even when the id is
        // unknown and the casting comes back empty.
        if (restartCooldown)
            lastRefreshTime = time.RealTime;
        if (FindDesign(draftID) is not { } design)
            return new DraftModel();
        // DrawCandidates is lazy and runs only inside Keep, before the older casting is replaced,
        // so those older candidates still count as known.
        return Keep(design, DrawCandidates(design, movieWorkerType, guaranteedStats), time.RealTime);
    }

    public DraftModel GetLastGeneratedDraft(eDraftType draftType, eKinetraPeopleType movieWorkerType) =>
        kept[draftType].Find(draft => draft.Offers(movieWorkerType)) ?? new DraftModel();

    public void Load(DraftSystemPersistentModel? record)
    {
        if (record?.drafts is null)
            return;
        // A casting whose design is gone is skipped with a warning, and workers that can't be
        // created drop out. Of two castings for the same place the later one wins.
        foreach (var saved in record.drafts)
            if (FindDesign(saved.id) is { } design)
                Keep(design, saved.candidates.Select(workers.CreateMovieWorker).OfType<MovieWorkerController>(), saved.generatedTimestamp);
        lastRefreshTime = record.lastRefreshTime;
        RefreshTriesLeft = record.refreshTriesUsed;
        RenewTriesLeft = record.renewTriesUsed;
    }

    public void UseRefreshTry() => RefreshTriesLeft = Math.Max(0, RefreshTriesLeft - 1);

    public void UseRenewTry() => RenewTriesLeft = Math.Max(0, RenewTriesLeft - 1);

    public void ResetTries() => (RefreshTriesLeft, RenewTriesLeft) = (settings.refreshButtonTries, settings.renewButtonTries);

    /// <summary>The design whose band holds the reputation, or else the last one that the studio has outgrown.</summary>
    string FindDesignID(eDraftType type)
    {
        var reputation = Reputation.Amount;
        var ofType = designs.Drafts.Values.Where(design => design.type == type).ToList();
        // The upper bound is exclusive: with bands 0 to 10 and 10 to 50, a reputation of 10 fits
        // only the second.
        var fitting = ofType.Find(design => design.minReputation <= reputation && reputation < design.maxReputation);
        // With the same bands a reputation of 70 fits neither, and FindLast picks the second. The
        // order of the designs therefore matters.
        return (fitting ?? ofType.FindLast(design => reputation >= design.maxReputation))?.id ?? "";
    }

    DraftStaticModel? FindDesign(string id)
    {
        if (designs.Drafts.TryGetValue(id, out var design))
            return design;
        Debug.LogWarning($"#Drafts# There is no draft \"{id}\".");
        return null;
    }

    IEnumerable<MovieWorkerController> DrawCandidates(DraftStaticModel design, eKinetraPeopleType type, GuaranteedStatsSettings guaranteed)
    {
        // Seeds only the draw of rarities; the same clock time gives the same sequence.
        var luck = new Random(time.RealTime);
        var waiting = kept.Values.SelectMany(drafts => drafts).SelectMany(draft => draft.candidates);
        var known = Contacts.Contacts.Concat(waiting).ToList();
        // A first name is taken per gender, a surname for everybody.
        var knownNames = known.Select(worker => (worker.MovieWorkerModel.gender, worker.MovieWorkerModel.nameId)).ToHashSet();
        var knownSurnames = known.Select(worker => worker.MovieWorkerModel.surnameId).ToHashSet();
        // For a regular casting these are the candidates who stay on offer beside the new ones;
        // the casting about to be replaced is left out.
        var sideBySide = FacesOf(kept[design.type].Where(draft => !draft.Offers(type)).SelectMany(draft => draft.candidates));
        var (contacts, seen) = (FacesOf(Contacts.Contacts), FacesOf(known).ConvertAll(face => face.Features));
        // Counts places rather than people: a place stays empty when no rarity is drawn or no
        // worker can be made.
        for (var left = type == eKinetraPeopleType.ACTOR ? design.actorsAmount : design.directorsAmount; left > 0; left--)
        {
            if (DrawRarity(design.raritiesDistribution, luck) is { } rarity
                && workers.GenerateRandomMovieWorker(rarity, type, guaranteed) is { } worker)
            {
                worker.MovieWorkerModel.SetIsPremium(design.type == eDraftType.PREMIUM);
                worker.UpdateHiringCost();
                worker.ChooseVisualId(RankByLikeness);
                // Added once the looks are chosen, so that the next candidate is compared with
                // this one too.
                sideBySide.AddRange(FacesOf([worker]));
                var model = worker.MovieWorkerModel;
                // Add is both the test and the reservation: it returns true only for a name not
                // yet in the set, and enters it at once.
                model.nameId = FindFree(model.nameId, MovieWorkerModel.MAX_NAMES, id => knownNames.Add((model.gender, id)));
                model.surnameId = FindFree(model.surnameId, MovieWorkerModel.MAX_SURNAMES, knownSurnames.Add);
                yield return worker;
            }
            // Outside the condition, so an empty place uses up its guaranteed stat as well.
            guaranteed.PopGuaranteedStat();
        }

        // Nobody should pass for a sibling of a contact or of another candidate. Among very many contacts somebody has to: then it is none
        // of the candidates, and rather for the clothes than for the face.
        (int, int, int) RankByLikeness(Face face)
        {
            // Tuples compare item by item. Likeness 4 to a contact and 2 to a candidate gives (4,
            // 2, ..), the reverse (4, 4, ..), so the second item settles the tie.
            var toCandidates = GetLikeness(face, sideBySide);
            return (Math.Max(toCandidates, GetLikeness(face, contacts)), toCandidates, GetLikeness(face.Features, seen));
        }
    }

    static List<Face> FacesOf(IEnumerable<MovieWorkerController> workers) => [.. workers.Select(worker => worker.Face).OfType<Face>()];

    /// <summary>To whoever is most alike. One thing in common counts as little as none.</summary>
    static int GetLikeness(Face face, List<Face> others) => others.Select(face.GetLikeness).Append(1).Max();

    /// <summary>The number that was drawn, or the next one that is free; any if none is.</summary>
    static int FindFree(int drawn, int most, Func<int, bool> isFree)
    {
        // Numbers run from 1 to most and wrap around: with most 3 and 2 drawn, it tests 2, 3 and
        // 1, then gives up and returns 1.
        for (var tries = 1; !isFree(drawn) && tries < most; tries++)
            drawn = drawn % most + 1;
        return drawn;
    }

    /// <summary>Null, so that nobody comes, in the share that the chances leave to a hundred.</summary>
    static eRarityStat? DrawRarity(float[] chances, Random luck)
    {
        var drawn = (float)(luck.NextDouble() * 100);
        var sum = 0f;
        // Adds up from the rarest. With chances 70, 20 and 5, a draw of 12 passes 5 but is below
        // 25, which gives BEGINNER + 1; from 95 on nobody comes.
        for (var i = chances.Length - 1; i >= 0; i--)
        {
            sum += chances[i];
            if (drawn < sum)
                return eRarityStat.BEGINNER + i;
        }
        return null;
    }

    DraftModel Keep(DraftStaticModel design, IEnumerable<MovieWorkerController> candidates, int timestamp)
    {
        var draft = new DraftModel(design);
        // This runs the lazy draw, so it must come before the kept lists are changed.
        draft.candidates.AddRange(candidates);
        draft.SetTimestamp(timestamp);
        // A casting without candidates is returned but not filed, and the older one stays.
        if (draft.candidates is not [var first, ..])
            return draft;

        var drafts = kept[design.type];
        // Premium castings share one place, whoever they offer, while regular ones are replaced
        // only by those for the same kind of people.
        if (design.type == eDraftType.PREMIUM)
            drafts.Clear();
        if (drafts.FindIndex(older => older.Offers(first.MovieWorkerModel.PeopleType)) is >= 0 and var place)
            drafts[place] = draft;
        else
            drafts.Add(draft);
        return draft;
    }

    void Forget()
    {
        foreach (var drafts in kept.Values)
            drafts.Clear();
    }
}
