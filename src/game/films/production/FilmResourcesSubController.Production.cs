using Orvanta.Kinetra.Modules.FilmResources;

namespace Orvanta.Kinetra.Modules.Films;

/// <content>How far the departments are. They work side by side, so the slowest one sets the film's time.</content>
partial class FilmResourcesSubController : IFilmResourcesEventsListener
{
    (eFilmResourceType Type, float Seconds) slowest;

    /// <summary>What the slowest department has begun last, for whichever film.</summary>
    FilmResourceController? inSlowestDepartment;

    /// <summary>0 to 1, of all units together.</summary>
    public float ProductionProgress { get; private set; }

    /// <summary>Whole seconds; they count down within a unit as well, and reach 0 with the last one.</summary>
    public int RemainingTime
    {
        get
        {
            var spentOnUnit = inSlowestDepartment is { IsProducing: true } resource ? resource.CurrentProductionTime : 0;
            return Math.Max(IsFilmResourcesProductionFinished() ? 0 : 1, (int)MathF.Ceiling(slowest.Seconds) - spentOnUnit);
        }
    }

    /// <summary>Seconds for all units, from the first one on.</summary>
    public float GetTotalResourcesCreationTime() => FindSlowest(resource => resource.TotalGoalProductAmount).Seconds;

    public void UpdateProductionTime() => slowest = FindSlowest(resource => resource.LeftToProduce);

    public void UpdateProductionProgress()
    {
        var needed = Invested.Sum(resource => resource.Model.TotalGoalProductAmount);
        ProductionProgress = needed == 0 ? 0 : (float)Invested.Sum(resource => resource.Model.CurrentProductAmount) / needed;
    }

    public void RegisterFilmResourcesForProduction()
    {
        foreach (var resource in Invested)
            system.Register(resource);
    }

    /// <summary>The departments look through their queues in every frame, and would keep every film ever made.</summary>
    public void UnregisterFilmResources()
    {
        foreach (var resource in Invested)
            system.Unregister(resource);
    }

    public void FinishProduction()
    {
        foreach (var resource in FilmResources.Values)
        {
            var amount = resource.Model.TotalGoalProductAmount;
            resource.AddProductAmount(amount);
            resource.FinishProduction(amount);
        }
    }

    /// <remarks>Asked in every frame, so this allocates nothing.</remarks>
    public bool IsFilmResourcesProductionFinished()
    {
        foreach (var resource in FilmResources.Values)
            if (!resource.IsFullyProduced)
                return false;
        return true;
    }

    public bool HasToProduceResource(eFilmResourceType type) => FilmResources.TryGetValue(type, out var found) && !found.IsFullyProduced;

    /// <summary>Whether so many units are left to make, and others besides that keep the department busy for so many seconds.</summary>
    public bool WillNeed(eFilmResourceType type, int units, float seconds) =>
        FilmResources.TryGetValue(type, out var resource)
        && system.GetTotalProductionTime(type, resource.Model.LeftToProduce - units, film.ID) >= seconds;

    /// <summary>Units that no department had to make.</summary>
    public void AddFilmResourcesAmount(eFilmResourceType resourceType, int amount)
    {
        if (!FilmResources.TryGetValue(resourceType, out var resource))
        {
            Debug.LogError($"#FilmResources# Tried to add {amount} to the resource {resourceType} but type couldn't be found in film.");
            return;
        }
        if (resource.Model.BaseGoalProductAmount <= 0)
        {
            Debug.LogError($"#FilmResources# Tried to add {amount} to the resource {resourceType} but its goal amount is 0.");
            return;
        }
        resource.AddProductAmount(amount);
        UpdateProductionTime();
        UpdateProductionProgress();
    }

    public void OnFilmResourceProductionStarted(FilmResourceController filmResource) =>
        listener.OnFilmResourceProductionStarted(filmResource);

    public void OnFilmResourceProductionFinished(FilmResourceController filmResource, int amountProduced)
    {
        UpdateProductionProgress();
        listener.OnFilmResourceProductionFinished(filmResource, amountProduced);
    }

    /// <summary>A unit has been begun anywhere in the studio.</summary>
    public void OnExternalFilmResourceProductionStarted(FilmResourceController newResource)
    {
        if (newResource.Type == slowest.Type)
            inSlowestDepartment = newResource;
    }

    /// <summary>A unit has been finished anywhere in the studio.</summary>
    public void OnExternalFilmResourceProductionFinished(FilmResourceController newResource, int amountProduced)
    {
        if (newResource.Type == slowest.Type)
            UpdateProductionTime();
    }

    (eFilmResourceType Type, float Seconds) FindSlowest(Func<FilmResourceModel, int> units)
    {
        (eFilmResourceType Type, float Seconds) found = default;
        foreach (var (type, resource) in FilmResources)
            if (system.GetTotalProductionTime(type, units(resource.Model), film.ID) is var seconds && seconds > found.Seconds)
                found = (type, seconds);
        return found;
    }
}
