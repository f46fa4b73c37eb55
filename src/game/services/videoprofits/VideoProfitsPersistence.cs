namespace Orvanta.Kinetra.Modules.VideoProfits;

public sealed class VideoProfitsPersistentModel
{
    public int dailyWatches;

    /// <summary>In seconds.</summary>
    public float remainingTime;

    /// <inheritdoc cref="IVideoProfitsService.CountedDay"/>
    public int dayOfYear;

    public bool bonusClaimed;
}

public interface IVideoProfitsPersistenceService
{
    VideoProfitsPersistentModel GeneratePersistentModel();

    void LoadPersistentModel(VideoProfitsPersistentModel? model);
}

public sealed class VideoProfitsPersistenceService(IVideoProfitsService profits) : IVideoProfitsPersistenceService
{
    /// <summary>Saves the day that was counted, not today: or playing past midnight would use up the new day's bonus as well.</summary>
    public VideoProfitsPersistentModel GeneratePersistentModel() => new()
    {
        dailyWatches = profits.CurrentDailyWatches,
        remainingTime = profits.RemainingTime,
        dayOfYear = profits.CountedDay,
        bonusClaimed = profits.IsDailyBonusClaimed,
    };

    public void LoadPersistentModel(VideoProfitsPersistentModel? model) => profits.Load(model);
}
