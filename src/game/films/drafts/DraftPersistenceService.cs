/*
 * Turns the castings that IDraftSystem holds into a record for a save, and hands such a record
 * back to it. Writing flattens the lists of both types into one, since each design knows its own
 * type. Reading is left to DraftSystem.Load, which sorts the castings by type again.
 */
using Orvanta.Kinetra.Modules.MovieWorkers;

namespace Orvanta.Kinetra.Modules.Drafts;

/// <summary>A casting in a save.</summary>
public sealed class DraftPersistentModel
{
    public string id = "";
    public int generatedTimestamp;
    public List<MovieWorkerPersistentModel> candidates = [];
}

/// <summary>The castings' block of a save.</summary>
public sealed class DraftSystemPersistentModel
{
    /// <summary>
    /// When this is null, Load ignores the whole record, the refresh time and the tries included.
    /// </summary>
    public List<DraftPersistentModel>? drafts = [];
    public int lastRefreshTime;

    /// <summary>The tries that are left, despite the names, which saves rely on.</summary>
    public int refreshTriesUsed, renewTriesUsed;
}

public interface IDraftPersistenceService
{
    DraftSystemPersistentModel GeneratePersistentData();

    void LoadPersistentData(DraftSystemPersistentModel? record);
}

public sealed class DraftPersistenceService(IDraftSystem drafts) : IDraftPersistenceService
{
    public DraftSystemPersistentModel GeneratePersistentData() => new()
    {
        drafts =
        [
            .. from draft in drafts.LastGeneratedDrafts.Values.SelectMany(ofType => ofType)
               where draft.candidates.Count > 0
               select new DraftPersistentModel
               {
                   // The design can't be null here: DraftSystem keeps only castings made with one.
                   id = draft.staticModel!.id,
                   generatedTimestamp = draft.generatedTimeStamp,
                   candidates = draft.candidates.ConvertAll(candidate => candidate.GeneratePersistentData()),
               },
        ],
        lastRefreshTime = drafts.LastRefreshTime,
        refreshTriesUsed = drafts.RefreshTriesLeft,
        renewTriesUsed = drafts.RenewTriesLeft,
    };

    public void LoadPersistentData(DraftSystemPersistentModel? record) => drafts.Load(record);
}
