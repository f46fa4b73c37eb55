namespace Orvanta.Kinetra.Modules.Bonus;

/// <summary>Adds whole places or points to a sum. Applying it again changes nothing.</summary>
public abstract class WholeAmountBonusApplicator(AccumulatedBonus sum, EngineLog log) : FirstValueBonusApplicator(log)
{
    protected override void Apply(BonusModel bonus, float firstValue) => sum.AddBonus(bonus.Template.id, (int)firstValue);
}

public sealed class ContactListSpotBonusApplicator(BonusRuntimeModel granted, EngineLog log)
    : WholeAmountBonusApplicator(granted.ContactListSpots, log);

public sealed class BlockbusterCapacityBonusApplicator(BonusRuntimeModel granted, EngineLog log)
    : WholeAmountBonusApplicator(granted.BlockBustersCapacity, log);

public sealed class FocusPointsBonusApplicator(BonusRuntimeModel granted, EngineLog log)
    : WholeAmountBonusApplicator(granted.FocusPoints, log);

/// <summary>Adds the value of the current level to a sum, in the place of what an earlier level gave.</summary>
public abstract class LevelValueBonusApplicator(AccumulatedBonus sum) : KinetraBonusApplicator
{
    public override void Apply(BonusModel bonus)
    {
        if (bonus.CurrentLevel > 0)
            sum.AddBonus(bonus.Template.id, bonus.CurrentBonus());
    }
}

public sealed class TicketPriceBonusApplicator(BonusRuntimeModel granted) : LevelValueBonusApplicator(granted.TicketPrice);

public sealed class RoyaltiesUpBonusApplicator(BonusRuntimeModel granted) : LevelValueBonusApplicator(granted.LongTermEarnings);

/// <summary>Designers may name this bonus, but the studio's quality comes from its buildings alone.</summary>
public sealed class IncreaseStudioQualityBonusApplicator : KinetraBonusApplicator
{
    public override void Apply(BonusModel bonus) { }
}
