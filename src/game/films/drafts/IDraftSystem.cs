using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Stats;

namespace Orvanta.Kinetra.Modules.Drafts;

/// <summary>Holds castings. It keeps the last regular one of actors, the last of directors, and the last that was bought.</summary>
public interface IDraftSystem
{
    DraftSettings Settings { get; }

    IReadOnlyDictionary<eDraftType, List<DraftModel>> LastGeneratedDrafts { get; }

    /// <summary>When the last casting came by itself, in seconds of the server's clock.</summary>
    int LastRefreshTime { get; }

    int RefreshTriesLeft { get; }

    int RenewTriesLeft { get; }

    void Initialize();

    void Dispose();

    /// <summary>A casting of the design that fits the studio's reputation.</summary>
    DraftModel GenerateDraft(
        eDraftType draftType, eKinetraPeopleType movieWorkerType, GuaranteedStatsSettings guaranteedStats, bool restartCooldown);

    /// <summary>A casting of one design, whose own type counts rather than <paramref name="draftType"/>. Empty for an unknown id.</summary>
    DraftModel GenerateDraft(
        string draftID, eDraftType draftType, eKinetraPeopleType movieWorkerType, GuaranteedStatsSettings guaranteedStats,
        bool restartCooldown);

    /// <summary>An empty draft when none with such candidates is kept.</summary>
    DraftModel GetLastGeneratedDraft(eDraftType draftType, eKinetraPeopleType movieWorkerType);

    void Load(DraftSystemPersistentModel? record);

    void UseRefreshTry();

    void UseRenewTry();

    void ResetTries();
}

public static class DraftSystemExtensions
{
    /// <summary>A regular casting without any promise.</summary>
    public static DraftModel GenerateRegularDraft(this IDraftSystem drafts, eKinetraPeopleType type, bool restartCooldown = false) =>
        drafts.GenerateDraft(eDraftType.REGULAR, type, GuaranteedStatsSettings.Default, restartCooldown);

    /// <summary>The regular casting that is kept, or a new one when nobody of it is left.</summary>
    public static DraftModel GetOrGenerateRegularDraft(this IDraftSystem drafts, eKinetraPeopleType type) =>
        drafts.GetLastGeneratedDraft(eDraftType.REGULAR, type) is { candidates.Count: > 0 } kept ? kept : drafts.GenerateRegularDraft(type);
}
