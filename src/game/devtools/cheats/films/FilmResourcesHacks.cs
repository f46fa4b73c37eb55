/*
 * Orders go through the film resources system, which also picks the one to be worked on next.
 */
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>Orders script pages that belong to no film, writes them, and lists all that is on order.</summary>
public sealed class FilmResourcesHacks : Hacks
{
    [Inject]
    IFilmResourcesSystem Resources { get; set; } = null!;

    /// <summary>
    /// The order needs five pages, and ProduceScriptResource adds one per click, so five clicks on
    /// the same order bring it from 0/5 to 5/5.
    /// </summary>
    public void RegisterScriptResource() =>
        Resources.Register(Resources.Create(eFilmResourceType.SCRIPT, pointsInvested: 1, goalAmountToProduce: 5, FilmModel.NoFilm));

    public void LogFilmResourcesInfo()
    {
        foreach (var order in Resources.FilmResourcesToProduce.Values.SelectMany(orders => orders).Select(order => order.Model))
        {
            Log.Info($"#FILMRESOURCES# Resource of type {order.Type}: {order.CurrentProductAmount}/{order.TotalGoalProductAmount}."
                + $" LastProduce: {order.LastProducedTimestamp}");
        }
    }

    /// <summary>
    /// Does nothing when no script order is up for production.
    /// </summary>
    public void ProduceScriptResource() => Resources.GetFilmResourceForNextProduction(eFilmResourceType.SCRIPT)?.AddProductAmount(1);
}
