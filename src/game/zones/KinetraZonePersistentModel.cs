using Orvanta.Kinetra.Modules.Upgrades;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>A building of the studio as it is stored.</summary>
public sealed class KinetraZonePersistentModel : ZoneSaveModel
{
    public UpgradeTierPersistentModel tier = new();
    public UpgradePersistentModel? premiumUpgrade;
}
