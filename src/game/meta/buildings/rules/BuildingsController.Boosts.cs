namespace orvanta.buildings;

// A boost multiplies a building's production for a while, and is paid in premium currency.
public sealed partial class BuildingsController
{
    public bool BoostProduction(string id) => BoostProductionInternal(id);

    public bool BoostProductionInternal(string id, bool recordOperation = true)
    {
        if (!TryFind(id, out var building, out var template))
            return false;
        if (building.bIsBoosted == 1)
            return Refuse(GenerateInvalidOperationError(id, template.id, time));
        var price = template.OutputAt(building.level).BoostCost;
        if (!TryPayPremium(id, template.id, price))
            return false;

        building.bIsBoosted = 1;
        building.boostStartTime = time;
        RecordSuccess(recordOperation, building, Premium(price));
        return true;
    }

    public int CalculateRemainingBoostTime(string id) =>
        TryFind(id, out var building, out var template) ? Math.Max(0, BoostSecondsLeft(building, template)) : 0;

    /// <summary>Ends a boost after its last second, or when a construction runs.</summary>
    /// <returns>Whether the building is still boosted.</returns>
    public bool UpdateBoostState(string id) => UpdateBoostStateInternal(id);

    public bool UpdateBoostStateInternal(string id, bool recordOperation = true)
    {
        if (!TryFind(id, out var building, out var template))
            return false;

        if (BoostSecondsLeft(building, template) < 0 || building.IsUnderConstruction)
            building.bIsBoosted = 0;
        RecordSuccess(recordOperation, building);
        return building.bIsBoosted == 1;
    }

    int BoostSecondsLeft(BuildingDynamicModel building, BuildingStaticModel template) =>
        building.boostStartTime + template.boost_duration - time;
}
