using Newtonsoft.Json;
using Orvanta.Cities;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>A city of the studio as it is stored.</summary>
public sealed class KinetraCityPersistentModel : CityPersistentModel<KinetraZonePersistentModel>
{
    [JsonConstructor]
    public KinetraCityPersistentModel() { }

    public KinetraCityPersistentModel(double initialMoney) : base(initialMoney) { }
}
