namespace Orvanta.Kinetra.Modules.Films;

/// <summary>The length of one film. Without a design the film has no length yet, and every figure is 0.</summary>
public sealed class FilmLengthModel(FilmLengthStaticModel? staticModel = null)
{
    public FilmLengthStaticModel? StaticModel { get; } = staticModel;

    public eFilmLengthType Type => StaticModel?.id ?? eFilmLengthType.UNKNOWN;

    public float BaseBudget => StaticModel?.baseBudget ?? 0;

    public int MaximumFocusPoints => StaticModel?.maximumFocusPoints ?? 0;

    public float BaseQualityObjective => StaticModel?.baseQualityObjective ?? 0;

    public float BaseMarketSize => StaticModel?.baseMarketSize ?? 0;
}
