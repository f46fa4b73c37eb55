/*
 * Answers what bonuses apply to a film's focus points, production cost and hype by passing each
 * question on to IBonusService. Callers hand in the zone a bonus is read for, or nothing where it
 * holds globally. No result is kept here, so every call asks afresh.
 */
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Films;

/// <summary>What helps a film on its set, and what everywhere.</summary>
public interface IFilmsBonusService
{
    int GetAdditionalFocusPointsBonus(FilmController film);

    int GetFilmProductionCostRawBonus(ZoneController? local);

    int GetThematicsLevelHypeRawBonus();

    int GetFilmDurationHypeRawBonus(ZoneController? local);

    int GetLocalBaseHypeRawBonus(ZoneController? local);

    int GetFilmResourceAmountsHypeRawBonus(ZoneController? generator);

    int GetGlobalBaseHypeRawBonus();
}

public sealed class FilmsBonusService(IBonusService bonuses) : IFilmsBonusService
{
    public int GetAdditionalFocusPointsBonus(FilmController film) => bonuses.GetFocusPointsBonus(film.Local);

    /// <summary>
    /// The one sum here: a zone bonus of 5 and a global one of 3 give 8. A null zone is passed on
    /// as it is.
    /// </summary>
    public int GetFilmProductionCostRawBonus(ZoneController? local) =>
        bonuses.GetFilmProductionRawBonus(local) + bonuses.GetFilmProductionGlobalRawBonus();

    public int GetThematicsLevelHypeRawBonus() => bonuses.GetThematicsLevelHypeRawBonus();

    public int GetFilmDurationHypeRawBonus(ZoneController? local) => bonuses.GetFilmDurationHypeRawBonus(local);

    public int GetLocalBaseHypeRawBonus(ZoneController? local) => bonuses.GetLocalBaseHypeRawBonus(local);

    public int GetFilmResourceAmountsHypeRawBonus(ZoneController? generator) => bonuses.GetFilmResourcesProductionHypeRawBonus(generator);

    public int GetGlobalBaseHypeRawBonus() => bonuses.GetGlobalBaseHypeRawBonus();
}
