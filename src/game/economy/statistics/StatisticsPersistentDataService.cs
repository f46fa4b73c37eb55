/*
 * Carries the statistics record between StatisticsSystem and the game's persistent model.
 * References are handed over as they are; StatisticsSystem makes the copies.
 */
using Orvanta.Kinetra.Game;
using Orvanta.Saves;

namespace Orvanta.Kinetra.Modules.Statistics;

/// <summary>Where statistics come from and go to.</summary>
public interface IStatisticsPersistentDataService
{
    StatisticsSaveModel LoadStatisticsPersistenceData();

    void SaveStatisticsPersistentData(StatisticsSaveModel saveModel);
}

/// <summary>Keeps the statistics in the studio's save.</summary>
public sealed class StatisticsPersistentDataService : IStatisticsPersistentDataService
{
    [Inject]
    IKinetraSaveService SaveService { get; set; } = null!;

    GamePersistentModel? Save => SaveService.GetPersistentModel<GamePersistentModel>();

    /// <summary>
    /// A missing model and a missing record both give an empty record, so the caller needs no null
    /// check.
    /// </summary>
    public StatisticsSaveModel LoadStatisticsPersistenceData() => Save?.statistics ?? new StatisticsSaveModel();

    /// <summary>
    /// Only puts the record into the model and asks for no save; without a model the assignment is
    /// skipped.
    /// </summary>
    public void SaveStatisticsPersistentData(StatisticsSaveModel saveModel) => Save?.statistics = saveModel;
}
