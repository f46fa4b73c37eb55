/*
 * Raises a building by one level without the wait: as a new building, as the next level of an
 * existing one, or by ending a running construction early. Each operation makes its checks first,
 * then takes the premium price, and only then changes the building and publishes its record, so a
 * refusal leaves the building as it was. The amounts come from PriceOfLevel and PriceOfTime, the
 * same helpers that answer price questions.
 */
namespace orvanta.buildings;

// Building at once. The whole price is paid in premium currency, whatever else the player holds, and no worker is needed.
public sealed partial class BuildingsController
{
    public bool CreateInstantly(string id, string templateId, bool spendResources = true) =>
        CreateInstantlyInternal(id, templateId, spendResources);

    public bool CreateInstantlyInternal(string id, string templateId, bool spendResources = true, bool recordOperation = true)
    {
        if (IsRefused(CheckCreation(id, templateId)))
            return false;
        var price = PriceOfLevel(buildings_templates[templateId], 0);
        if (spendResources && !TryPayPremium(id, templateId, price))
            return false;

        var building = AddBuilding(id, templateId);
        // AddBuilding starts at level -1, so this single raise makes level 0 complete.
        RaiseAtOnce(building);
        RecordSuccess(recordOperation, building, Premium(price));
        return true;
    }

    /// <param name="level">The level whose requirements and price apply: the building's own plus 1.</param>
    public bool BuildInstantly(string id, int level, bool spendResources = true) => BuildInstantlyInternal(id, level, spendResources);

    public bool BuildInstantlyInternal(string id, int level, bool spendResources = true, bool recordOperation = true)
    {
        if (!TryFindBuilding(id, out var building) || IsRefused(CheckLevelUp(building, level)))
            return false;
        var template = buildings_templates[building.templateId];
        // An unpaid level-up is recorded with a price of 0, which GetMovements then leaves out.
        var price = spendResources ? PriceOfLevel(template, level) : 0;
        if (spendResources && !TryPayPremium(id, template.id, price))
            return false;

        RaiseAtOnce(building);
        RecordSuccess(recordOperation, building, Premium(price), template.experience_reward.At(building.level));
        return true;
    }

    /// <summary>Completes a running construction for the price of the time that is left.</summary>
    public bool FinishBuildInstantly(string id, bool spendResources = true) => FinishBuildInstantlyInternal(id, spendResources);

    public bool FinishBuildInstantlyInternal(string id, bool spendResources = true, bool recordOperation = true)
    {
        if (!TryFind(id, out var building, out var template))
            return false;
        if (!building.IsUnderConstruction)
            return Refuse(GenerateInvalidStateError(id, template.id));
        if (IsRefused(CheckDuration(id, template, building.NextLevel)))
            return false;
        // Only time is charged here, not the level's resources. A construction of 600 seconds
        // begun at 1000 has 1000 + 600 - 1400 = 200 seconds to pay for at 1400.
        var price = PriceOfTime(SecondsLeft(building, template, building.NextLevel));
        if (spendResources && !TryPayPremium(id, template.id, price))
            return false;

        CompleteConstruction(building, template);
        // The level has already gone up, so the reward is that of the level just completed: going
        // from 2 to 3 reads entry 3.
        RecordSuccess(recordOperation, building, Premium(price), template.experience_reward.At(building.level));
        return true;
    }

    /// <summary>
    /// Doesn't go through CompleteConstruction, which would free a worker that was never taken.
    /// Restarting the production clock keeps the new level's rate from applying to time before the
    /// raise.
    /// </summary>
    void RaiseAtOnce(BuildingDynamicModel building)
    {
        BreakGround(building);
        building.level++;
    }

    /// <summary>Must be an operation's last check: it refuses, or takes the price.</summary>
    bool TryPayPremium(string id, string templateId, int price) =>
        resources.Spend(resources.GetPremiumId(), price) || Refuse(GenerateNoResourcesError(id, templateId, time));

    (string, int)[] Premium(int amount) => [(resources.GetPremiumId(), amount)];
}
