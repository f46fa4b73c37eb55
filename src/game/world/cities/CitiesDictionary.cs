/*
 * Fills a caller's dictionary with one controller per city, keyed by city number and built from
 * static model to model to controller.
 */
namespace Orvanta.Cities;

/// <summary>Makes a controller for every city that designers have written.</summary>
public sealed class CitiesDictionary(
    ICityStaticModelsService staticModels, Func<int, CityStaticModel, CityModel> createModel,
    Func<CityModel, CityController> createController, EngineLog log)
{
    public void CreateCityControllers(IDictionary<int, CityController> target)
    {
        // Cities count from 1, so a count of 3 tries 1, 2 and 3; a missing one is logged and
        // leaves a gap.
        for (var number = 1; number <= staticModels.CitiesCount; number++)
        {
            if (staticModels.FindCityStaticModel(number) is { } staticModel)
            {
                // Add throws on a number already present, so the target mustn't hold these keys
                // yet.
                target.Add(number, createController(createModel(number, staticModel)));
                continue;
            }
            log.Error($"Unable to create controller for city {number}. No static model found.");
            log.Error($"Failed to create controller for city {number}");
        }
    }
}
