using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.People;

/// <summary>The studio's wardrobe masters: they know where everybody's clothes hang, and choose some by chance.</summary>
/// <remarks>Nothing hangs there for people whom the settings leave out: no loader, no name, and the first look.</remarks>
public interface IPeopleVisualPrefabsService
{
    PrefabCollectionLoader? CreatePrefabLoader(eKinetraPeopleType peopleType, SceneObject container);

    PrefabCollectionLoader? CreatePrefabLoader(eKinetraPeopleType peopleType, string rarityName, SceneObject container);

    PrefabCollectionLoader? CreatePrefabLoaderByResource(eKinetraPeopleType peopleType, string resourceName, SceneObject container);

    int CalculatePrefabsCount(eKinetraPeopleType peopleType);

    int SelectRandomPrefabSuffix(eKinetraPeopleType peopleType);

    int SelectRandomPrefabSuffixByRarity(eKinetraPeopleType peopleType, string rarityName);

    int SelectRandomPrefabSuffixByResource(eKinetraPeopleType peopleType, string resourceName);

    string GetPeopleVisualPrefabPrefix(eKinetraPeopleType peopleType);

    string GetPeopleVisualPrefabPrefixByRarity(eKinetraPeopleType peopleType, string rarityName);

    string GetPeopleVisualPrefabPrefixByResource(eKinetraPeopleType peopleType, string resourceName);

    string GetFolderPath(eKinetraPeopleType peopleType);

    string GetFolderPathByRarity(eKinetraPeopleType peopleType, string rarityName);

    string GetPrefix(eKinetraPeopleType peopleType);
}
