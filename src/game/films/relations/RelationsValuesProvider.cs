/*
 * Looks up what a film resource is worth for a genre or a theme in the resource's static model.
 * RelationsSystem asks for each pair once while it initializes and keeps the answer.
 */
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Kinetra.Modules.Relations;

/// <summary>Takes the relations' values from the same game data by which the critics judge a film.</summary>
public sealed class RelationsValuesProvider(IFilmResourcesStaticModelsService resources, IThematicSystem thematics)
    : IRelationsValuesProvider
{
    public float GetValue(eRelationType relationType, int firstImplied, int secondImplied)
    {
        var resource = (eFilmResourceType)firstImplied;
        if (!Enum.IsDefined(relationType) || resource == eFilmResourceType.UNKNOWN)
            return 0;
        if (!resources.FilmResources.TryGetValue(resource.ToStaticModelID(), out var design))
        {
            Debug.LogError($"#Relations# No Film Resource static model found for {resource}. Check data imported.");
            return 0;
        }

        var name = GetSecondImpliedName(relationType, secondImplied);
        // Ids and multipliers belong together by position: with ids A, B and multipliers 0.5, 2, B
        // gives 2. Ids are matched with the enum member's name, so renaming a member cuts the
        // link. Without a match the default pair yields 0.
        return design.genresRelationIds.Zip(design.qualityMultipliers)
            .FirstOrDefault(pair => pair.First == name && pair.Second != 0).Second;
    }

    public IEnumerable<ThematicController> GetThematics() => thematics.Thematics.Values;

    static string GetSecondImpliedName(eRelationType relationType, int secondImplied) =>
        relationType == eRelationType.RESOURCE_GENRE ? ((eGenreStat)secondImplied).ToString() : ((eThematicType)secondImplied).ToString();
}
