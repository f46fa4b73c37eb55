using Orvanta.Kinetra.Modules.FilmResources;

namespace Orvanta.Kinetra.Modules.Films;

/// <summary>All that one film is made of.</summary>
public sealed class FilmResourcesSubController
{
    public OrderedDictionary<eFilmResourceType, FilmResourceController> FilmResources { get; } = [];

    /// <summary>0 to 1, of all units together.</summary>
    public float ProductionProgress
    {
        get
        {
            var needed = FilmResources.Values.Sum(resource => resource.Model.TotalGoalProductAmount);
            return needed == 0 ? 1 : (float)FilmResources.Values.Sum(resource => resource.Model.CurrentProductAmount) / needed;
        }
    }
}
