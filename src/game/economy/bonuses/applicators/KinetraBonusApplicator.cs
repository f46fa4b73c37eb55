namespace Orvanta.Kinetra.Modules.Bonus;

/// <summary>What the studio has researched it keeps: no bonus is ever withdrawn.</summary>
public abstract class KinetraBonusApplicator : IBonusApplicator
{
    public abstract void Apply(BonusModel bonus);

    public void Remove(BonusModel bonus) { }
}

/// <summary>Grants the first value of a bonus, whatever its level.</summary>
public abstract class FirstValueBonusApplicator(EngineLog log) : KinetraBonusApplicator
{
    public sealed override void Apply(BonusModel bonus)
    {
        if (bonus.Template.bonus is [var first, ..])
            Apply(bonus, first);
        else
            log.Error($"The BonusModel {bonus.Template.id} has no bonus!");
    }

    protected abstract void Apply(BonusModel bonus, float firstValue);
}
