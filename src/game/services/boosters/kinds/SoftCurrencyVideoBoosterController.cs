/*
 * Turns a drawn number of seconds into money at the studio's present income. RestartInternal fixes
 * the amount, GetRewardAmount applies the bonus factor, and ClaimInternal pays out and clears both
 * figures. After a claim the reward reads as zero until the next restart.
 */
using System.Numerics;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.EconomyBalance;
using Orvanta.Kinetra.Modules.ResourcesEffects;
using Orvanta.Kinetra.Modules.Wages;

namespace Orvanta.Kinetra.Modules.VideoBoosters;

/// <summary>Pays some minutes of the studio's income at once; its amounts are seconds.</summary>
public sealed class SoftCurrencyVideoBoosterController(
    KinetraVideoBoosterModel model, WagesSettings wages, IEconomyBalanceService balance, IResourcesEffectsService effects)
    : VideoBoosterController(model)
{
    const float RewardWithoutIncome = 2630;

    /// <summary>Before the bonus.</summary>
    public float MoneyAmount { get; private set; }

    /// <summary>The seconds of income that the money stands for.</summary>
    public float TimeAmount { get; private set; }

    public override string RewardIconName => "icon_money";

    public override float GetRewardAmount() => BonusFactor * MoneyAmount;

    public override string FormatReward(float reward) => MoneyUtils.ToReadableMoney(reward);

    protected override void RestartInternal()
    {
        TimeAmount = Model.GetAmount();
        // Only whole ticks pay: 100 seconds with a tick of 30 are 3 ticks, so 50 per tick makes
        // 150. A time shorter than one tick gives 0 and falls back to RewardWithoutIncome.
        var income = balance.TotalIncomePerTick * MathF.Floor(TimeAmount / wages.wagesTickTime);
        MoneyAmount = income == 0 ? RewardWithoutIncome : income;
    }

    protected override void ClaimInternal()
    {
        effects.ShowMoneyExplosion();
        effects.AddMoneyAnimated(
            GetRewardAmount(), Vector2.Zero, KinetraCurrencyConstants.VIDEO_BOOSTER_TYPE, eCurrencyConcept.VIDEO_BOOSTER);
        (MoneyAmount, TimeAmount) = (0, 0);
    }
}
