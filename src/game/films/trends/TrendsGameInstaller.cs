/*
 * Registers the trend services and turns trends into their saved form and back.
 */
using Autofac;
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Trends;

public sealed class TrendsGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<ITrendService, TrendService>();
        builder.BindSingle<ITrendPersistenceService, TrendPersistenceService>();
    }
}

public interface ITrendPersistenceService
{
    TrendServicePersistentModel GeneratePersistentData();

    void LoadPersistentData(TrendServicePersistentModel? saved);
}

public sealed class TrendPersistenceService(ITrendService service) : ITrendPersistenceService
{
    /// <summary>
    /// Themes are stored as the numbers of eThematicType, which TrendService.Load casts back, so
    /// those numbers must stay the same between versions.
    /// </summary>
    public TrendServicePersistentModel GeneratePersistentData() => new()
    {
        trends = [.. service.Trends.Select(trend => new TrendPersistentModel { thematicType = (int)trend.Key, value = trend.Value })],
        lastTrendChangeTimestamp = service.LastTrendChangeTimestamp,
    };

    /// <summary>
    /// Without a save the trends drawn by Initialize remain.
    /// </summary>
    public void LoadPersistentData(TrendServicePersistentModel? saved)
    {
        if (saved is not null)
            service.Load(saved);
    }
}
