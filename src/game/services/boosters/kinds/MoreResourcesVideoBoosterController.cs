using Orvanta.Core;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Videos;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.VideoBoosters;

/// <summary>Gives a film that is recording some units of a resource. Only where all of them are still needed after the video.</summary>
public sealed class MoreResourcesVideoBoosterController(KinetraVideoBoosterModel model, IFilmsSystem films, Random random)
    : VideoBoosterController(model), IFilmVideoBoosterController
{
    /// <summary>Seconds of other work that the department has to have: with luck it takes half the time.</summary>
    const float OtherWork = 2 * VideoService.MIN_TIME_FOR_SUCCESS;

    int resourcesAmount;

    public int FilmID { get; private set; } = FilmModel.NoFilm;

    /// <summary><see cref="eFilmResourceType.UNKNOWN"/> until a film has been found.</summary>
    public eFilmResourceType ResourceType { get; private set; }

    public override string RewardIconName => SpriteNames.Of("icon_film_resource_", ResourceType);

    IEnumerable<(int Film, eFilmResourceType Resource)> Occasions =>
        from film in films.FilmsInProduction.Values
        where film.IsRecording
        from type in film.Resources.FilmResources.Keys
        where film.Resources.WillNeed(type, resourcesAmount, OtherWork)
        select (film.ID, type);

    public override float GetRewardAmount() => resourcesAmount;

    protected override bool CanBecomeAvailableInternal() => Occasions.Any();

    /// <summary>The film records on while the offer waits, so another department may need the help more.</summary>
    protected override void FindReward()
    {
        if (Occasions.ToList() is [_, ..] occasions && !occasions.Contains((FilmID, ResourceType)))
            (FilmID, ResourceType) = random.Pick(occasions);
    }

    protected override void RestartInternal()
    {
        resourcesAmount = (int)MathF.Ceiling(BonusFactor * Model.GetAmount());
        (FilmID, ResourceType) = (FilmModel.NoFilm, eFilmResourceType.UNKNOWN);
    }

    protected override void ClaimInternal() =>
        films.FilmsInProduction.GetValueOrDefault(FilmID)?.Resources.AddFilmResourcesAmount(ResourceType, resourcesAmount);
}
