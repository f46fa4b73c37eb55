using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Away;

/// <summary>Has the departments work on all films in production for a stretch of time, without playing it unit by unit.</summary>
public sealed class FilmRecordingSimulator(IFilmsSystem films, IFilmResourcesSystem departments, IZonesSystem zones)
{
    public void Simulate(int seconds)
    {
        var unfinished = films.FilmsInProduction.Values
            .SelectMany(film => film.Resources.FilmResources.Values)
            .Where(resource => !resource.IsFullyProduced)
            .ToLookup(resource => resource.Type);
        foreach (var queue in unfinished.Where(queue => zones.FindGenerators(queue.Key).Count > 0))
        {
            FilmResourceController[] leastLeftFirst = [.. queue.OrderBy(resource => resource.Model.LeftToProduce)];
            Share(leastLeftFirst, leastLeftFirst.Length, seconds);
        }

        foreach (var film in films.FilmsInProduction.Values)
        {
            film.SetState(film.Resources.IsFilmResourcesProductionFinished() ? eFilmState.RELEASE_READY : eFilmState.RECORDING);
            film.Resources.UpdateProductionProgress();
            film.Resources.UpdateProductionTime();
            if (film.IsRecording)
                film.Local!.ShowFilmInProcessWidget();
        }
    }

    /// <summary>Each film gets an equal share of one department's time. The first to be served leaves its share to the others.</summary>
    /// <param name="queue">Resources of one type, the one with the least left to produce first.</param>
    /// <param name="ways">How many films the department serves in turn during this time.</param>
    void Share(ReadOnlySpan<FilmResourceController> queue, int ways, float duration)
    {
        var type = queue[0].Type;
        var unitTime = departments.GetTotalProductionTime(type, 1, FilmModel.NoFilm);
        var share = 1f / ways;
        var amount = unitTime == 0 ? int.MaxValue : (int)MathF.Round(departments.GetAmountProducedForTime(type, share * duration));

        foreach (var resource in queue)
        {
            var left = Math.Max(0, resource.Model.LeftToProduce);
            resource.AddProductAmount(amount);
            if (amount < left)
                continue;
            if (queue.Length == 1)
                return;

            // The time of a unit includes the wait for the other films, so this estimate can exceed the time there was.
            var untilServed = Math.Min(unitTime * left / share, duration);
            Share(queue[1..], queue.Length, untilServed);
            if (untilServed < duration)
                Share(queue[1..], queue.Length - 1, duration - untilServed);
            return;
        }
    }
}
