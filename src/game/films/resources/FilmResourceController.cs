using orvanta.coreserver.controllers;

namespace Orvanta.Kinetra.Modules.FilmResources;

/// <summary>One thing that a film is made of, such as its photography. Departments produce it unit by unit.</summary>
public sealed class FilmResourceController(FilmResourceModel model, ITimeProvider serverTime)
{
    IFilmResourcesEventsListener? listener;
    float unitTime;

    public delegate FilmResourceController Factory(FilmResourceModel model);

    public FilmResourceModel Model { get; } = model;

    public FilmResourceStaticModel StaticModel => Model.staticModel;

    public string ID => StaticModel.id;

    public eFilmResourceType Type => Model.Type;

    public bool IsProducing { get; private set; }

    /// <summary>Seconds that the unit in production takes.</summary>
    public int TotalProductionTime => (int)MathF.Round(unitTime);

    /// <summary>Seconds that have been spent on the unit in production.</summary>
    public int CurrentProductionTime { get; private set; }

    /// <summary>0 to 1; of what isn't needed everything is there.</summary>
    public float ProductionProgress =>
        Model.TotalGoalProductAmount == 0 ? 1 : (float)Model.CurrentProductAmount / Model.TotalGoalProductAmount;

    public bool IsFullyProduced => Model.LeftToProduce <= 0;

    public void Initialize() => Model.SetProductionTimestamp(serverTime.Time);

    public void BindListener(IFilmResourcesEventsListener listener) => this.listener = listener;

    /// <summary>Never beyond the goal or below 0; what is complete stays so.</summary>
    public void AddProductAmount(int amount)
    {
        if (IsFullyProduced)
            return;
        Model.AddAmount(Math.Clamp(amount, -Model.CurrentProductAmount, Model.LeftToProduce));
        Model.SetProductionTimestamp(serverTime.Time);
    }

    public void StartProduction()
    {
        IsProducing = true;
        listener?.OnFilmResourceProductionStarted(this);
    }

    public void FinishProduction(int amountProduced)
    {
        IsProducing = false;
        listener?.OnFilmResourceProductionFinished(this, amountProduced);
    }

    public void SetProductionTime(float time) => unitTime = time;

    public void SetProductionProgress(float progress) => CurrentProductionTime = (int)MathF.Round(unitTime * progress);

    public void UpdateMaxFocusPointsAllowed(int max) => Model.SetMaxFocusPointsAllowed(max);

    public FilmResourcePersistentModel GeneratePersistentData() => new()
    {
        type = Type,
        currentAmount = Model.CurrentProductAmount,
        goalAmount = Model.BaseGoalProductAmount,
        spreadGoalProductAmount = Model.SpreadGoalProductAmount,
        lastProducedTimestamp = Model.LastProducedTimestamp,
        pointsInvested = Model.PointsInvested,
    };

    /// <summary>The record of another resource is ignored.</summary>
    public void LoadPersistentData(FilmResourcePersistentModel data, int filmId)
    {
        if (data.type != Type)
            return;
        Model.SetFilmID(filmId);
        Model.SetCurrentAmount(data.currentAmount);
        Model.SetGoalAmount(data.goalAmount);
        Model.SetSpreadGoalAmount(data.spreadGoalProductAmount);
        Model.SetProductionTimestamp(data.lastProducedTimestamp);
        Model.SetMaxFocusPointsAllowed(data.pointsInvested);
        Model.SetPointsInvested(data.pointsInvested);
    }
}
