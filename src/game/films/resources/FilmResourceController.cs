using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.FilmResources;

/// <summary>One thing that a film is made of, such as its photography, and how much of it is there by now.</summary>
public sealed class FilmResourceController(FilmResourceModel model)
{
    public FilmResourceModel Model { get; } = model;

    public eFilmResourceType Type => Model.Type;

    /// <summary>0 to 1; of what isn't needed everything is there.</summary>
    public float ProductionProgress =>
        Model.TotalGoalProductAmount == 0 ? 1 : (float)Model.CurrentProductAmount / Model.TotalGoalProductAmount;
}

/// <summary>How many units of a resource a film needs and has.</summary>
public sealed class FilmResourceModel(FilmResourceStaticModel staticModel)
{
    public FilmResourceStaticModel staticModel { get; } = staticModel;

    public eFilmResourceType Type => staticModel.id.ToEnumType<eFilmResourceType>();

    public int AssignedFilmID { get; set; }

    public int BaseGoalProductAmount { get; set; }

    /// <summary>What the film's other resources call for.</summary>
    public int SpreadGoalProductAmount { get; set; }

    public int TotalGoalProductAmount => BaseGoalProductAmount + SpreadGoalProductAmount;

    public int CurrentProductAmount { get; set; }
}
