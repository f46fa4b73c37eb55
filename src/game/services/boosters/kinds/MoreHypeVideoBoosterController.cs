/*
 * Offers hype for one film in production. A restart fixes the amount and forgets the film, and
 * FindReward then picks one at random and keeps it while it stays in production. Claiming does
 * nothing if the film has left production.
 */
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

    public override float GetRewardAmount() => hypeToAdd;

    protected override bool CanBecomeAvailableInternal() => films.FilmsInProduction.Count > 0;

    /// <summary>The film may have had its premiere while the offer waited.</summary>
    protected override void FindReward()
    {
        if (films.FilmsInProduction.Keys.ToList() is [_, ..] candidates && !candidates.Contains(FilmID))
            FilmID = random.Pick(candidates);
    }

    /// <summary>
    /// Rounds up: a factor of 1.5 and an amount of 3 give 4.5, so 5 hype.
    /// </summary>
    protected override void RestartInternal() =>
        (hypeToAdd, FilmID) = ((int)MathF.Ceiling(BonusFactor * Model.GetAmount()), FilmModel.NoFilm);

    protected override void ClaimInternal() => films.FilmsInProduction.GetValueOrDefault(FilmID)?.AddHype(hypeToAdd);
}
