using Orvanta.Core;
using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.Modules.VideoBoosters;

/// <summary>Adds hype to a film in production.</summary>
public sealed class MoreHypeVideoBoosterController(KinetraVideoBoosterModel model, IFilmsSystem films, Random random)
    : VideoBoosterController(model), IFilmVideoBoosterController
{
    int hypeToAdd;

    public int FilmID { get; private set; } = FilmModel.NoFilm;

    public override string RewardIconName => "icon_hype";

    public override float GetRewardAmount()
    {
        if (hypeToAdd == 0)
            GenerateReward();
        return hypeToAdd;
    }

    protected override bool CanBecomeAvailableInternal() => films.FilmsInProduction.Count > 0;

    protected override void RestartInternal() => GenerateReward();

    protected override void ClaimInternal()
    {
        films.FilmsInProduction.GetValueOrDefault(FilmID)?.AddHype(hypeToAdd);
        hypeToAdd = 0;
    }

    void GenerateReward()
    {
        if (films.FilmsInProduction.Count == 0)
            return;
        hypeToAdd = (int)MathF.Ceiling(BonusFactor * Model.GetAmount());
        FilmID = random.Pick(films.FilmsInProduction.Keys.ToList());
    }
}
