/*
 * Hands the questions about stat and hiring cost bonuses straight to the general bonus service.
 * Nothing is cached here, so each call gets that service's present answer.
 */
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.Modules.MovieWorkers;

/// <summary>What helps directors and actors.</summary>
public interface IMovieWorkerBonusService
{
    float GetStatBonusForMovieWorker(eKinetraPeopleType peopleType);

    float GetMovieWorkerHiringCostBonus();
}

public sealed class MovieWorkerBonusService(IBonusService bonuses) : IMovieWorkerBonusService
{
    public float GetStatBonusForMovieWorker(eKinetraPeopleType peopleType) => bonuses.GetStatBonusForMovieWorker(peopleType);

    public float GetMovieWorkerHiringCostBonus() => bonuses.GetMovieWorkerHiringCostBonus();
}
