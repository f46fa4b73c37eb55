/*
 * Gives each theme a random trend value and draws all of them anew when the interval has passed.
 * Initialize draws the first values, Load may then replace them with saved ones, and Tick watches
 * the clock. Load has to follow Initialize, which would wipe what was loaded.
 */
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Times;

namespace Orvanta.Kinetra.Modules.Trends;

/// <summary>How much each theme is in fashion. Fashions change by the server's clock; no film gains or loses by them.</summary>
public interface ITrendService
{
    IReadOnlyDictionary<eThematicType, float> Trends { get; }

    int LastTrendChangeTimestamp { get; }

    void Initialize();

    void Dispose();

    void Tick(float deltaTime);

    /// <summary>The saved fashions last for a whole interval from the start of the game.</summary>
    void Load(TrendServicePersistentModel saved);
}

public sealed class TrendService(ITimeService time, IThematicSystem thematics, TrendsSettings settings, Random random) : ITrendService
{
    readonly OrderedDictionary<eThematicType, float> trends = [];
    int nextChange;

    public IReadOnlyDictionary<eThematicType, float> Trends => trends;

    public int LastTrendChangeTimestamp { get; private set; }

    public void Initialize()
    {
        trends.Clear();
        Draw(thematics.Thematics.Keys);
    }

    public void Dispose() => trends.Clear();

    public void Tick(float deltaTime)
    {
        // The keys are copied because Draw writes to the dictionary while it goes through them.
        if (time.RealTime >= Waits.End(ref nextChange, time.RealTime, settings.trendsChangeTime))
            Draw([.. trends.Keys]);
    }

    public void Load(TrendServicePersistentModel saved)
    {
        // A missing or empty list leaves the values and the timestamp from Initialize.
        if (saved.trends is not [_, ..])
            return;
        // Themes that the save doesn't name keep the value just drawn.
        foreach (var trend in saved.trends)
            trends[(eThematicType)trend.thematicType] = trend.value;
        LastTrendChangeTimestamp = saved.lastTrendChangeTimestamp;
    }

    void Draw(IEnumerable<eThematicType> themes)
    {
        // Spreads the values evenly from the minimum up to the maximum: limits of 0.5 and 1.5 with
        // a random 0.25 give 0.75.
        foreach (var theme in themes)
            trends[theme] = settings.minTrendValue + (settings.maxTrendValue - settings.minTrendValue) * random.NextSingle();
        LastTrendChangeTimestamp = time.RealTime;
        nextChange = LastTrendChangeTimestamp + settings.trendsChangeTime;
    }
}
