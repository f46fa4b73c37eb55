using Orvanta.Kinetra.Modules.Investigations;

namespace Orvanta.Kinetra.Modules.Currency;

/// <summary>Knows how much of a currency a studio can hold.</summary>
public interface ICurrencyLimitService
{
    double GetCurrencyLimit(string currencyType);
}

/// <summary>Idea points are for research, so nobody needs more of them than all research costs.</summary>
public sealed class CurrencyLimitService : ICurrencyLimitService
{
    [Inject]
    IInvestigationsService Investigations { get; set; } = null!;

    public double GetCurrencyLimit(string currencyType) => currencyType == CurrencyService.IDEAPOINTS_CURRENCY
        ? Investigations.GetAllInvestigationsIdeaPointsPrice()
        : double.MaxValue;
}
