using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Films;

/// <summary>All that one film is made of: turns the player's focus points into units that the departments have to produce.</summary>
public sealed partial class FilmResourcesSubController(
    FilmController film,
    IFilmResourcesEventsListener listener,
    IFilmResourcesSystem system,
    FilmSettings settings,
    IZonesSystem zones)
{
    /// <summary>One for each department that stood when the film was planned, with or without points.</summary>
    public OrderedDictionary<eFilmResourceType, FilmResourceController> FilmResources { get; } = [];

    /// <summary>Those that the player has put points into.</summary>
    public IEnumerable<FilmResourceController> Invested => FilmResources.Values.Where(resource => resource.Model.PointsInvested > 0);

    public int TotalPointsAssigned => GetTotalPointsAssigned();

    /// <summary>Units of all resources together.</summary>
    public int TotalProductionAmount => FilmResources.Values.Sum(resource => resource.Model.TotalGoalProductAmount);

    /// <summary>Money for the units, fixed when production starts.</summary>
    public float ProductionCost { get; set; }

    public void Initialize()
    {
        foreach (var type in system.GetFilmResourcesAvailableForProduction())
            AddFilmResource(system.Create(type, 0, 0, film.ID));
    }

    public void Dispose()
    {
        FilmResources.Clear();
        ProductionCost = 0;
    }

    /// <summary>Replaces the one of its type, unless it brings more points than the film has left.</summary>
    public void AddFilmResource(FilmResourceController resource)
    {
        if (resource.Model.PointsInvested > film.RemainingFocusPoints)
            return;
        FilmResources[resource.Type] = resource;
        resource.BindListener(this);
        UpdateProductionTime();
    }

    /// <param name="type">One that the film has.</param>
    /// <param name="pointsInvested">All that the resource is to have, not what is added.</param>
    public void InvestPointsInFilmResource(eFilmResourceType type, int pointsInvested)
    {
        if (!FilmResources.TryGetValue(type, out var resource))
        {
            Debug.LogError($"#Film# Trying to invest points in resource {type}. It's not available for production");
            return;
        }
        var points = Math.Clamp(pointsInvested, 0, Math.Max(0, resource.Model.MaxInvestedPointsAllowed));
        resource.Model.SetPointsInvested(points);
        resource.Model.SetGoalAmount(system.GetTotalAmountToProduce(type, points));
        foreach (var each in FilmResources.Values)
            each.Model.SetSpreadGoalAmount(GetResourceSpreadPoints(each));
        UpdateProductionTime();
    }

    public void ResetPoints()
    {
        foreach (var resource in FilmResources.Values)
        {
            resource.Model.SetPointsInvested(0);
            resource.Model.SetGoalAmount(0);
            resource.Model.SetCurrentAmount(0);
            resource.Model.SetSpreadGoalAmount(0);
        }
    }

    /// <summary>Gives equal shares to the departments where no builder is in the way; the remainder stays free.</summary>
    public void SpreadPoints()
    {
        var open = FilmResources.Keys.Where(type => zones.FindFirstGenerator(type) is { IsBuilding: false }).ToList();
        foreach (var type in open)
            InvestPointsInFilmResource(type, film.MaxFocusPointsAllowed / open.Count);
    }

    public void UpdateMaxFocusPointsAllowed(int maxFocusPointsAllowed)
    {
        foreach (var resource in FilmResources.Values)
        {
            resource.UpdateMaxFocusPointsAllowed(maxFocusPointsAllowed);
            if (resource.Model.PointsInvested > maxFocusPointsAllowed)
                InvestPointsInFilmResource(resource.Type, maxFocusPointsAllowed);
        }
    }

    public int GetTotalPointsAssigned() => FilmResources.Values.Sum(resource => resource.Model.PointsInvested);

    public float GetFilmResourcesProductionCost() =>
        FilmResources.Values.Sum(resource => system.GetTotalProductionCost(resource.Type, resource.Model.TotalGoalProductAmount))
        * settings.GetDepartmentCostMultiplier(FilmResources.Count);

    public List<ResourceGeneratorZoneController> GetGeneratorsForType(eFilmResourceType type) => zones.FindGenerators(type);

    public void Load(FilmPersistentModel filmData, int filmId)
    {
        foreach (var saved in filmData.filmResources.Where(saved => saved.pointsInvested > 0))
        {
            var resource = system.Create(saved.type, saved.pointsInvested, saved.goalAmount, filmId);
            resource.LoadPersistentData(saved, filmId);
            AddFilmResource(resource);
        }
        var savedCost = filmData.filmResourceProductionCost;
        ProductionCost = savedCost == FilmPersistentModel.UnknownCost ? GetFilmResourcesProductionCost() : savedCost;
        UpdateProductionProgress();
    }

    /// <summary>Departments that work on the same film each take on a share of the others' units.</summary>
    int GetResourceSpreadPoints(FilmResourceController resource)
    {
        if (resource.Model.PointsInvested < 1)
            return 0;
        var others = Invested.Where(other => other != resource).ToList();
        var share = settings.GetResourcePointSpreadMultiplier(others.Count);
        return others.Sum(other => (int)MathF.Ceiling(share * other.Model.BaseGoalProductAmount));
    }
}
