/*
 * Judges a finished film and carries out its release. Quality is the sum of three parts, for the
 * studio, the focus points and the crew, each capped at a share of the film's quality objective;
 * the notation is that sum measured against the objective. ReleaseFilm takes earnings data with
 * the notation already worked out, adds the reputation, and tells the listener before and after
 * the film leaves production. Apart from that method, the code only reads and calculates.
 */
using Orvanta.Cities;
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.Cities;
using Orvanta.Kinetra.Modules.FilmEarnings;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.Reputation;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Kinetra.Modules.FilmRelease;

/// <inheritdoc/>
public sealed class FilmReleaseService(
    IFilmsSystem films,
    IThematicSystem thematics,
    FilmReleaseSettings settings,
    IReputationService reputation,
    IBonusService bonuses,
    ICitySystem cities,
    IFilmReleaseEventsListener listener) : IFilmReleaseService
{
    const float Percent = .01f;
    const int BestNotation = 10;

    /// <summary>From this notation on, great performances add to the studio's fame.</summary>
    const int AcclaimedNotation = 7;

    /// <summary>The perk that counts in each place of the cast.</summary>
    static readonly eActorPerkStat[] rolePerks = [eActorPerkStat.MAINROLE, eActorPerkStat.VILLAIN, eActorPerkStat.AUXILIARY];

    public void Initialize() { }

    public void Dispose() { }

    public bool IsAnyFilmReadyForRelease() => films.FilmsInProduction.Values.Any(film => film.HasFinishedProduction);

    public void ReleaseFilm(FilmEarningsData earningsData)
    {
        var film = earningsData.film;
        // A second call for the same film ends here, so it is neither paid nor credited with
        // reputation twice.
        if (!films.FilmsInProduction.ContainsKey(film.ID))
            return;

        film.Local!.ZoneThematicSet.UnloadThematicVisuals();
        film.Local.HideLocalReadyWidget();
        film.UnbindFilmReferences();
        film.SendEventToMovieWorkers(CrewEvents.FilmReleased);
        AddReputation(film, earningsData.criticsNotation);
        // Must come before the removal: removing a film saves the game, and that save has to hold
        // the takings but not the film.
        listener.OnFilmReleased(earningsData);
        films.RemoveFilmFromProduction(film);
        listener.OnReleaseCompleted();
    }

    /// <summary>
    /// The cap is a share of the objective, rounded down: 0.3 of 55 is 16.5, which gives 16.
    /// </summary>
    public int GetMaxStudioQualityValue(int qualityObjective) => (int)(settings.studioQualityCap * qualityObjective);

    public int GetStudioQualityValue(FilmController film)
    {
        var scenery = thematics.Thematics[film.MainThematic].TotalQualityBonus;
        var sum = bonuses.GetStudioQualityBaseValue(film.Local) + settings.studioQualityBaseValue + scenery;
        // The global bonus is a fraction: a sum of 30 with a bonus of 0.5 makes 45, which the cap
        // may then cut.
        return Cap(sum * (1 + bonuses.GetStudioQualityGlobalBonus()), GetMaxStudioQualityValue(film.GetQualityObjective()));
    }

    public int GetMaxMovieWorkersQualityValue(int qualityObjective) => (int)(settings.movieWorkersQualityCap * qualityObjective);

    public int GetMovieWorkersQualityValue(FilmController film)
    {
        var (director, cast) = (film.Director!.Stats, film.Actors.ToList());
        var charisma = director.GetDirectorPerkBonus(eDirectorPerkStat.CHARISMA);
        var total = GetPerformance(director, director.GetGenrePerkBonus(film.Genre));
        // An actor's index in the cast is the role, so the order of film.Actors decides which role
        // perk counts. The director's charisma is added for each actor, but not for the director.
        foreach (var (role, actor) in cast.Select(actor => actor.Stats).Index())
        {
            var position = GetActorPerkMultiplier(actor, role, cast.Count);
            total += GetPerformance(actor, position + (charisma + actor.GetGenrePerkBonus(film.Genre)));
        }

        return Math.Clamp(total, 0, GetMaxMovieWorkersQualityValue(film.GetQualityObjective()));
    }

    public int GetMaxFocusPointsQualityValue(int qualityObjective) => (int)(settings.focusPointsDistributionCap * qualityObjective);

    public int GetFocusPointsQualityValue(FilmController film) =>
        Cap(GetResourcePointsScore(film), GetMaxFocusPointsQualityValue(film.GetQualityObjective()));

    public int GetFilmQuality(FilmController film) =>
        GetStudioQualityValue(film) + GetFocusPointsQualityValue(film) + GetMovieWorkersQualityValue(film);

    /// <summary>
    /// Rounded down to whole points: 45 of 60 is 0.75, hence 7. An objective of 0 or less gives 0
    /// instead of a division by zero.
    /// </summary>
    public int GetCriticsNotation(int filmQuality, int qualityObjective) =>
        qualityObjective > 0 ? (int)MathF.Floor((float)filmQuality / qualityObjective * BestNotation) : 0;

    /// <summary>
    /// Cuts off fractions after clamping. Math.Clamp throws if the maximum is negative, so the caps
    /// and objectives must not be.
    /// </summary>
    static int Cap(float value, int maximum) => (int)Math.Clamp(value, 0, maximum);

    /// <summary>
    /// The bonus is in percentage points: 25 on a skill of 50 is 62.5, which gives 62.
    /// </summary>
    static int GetPerformance(PeopleStatsSubController worker, float bonusPercent) =>
        (int)((1 + bonusPercent * Percent) * worker.GetBaseStatValue(eBaseStat.SKILL));

    /// <summary>Counted as a percentage although it is a fraction already; the formulas of these perks make up for that.</summary>
    static float GetActorPerkMultiplier(PeopleStatsSubController actor, int role, int castSize)
    {
        // An actor alone in the cast is judged by SOLIST, one among several by SOCIABLE, never by
        // both.
        var company = Percent * actor.GetActorPerkBonus(castSize == 1 ? eActorPerkStat.SOLIST : eActorPerkStat.SOCIABLE);
        // There are perks for three places; from the fourth actor on, only the company perk
        // counts.
        return role < rolePerks.Length ? company + Percent * actor.GetActorPerkBonus(rolePerks[role]) : company;
    }

    float GetResourcePointsScore(FilmController film)
    {
        var score = 0f;
        foreach (var resource in film.Resources.FilmResources.Values)
            score += GetScore(resource, film.Genre) + (GetScore(resource, film.MainThematic) + GetScore(resource, film.SubThematic));
        return score;
    }

    /// <summary>What the points on a resource are worth for a genre or a theme; nothing for one that its design doesn't name.</summary>
    float GetScore<T>(FilmResourceController resource, T genreOrTheme) where T : struct, Enum
    {
        // The enum's zero value scores nothing, and the design isn't searched for it.
        if (genreOrTheme.Equals(default(T)))
            return 0;

        var design = resource.Model.staticModel;
        // IndexOf gives -1 for a name that isn't listed, and ElementAtOrDefault turns an index
        // outside the multipliers into 0. With a multiplier of 1.5, a base value of 2 and 10
        // points, the score is 30.
        var multiplier = design.qualityMultipliers.ElementAtOrDefault(Array.IndexOf(design.genresRelationIds, genreOrTheme.ToString()));
        return multiplier * (settings.filmResourceBasePointValue * resource.Model.PointsInvested);
    }

    void AddReputation(FilmController film, int notation)
    {
        // Both bonuses are fractions on top of 1: 0.25 and 0.25 make 1.5, so a base of 50 becomes
        // 75.
        var factor = bonuses.GetReputationBonus() + (GetInterpretReputationBonus(film, notation) + 1);
        // Raised to 0 at least, since a negative number has no meaningful value as uint.
        reputation.AddAmount((uint)Math.Max(0, factor * GetBaseReputation(film.LengthType, notation)));
    }

    /// <summary>
    /// Below 7 the perk counts for nothing; from 7 on, the perks of all actors are added up.
    /// </summary>
    static float GetInterpretReputationBonus(FilmController film, int notation) =>
        notation < AcclaimedNotation ? 0 : film.Actors.Sum(actor => actor.Stats.GetActorPerkBonus(eActorPerkStat.INTERPRET));

    int GetBaseReputation(eFilmLengthType length, int notation)
    {
        // Needs a loaded city; without one this throws.
        var city = (KinetraCityStaticModel)cities.CurrentLoadedCity!.Model.staticModel;
        var table = length switch
        {
            eFilmLengthType.CLIP => city.baseReputationClip,
            eFilmLengthType.SHORT => city.baseReputationShort,
            eFilmLengthType.REGULAR => city.baseReputationRegular,
            eFilmLengthType.LONG => city.baseReputationLong,
            eFilmLengthType.AAA => city.baseReputationAAA,
            eFilmLengthType.UNKNOWN => null,
        };
        // Notations 0 and 1 both read the first entry and 10 reads the tenth, so each table needs
        // ten entries.
        if (table is not null)
            return table[Math.Clamp(notation, 1, BestNotation) - 1];

        // Reached for UNKNOWN or a city without that table. The film then earns no reputation, but
        // the release goes on.
        Debug.LogError($"Could not find base reputation for length {length} in KinetraCityStaticModel");
        return 0;
    }
}
