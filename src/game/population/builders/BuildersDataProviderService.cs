/*
 * Tells BuildersSystem which account resource counts the crews, which zones are being built, and
 * which slot type crews work on. BuilderModelFactory puts that slot type into each new model and
 * makes no use of the id.
 */
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Builders;

public sealed class BuilderModelFactory(IBuildersDataProviderService dataProvider) : IBuilderModelFactory
{
    public BuilderModel Create(int id) => new(dataProvider.GetBuilderSlotType());
}

public sealed class BuildersDataProviderService(IZonesSystem zones) : IBuildersDataProviderService
{
    public string GetResourceName() => "builder";

    public IReadOnlyList<ZoneController> GetCurrentBuildingZones() => zones.Find(zone => zone.Build.IsBuilding);

    public int GetBuilderSlotType() => (int)eSlotType.BUILD_ZONE;
}
