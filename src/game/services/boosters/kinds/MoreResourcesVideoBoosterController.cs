using Orvanta.Core;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.VideoBoosters;

/// <summary>Gives a film that is recording some units of a resource that it still needs.</summary>
public sealed class MoreResourcesVideoBoosterController(KinetraVideoBoosterModel model, IFilmsSystem films, Random random)
    : VideoBoosterController(model), IFilmVideoBoosterController
{
    int resourcesAmount;

    public int FilmID { get; private set; } = FilmModel.NoFilm;

    /// <summary><see cref="eFilmResourceType.UNKNOWN"/> until a film has been found.</summary>
    public eFilmResourceType ResourceType { get; private set; }

    public override string RewardIconName => SpriteNames.Of("icon_film_resource_", ResourceType);

    FilmController? Target => films.FilmsInProduction.GetValueOrDefault(FilmID);

    /// <summary>The film records on while the offer waits, so the department that was to be helped may have finished.</summary>
    public override float GetRewardAmount()
    {
        if (Target?.Resources.HasToProduceResource(ResourceType) != true)
            GenerateReward();
        return resourcesAmount;
    }

    protected override bool CanBecomeAvailableInternal() => films.FilmsInProduction.Values.Any(IsRecording);

    protected override void RestartInternal()
    {
        FilmID = FilmModel.NoFilm;
        GenerateReward();
    }

    protected override void ClaimInternal() => Target?.Resources.AddFilmResourcesAmount(ResourceType, resourcesAmount);

    static bool IsRecording(FilmController film) => film.model.state == eFilmState.RECORDING;

    void GenerateReward()
    {
        resourcesAmount = (int)MathF.Ceiling(BonusFactor * Model.GetAmount());
        if (films.Find(IsRecording) is not [_, ..] recording)
            return;

        var film = random.Pick(recording);
        (FilmID, ResourceType) = (film.ID, film.Resources.GetRandomResourceNotYetCompleted());
        if (ResourceType == eFilmResourceType.UNKNOWN)
            Dismiss();
    }
}
