/*
 * Registers with the container what the cities need: their plans, this game's city services, and
 * the city system with its models. The plans are read from the JSON files of a folder and keyed by
 * file name without extension. Each plan is checked against the model catalogue before it is
 * accepted, so a zone can't name a building that has no model.
 */
using Autofac;
using Orvanta.Cities;
using Orvanta.Core;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>The plans of all cities by name. They are read before anything is shown, so that a slip in one is told at once.</summary>
public sealed class CityPlansInstaller(string folder) : Module
{
    /// <summary>
    /// ToDictionary runs at once, not when a plan is first asked for, so a bad file throws while
    /// the container is being built.
    /// </summary>
    protected override void Load(ContainerBuilder builder) => builder.RegisterInstance<IReadOnlyDictionary<string, CityPlan>>(
        Directory.EnumerateFiles(folder, "*.json").ToDictionary(path => Path.GetFileNameWithoutExtension(path), Read));

    static CityPlan Read(string path)
    {
        var plan = ContentFile.Read<CityPlan>(path);
        var models = new ModelCatalogue().Names.ToHashSet();
        // The first zone that fails ends the reading, and the message names the file, the zone and
        // the building to look for.
        foreach (var zone in plan.zones)
            if (!HasModels(zone))
                throw new InvalidDataException($"Mend {path}: {zone.id} needs the models of a \"{zone.building}\", which don't exist.");
        return plan;

        // The building's own model is needed in each case, the workplace model only when the plan
        // lists workplaces. Null and an empty list both count as none.
        bool HasModels(ZonePlan zone) => models.Contains(zone.building)
            && (zone.workplaces is null or [] || models.Contains(BuildingTemplates.WorkplaceOf(zone.building)));
    }
}

/// <summary>What this game decides about its cities.</summary>
public sealed class CityGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<CityScenes>();
        builder.BindSingle<ICityEventListener, CityListener>();
        builder.BindSingle<ICitySceneService, CitySceneService>();
        builder.BindSingle<ICityStaticModelsService, CityStaticModelsService>();
        builder.BindSingle<ICityPersistentDataService, CityPersistentDataService>();
        builder.BindSingle<ICityProgressService, CityProgressService>();
        builder.BindSingle<ICityZonesService, CityZonesDefaultService>();
        builder.BindSingle<KinetraPathfindingSystem>();
    }
}

/// <summary>The cities themselves, with the rates of the film business.</summary>
public sealed class KinetraCityModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<ICitySystem, CitySystem>();
        builder.BindSingle<CitiesDictionary>();
        builder.BindNew<CityController>();
        // The factory accepts only a KinetraCityStaticModel: the cast throws for another kind of
        // static model, so the models registered for cities have to be of that type.
        builder.RegisterInstance<Func<int, CityStaticModel, CityModel>>(
            (level, staticModel) => new KinetraCityModel(level, (KinetraCityStaticModel)staticModel));
    }
}
