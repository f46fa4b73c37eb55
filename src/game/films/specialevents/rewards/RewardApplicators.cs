using Orvanta.Core;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.SpecialEvents;

namespace Orvanta.Kinetra.Game.SpecialEvents;

public sealed class HypeRewardApplicator(SpecialEventRewardStaticModel reward, IFilmsSystem films) : InstantRewardApplicator(reward, films)
{
    public override void ApplyInstantly(int filmId) => FindFilm(filmId).AddHype(RoundUp(GetRewardValue(filmId)));

    /// <summary>Nobody can lose more than there is: whatever is won later would first have to pay the debt.</summary>
    protected override float GetRewardValueInternal(int filmId) => Math.Max(Reward.flatValue, -FindFilm(filmId).TotalHype);
}

/// <summary>Gives or takes a share of what the film has cost.</summary>
public sealed class MoneyRewardApplicator(SpecialEventRewardStaticModel reward, IFilmsSystem films, ICurrencyService currency)
    : InstantRewardApplicator(reward, films)
{
    public override void ApplyInstantly(int filmId) =>
        currency.AddMoney(GetRewardValue(filmId), KinetraCurrencyConstants.SPECIAL_EVENT, eCurrencyConcept.SPECIAL_EVENT);

    protected override float GetRewardValueInternal(int filmId) => FindFilm(filmId).model.filmTotalProductionCost * Reward.percentValue;

    protected override string ToStringTransformer(float value) => MoneyUtils.ToReadableMoney(value);
}

/// <summary>A reward whose value is work left to do: above 0 it undoes units that were finished, below 0 it finishes some.</summary>
public abstract class WorkRewardApplicator(SpecialEventRewardStaticModel reward, IFilmsSystem films)
    : InstantRewardApplicator(reward, films)
{
    protected static void AddWork(FilmController film, FilmResourceController resource, float units)
    {
        resource.AddProductAmount(-RoundUp(units));
        film.Resources.UpdateProductionProgress();
        film.Resources.UpdateProductionTime();
    }
}

/// <summary>Concerns one resource. A film that was planned without that department is left alone.</summary>
public sealed class ResourcePointRewardApplicator(SpecialEventRewardStaticModel reward, IFilmsSystem films)
    : WorkRewardApplicator(reward, films)
{
    public override void ApplyInstantly(int filmId)
    {
        if (FindResource(filmId) is { } resource)
            AddWork(FindFilm(filmId), resource, GetRewardValue(filmId));
    }

    protected override float GetRewardValueInternal(int filmId) =>
        Reward.percentValue * (FindResource(filmId)?.Model.TotalGoalProductAmount ?? 0);

    FilmResourceController? FindResource(int filmId) =>
        FindFilm(filmId).Resources.FilmResources.GetValueOrDefault(Reward.externalId.ToEnumType<eFilmResourceType>());
}

/// <summary>Concerns the same share of every resource that is not finished.</summary>
public sealed class AllResourcesPointRewardApplicator(SpecialEventRewardStaticModel reward, IFilmsSystem films)
    : WorkRewardApplicator(reward, films)
{
    public override bool IsPositiveReward => false;

    public override void ApplyInstantly(int filmId)
    {
        var (film, share) = (FindFilm(filmId), GetRewardValue(filmId));
        foreach (var resource in film.Resources.FilmResources.Values.Where(resource => !resource.IsFullyProduced))
        {
            AddWork(film, resource, share * resource.Model.TotalGoalProductAmount);
            film.Local?.OnResourceTokenAnimationEnded(resource.Type);
        }
    }

    protected override float GetRewardValueInternal(int filmId) => Reward.percentValue;

    protected override string ToStringTransformer(float value) => ToPercent(value);
}

/// <summary>A percentage that is meant for the film's release. It can be shown, but releases take no notice of it.</summary>
public sealed class ReleaseRewardApplicator(SpecialEventRewardStaticModel reward, IFilmsSystem films) : RewardApplicator(reward, films)
{
    public override bool IsInstantReward => false;

    public override void ApplyInstantly(int filmId) { }

    protected override float GetRewardValueInternal(int filmId) => Reward.percentValue;

    protected override string ToStringTransformer(float value) => ToPercent(value);
}
