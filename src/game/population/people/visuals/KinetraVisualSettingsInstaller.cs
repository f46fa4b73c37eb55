/*
 * Holds the tables that tell which folder, prefix and count belong to a kind of person, costume or
 * set, and which paint to a skin. Load registers this very instance with Autofac, so a consumer
 * such as the visual prefabs service searches the arrays that were set when it was created. The
 * Find methods scan their table from the front and return the first match or null, so of two
 * entries with the same key the later one is never found. The prefab records share a base, which
 * lets callers handle them alike whatever key they were found by.
 */
using Autofac;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Kinetra.Modules.People;

/// <summary>Where the looks of people and film sets are found, and how many there are of each.</summary>
public sealed class KinetraVisualSettingsInstaller : Module
{
    /// <summary>
    /// The tables start out empty rather than null, so one that is left out just makes its lookup
    /// return null; Array.Find would throw on a null array.
    /// </summary>
    public PeopleVisualsSetting[] peopleVisuals { get; init; } = [];

    public ResourceEmployeeVisualsSetting[] resourcesEmployeesVisuals { get; init; } = [];

    public MovieWorkerVisualsSetting[] movieWorkerVisuals { get; init; } = [];

    /// <summary>The costumes of actors.</summary>
    public ThematicsVisualsSettings[] thematicRoleVisuals { get; init; } = [];

    public ThematicsVisualsSettings[] thematicSetsVisuals { get; init; } = [];

    public SkinColorMaterialSetting[] skinMaterials { get; init; } = [];

    public PeopleVisualsSetting? FindPeopleVisuals(eKinetraPeopleType peopleType) =>
        Array.Find(peopleVisuals, visuals => visuals.peopleType == peopleType);

    /// <summary>
    /// The enumeration type of the second argument decides between this overload, which searches
    /// the resource employees, and the rarity one, which searches the movie workers.
    /// </summary>
    public ResourceEmployeeVisualsSetting? FindPeopleVisuals(eKinetraPeopleType peopleType, eFilmResourceType resourceType) =>
        Array.Find(resourcesEmployeesVisuals, visuals => visuals.peopleType == peopleType && visuals.resourceType == resourceType);

    public MovieWorkerVisualsSetting? FindPeopleVisuals(eKinetraPeopleType peopleType, eRarityStat rarity) =>
        Array.Find(movieWorkerVisuals, visuals => visuals.peopleType == peopleType && visuals.rarity == rarity);

    public ThematicsVisualsSettings? FindThematicVisuals(eThematicType thematicType) =>
        Array.Find(thematicRoleVisuals, visuals => visuals.thematic == thematicType);

    public ThematicsVisualsSettings? FindThematicSetVisuals(eThematicType thematicType) =>
        Array.Find(thematicSetsVisuals, visuals => visuals.thematic == thematicType);

    public SkinColorMaterialSetting? FindSkinColorVisuals(eKinetraPeopleSkinColor skinColor) =>
        Array.Find(skinMaterials, skin => skin.skinColor == skinColor);

    protected override void Load(ContainerBuilder builder) => builder.RegisterInstance(this);

    /// <summary>A wardrobe: templates in one folder, numbered from 01.</summary>
    public record PrefabVisualsSettingBase(string prefabsFolder, string prefabPrefix, int prefabsCount);

    public record PeopleVisualsSetting(eKinetraPeopleType peopleType, string prefabsFolder, string prefabPrefix, int prefabsCount)
        : PrefabVisualsSettingBase(prefabsFolder, prefabPrefix, prefabsCount);

    public sealed record MovieWorkerVisualsSetting(
        eKinetraPeopleType peopleType, eRarityStat rarity, string prefabsFolder, string prefabPrefix, int prefabsCount)
        : PeopleVisualsSetting(peopleType, prefabsFolder, prefabPrefix, prefabsCount);

    /// <summary>
    /// The constructor fixes the person type, so a resource lookup for another type, say ACTOR,
    /// doesn't match an entry built this way.
    /// </summary>
    public sealed record ResourceEmployeeVisualsSetting(
        eFilmResourceType resourceType, string prefabsFolder, string prefabPrefix, int prefabsCount)
        : PeopleVisualsSetting(eKinetraPeopleType.RESOURCE_EMPLOYEE, prefabsFolder, prefabPrefix, prefabsCount);

    public sealed record ThematicsVisualsSettings(eThematicType thematic, string prefabsFolder, string prefabPrefix, int prefabsCount)
        : PrefabVisualsSettingBase(prefabsFolder, prefabPrefix, prefabsCount);

    /// <param name="material">Figures are dyed as they are drawn, so a skin is no more than its color.</param>
    public sealed record SkinColorMaterialSetting(eKinetraPeopleSkinColor skinColor, Paint material);
}
