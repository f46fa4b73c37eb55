/*
 * Turns a designed reward into a number, a text and an effect. A subclass supplies the raw value;
 * GetRewardValue amplifies it by the cast's bonus, and GetReadableValue formats that amplified
 * value. The film must be in production, since FindFilm throws for any other id.
 */
using System.Globalization;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.SpecialEvents;
using Orvanta.Kinetra.Modules.Stats;

namespace Orvanta.Kinetra.Game.SpecialEvents;

/// <summary>What all rewards share: actors whom the paparazzi follow make the most of good luck.</summary>
public abstract class RewardApplicator(SpecialEventRewardStaticModel staticModel, IFilmsSystem filmsSystem) : IRewardApplicator
{
    public abstract bool IsInstantReward { get; }

    public virtual bool IsPositiveReward => true;

    protected SpecialEventRewardStaticModel Reward { get; } = staticModel;

    public abstract void ApplyInstantly(int filmId);

    public float GetRewardValue(int filmId)
    {
        var value = GetRewardValueInternal(filmId);
        // With a bonus of 20, a value of 0.1 becomes 0.12 if IsPositiveReward is true and stays
        // 0.1 if not; -0.1 behaves the other way round. Zero is left alone.
        var isAmplified = IsPositiveReward ? value > 0 : value < 0;
        return isAmplified ? value * GetMultiplier(FindFilm(filmId)) : value;
    }

    public string GetReadableValue(int filmId)
    {
        var value = GetRewardValue(filmId);
        // Only the plus is added here, because a negative number brings its own sign.
        return (value > 0 ? "+" : "") + ToStringTransformer(value);
    }

    protected abstract float GetRewardValueInternal(int filmId);

    protected abstract string ToStringTransformer(float value);

    protected FilmController FindFilm(int filmId) => filmsSystem.FilmsInProduction[filmId];

    protected static string ToPercent(float fraction) => GameLanguage.ToPercent(fraction * 100, "N2");

    /// <summary>
    /// Bonuses are percentages and add up: actors with 10 and 15 give 1.25.
    /// </summary>
    static float GetMultiplier(FilmController film) =>
        1 + film.Actors.Sum(actor => actor.Stats.GetActorPerkBonus(eActorPerkStat.PAPARAZZIED)) / 100;
}

/// <summary>A reward that acts as soon as its option is chosen.</summary>
public abstract class InstantRewardApplicator(SpecialEventRewardStaticModel staticModel, IFilmsSystem filmsSystem)
    : RewardApplicator(staticModel, filmsSystem)
{
    public sealed override bool IsInstantReward => true;

    protected override string ToStringTransformer(float value) => ((int)value).ToString(CultureInfo.InvariantCulture);

    /// <summary>
    /// Rounds towards positive infinity: 2.1 becomes 3, but -2.9 becomes -2.
    /// </summary>
    protected static int RoundUp(float value) => (int)MathF.Ceiling(value);
}
