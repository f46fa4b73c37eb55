/*
 * Answers straight from the design data, with the keys of its bonus table as ids and GetBonus for
 * the lookup.
 */
using Orvanta.Kinetra.Game;

namespace Orvanta.Kinetra.Modules.Bonus;

/// <summary>Finds bonuses in the design data.</summary>
public sealed class KinetraBonusStaticModelsService(KinetraGameStaticModel design) : IBonusStaticModelsService
{
    public IEnumerable<string> BonusStaticIds => design.bonuses.Keys;

    public BonusStaticModel? GetStaticModel(string id) => design.GetBonus(id);
}
