using Orvanta.Kinetra.Modules.VideoProfits;

namespace Orvanta.Kinetra.Modules.EconomyBalance;

/// <summary>The books as the balance menu shows them.</summary>
public sealed class UIEconomyBalanceAdapter(IEconomyBalanceService balance, IVideoProfitsService videoProfits)
{
    public float GetBenefits() => balance.BalanceValue;

    public float GetTotalIncome() => balance.TotalIncomePerTick;

    /// <param name="withProfitsBonus">Whether the bonus for advertisements counts while it lasts.</param>
    public float GetStudioIncome(bool withProfitsBonus) =>
        balance.TotalStudioIncomePerTick * (withProfitsBonus ? videoProfits.IncomeFactor : 1);

    /// <inheritdoc cref="GetStudioIncome"/>
    public float GetFilmsIncome(bool withProfitsBonus) =>
        balance.TotalFilmsIncomePerTick * (withProfitsBonus ? videoProfits.IncomeFactor : 1);

    public float GetStudioCost() => balance.TotalCostsPerTick;
}
