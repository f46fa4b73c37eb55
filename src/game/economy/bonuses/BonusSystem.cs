namespace Orvanta.Kinetra.Modules.Bonus;

/// <summary>Keeps every bonus that can be granted.</summary>
public interface IBonusSystem
{
    /// <summary>In the order of their making.</summary>
    IReadOnlyList<BonusController> Bonuses { get; }

    /// <summary>Makes a bonus without applying it; null for an unknown id.</summary>
    BonusController? Create(string staticId, IBonusLevelProvider bonusLevelProvider);

    void Remove(Predicate<BonusController> cond);
}

public interface IBonusApplicatorFactory
{
    /// <summary>Null for a kind of bonus that the game doesn't know.</summary>
    IBonusApplicator? Create(BonusStaticModel template);
}

public interface IBonusStaticModelsService
{
    IEnumerable<string> BonusStaticIds { get; }

    BonusStaticModel? GetStaticModel(string id);
}

/// <inheritdoc cref="IBonusSystem"/>
public sealed class BonusSystem(IBonusStaticModelsService staticModels) : IBonusSystem
{
    readonly List<BonusController> bonuses = [];

    public IReadOnlyList<BonusController> Bonuses => bonuses;

    [Inject]
    IBonusApplicatorFactory Applicators { get; set; } = null!;

    [Inject]
    IBonusEventsListener Dispatcher { get; set; } = null!;

    public BonusController? Create(string staticId, IBonusLevelProvider bonusLevelProvider)
    {
        if (staticModels.GetStaticModel(staticId) is not { } template)
            return null;
        var bonus = new BonusController(new BonusModel(template, bonusLevelProvider), Applicators.Create(template), Dispatcher);
        bonuses.Add(bonus);
        return bonus;
    }

    public void Remove(Predicate<BonusController> cond)
    {
        foreach (var bonus in bonuses.FindAll(cond))
        {
            bonus.Remove();
            bonuses.Remove(bonus);
        }
    }

    public void Dispose() => Remove(_ => true);
}
