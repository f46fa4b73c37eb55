namespace Orvanta.Kinetra.Modules.Bonus;

/// <summary>Does to the studio what one kind of bonus promises.</summary>
public interface IBonusApplicator
{
    void Apply(BonusModel bonus);

    void Remove(BonusModel bonus);
}

public interface IBonusEventsListener
{
    void OnBonusApplied(BonusController bonus);
}

/// <summary>A bonus that can be granted. One of an unknown kind has no applicator, and is announced all the same.</summary>
public sealed class BonusController(BonusModel model, IBonusApplicator? applicator, IBonusEventsListener dispatcher)
{
    public BonusModel Model { get; } = model;

    public void Apply()
    {
        applicator?.Apply(Model);
        dispatcher.OnBonusApplied(this);
    }

    public void Remove() => applicator?.Remove(Model);
}
