namespace Orvanta.Kinetra.Modules.Thematics;

/// <summary>All that films can be about. Research unlocks themes and raises them.</summary>
public interface IThematicSystem
{
    /// <summary>In the designers' order.</summary>
    IReadOnlyDictionary<eThematicType, ThematicController> Thematics { get; }

    void Initialize();

    void Dispose();

    void Tick(float deltaTime);

    void UnlockThematic(eThematicType thematicType);

    ThematicController? Find(Func<ThematicController, bool> filter);
}

public interface IThematicStaticModelsService
{
    Dictionary<string, ThematicStaticModel> Thematics { get; }
}

/// <summary>What the studio's improvements do for every theme.</summary>
public interface IThematicBonusService
{
    int GetThematicCostRawBonus();

    int GetThematicDurationRawBonus();

    int GetThematicsQualityRawBonus();

    /// <summary>A fraction: 0.1 is a tenth more.</summary>
    float GetThematicsQualityBonus();
}

public interface IThematicEventsListener
{
    void OnThematicLevelUpStarted(ThematicController thematic);

    void OnThematicLevelUpFinished(ThematicController thematic);
}

public interface IThematicSystemPersistenceService
{
    ThematicSystemPersistentModel GeneratePersistentData();

    void LoadPersistentData(ThematicSystemPersistentModel? saved);
}
