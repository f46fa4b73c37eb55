/*
 * Finds the wardrobe entry of a person in the settings and gives out its loader, folder, prefix,
 * count or a random look number. The search goes by type alone, by type and rarity, or by type and
 * film resource, and the result is read through the common base record. Rarity and resource arrive
 * as names and are turned into enumeration values first. A missing entry is no error: it yields
 * null, an empty string, a count of 0 or look 1.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Stats;
using static Orvanta.Kinetra.Modules.People.KinetraVisualSettingsInstaller;

namespace Orvanta.Kinetra.Modules.People;

public sealed class KinetraPeopleVisualPrefabsService(KinetraVisualSettingsInstaller settings, Random random) : IPeopleVisualPrefabsService
{
    public PrefabCollectionLoader? CreatePrefabLoader(eKinetraPeopleType peopleType, SceneObject container) =>
        CreateLoader(Find(peopleType), container);

    public PrefabCollectionLoader? CreatePrefabLoader(eKinetraPeopleType peopleType, string rarityName, SceneObject container) =>
        CreateLoader(FindByRarity(peopleType, rarityName), container);

    public PrefabCollectionLoader? CreatePrefabLoaderByResource(
        eKinetraPeopleType peopleType, string resourceName, SceneObject container) =>
        CreateLoader(FindByResource(peopleType, resourceName), container);

    /// <summary>
    /// Without an entry this is 0 while a draw still gives 1, so a drawn number alone doesn't prove
    /// that a look exists.
    /// </summary>
    public int CalculatePrefabsCount(eKinetraPeopleType peopleType) => Find(peopleType)?.prefabsCount ?? 0;

    /// <summary>
    /// With 3 looks Next gives 0 to 2, and adding 1 makes that 1 to 3.
    /// </summary>
    public int SelectRandomPrefabSuffix(eKinetraPeopleType peopleType) => Draw(Find(peopleType));

    public int SelectRandomPrefabSuffixByRarity(eKinetraPeopleType peopleType, string rarityName) =>
        Draw(FindByRarity(peopleType, rarityName));

    public int SelectRandomPrefabSuffixByResource(eKinetraPeopleType peopleType, string resourceName) =>
        Draw(FindByResource(eKinetraPeopleType.RESOURCE_EMPLOYEE, resourceName));

    public string GetPeopleVisualPrefabPrefix(eKinetraPeopleType peopleType) => Find(peopleType)?.prefabPrefix ?? "";

    public string GetPeopleVisualPrefabPrefixByRarity(eKinetraPeopleType peopleType, string rarityName) =>
        FindByRarity(peopleType, rarityName)?.prefabPrefix ?? "";

    public string GetPeopleVisualPrefabPrefixByResource(eKinetraPeopleType peopleType, string resourceName) =>
        FindByResource(peopleType, resourceName)?.prefabPrefix ?? "";

    public string GetFolderPath(eKinetraPeopleType peopleType) => Find(peopleType)?.prefabsFolder ?? "";

    public string GetFolderPathByRarity(eKinetraPeopleType peopleType, string rarityName) =>
        FindByRarity(peopleType, rarityName)?.prefabsFolder ?? "";

    public string GetPrefix(eKinetraPeopleType peopleType) => GetPeopleVisualPrefabPrefix(peopleType);

    PrefabVisualsSettingBase? Find(eKinetraPeopleType type) => settings.FindPeopleVisuals(type);

    /// <summary>
    /// There is no fallback to the plain entry of the type: a rarity without an entry of its own
    /// gives null.
    /// </summary>
    PrefabVisualsSettingBase? FindByRarity(eKinetraPeopleType type, string rarityName) =>
        settings.FindPeopleVisuals(type, rarityName.ToEnumType<eRarityStat>());

    /// <summary>
    /// An entry for the resource wins; otherwise the plain entry of the type is used, so null means
    /// that both are missing.
    /// </summary>
    PrefabVisualsSettingBase? FindByResource(eKinetraPeopleType type, string resourceName) =>
        settings.FindPeopleVisuals(type, resourceName.ToEnumType<eFilmResourceType>()) ?? Find(type);

    /// <summary>The number of a look. The first one is 1, also where there are none.</summary>
    int Draw(PrefabVisualsSettingBase? wardrobe) => random.Next(Math.Max(1, wardrobe?.prefabsCount ?? 1)) + 1;

    static PrefabCollectionLoader? CreateLoader(PrefabVisualsSettingBase? wardrobe, SceneObject container) =>
        wardrobe is null ? null : new PrefabCollectionLoader(wardrobe.prefabsFolder, wardrobe.prefabPrefix, container);
}
