namespace Orvanta.Kinetra.Modules.Investigations;

/// <summary>Keeps every research of the design data, in that order.</summary>
public interface IInvestigationSystem
{
    IEnumerable<InvestigationController> Investigations { get; }

    void Initialize();

    void Dispose();

    /// <summary>Finishes the levels whose time has passed.</summary>
    void Tick();

    InvestigationController? Find(string id);

    InvestigationController? FindFirst(Func<InvestigationController, bool> predicate);

    IEnumerable<InvestigationController> FindAll(Func<InvestigationController, bool> predicate);
}

public interface IInvestigationPersistentService
{
    /// <summary>Gives each research its level back, and with it its bonus.</summary>
    void LoadPersistentData(InvestigationSystemSaveModel saveModel);

    InvestigationSystemSaveModel GeneratePersistentData();
}

public interface IInvestigationStaticModelsService
{
    InvestigationStaticModel[] GetStaticModels();
}
