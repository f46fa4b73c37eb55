/*
 * Guards the start and the early end of research, so that one runs at a time and is paid for
 * before it begins. Whether something runs is read from the models through CurrentInvestigation,
 * which needs no notice when a tick ends a level. The researcher count and the building level are
 * kept until their Invalidate methods are called, so whoever changes either must call them.
 */
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Employees;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Investigations;

/// <inheritdoc cref="IInvestigationsService"/>
public sealed class InvestigationsService(
    IInvestigationSystem system, ICurrencyService currency, IEmployeesSystem employees, IZonesSystem zones, EngineLog log)
    : IInvestigationsService
{
    int? numberOfInvestigators;
    int? buildingLevel;
    double allPrices;

    public bool IsAnyInvestigationInProcess => CurrentInvestigation is not null;

    public int NumberOfInvestigators => numberOfInvestigators ??=
        employees.Employees.Values.Count(employee => employee.EmployeeModel.PeopleType == eKinetraPeopleType.RESEARCH_EMPLOYEE);

    /// <summary>
    /// Without a laboratory the level is 0, and that answer is kept as well until it is
    /// invalidated.
    /// </summary>
    public int InvestigationBuildingLevel => buildingLevel ??= zones.FindLaboratory()?.Level ?? 0;

    public KinetraInvestigationController? CurrentInvestigation
    {
        // The remembered research serves while it is leveling. Once it has finished, or after a
        // load, the system is searched for another, and while none runs each call searches again.
        get => field is { Model.IsLeveling: true }
            ? field
            : field = system.FindFirst(investigation => investigation.Model.IsLeveling) as KinetraInvestigationController;
        private set;
    }

    IEnumerable<KinetraInvestigationController> All => system.Investigations.OfType<KinetraInvestigationController>();

    public eInvestigationAvailableResult CanStartInvestigation(KinetraInvestigationController investigation) =>
        CanPayFor(investigation) && !IsAnyInvestigationInProcess
            ? eInvestigationAvailableResult.AVAILABLE
            : eInvestigationAvailableResult.NOT_AVAILABLE;

    /// <summary>
    /// Premium research is left out, and the previous research is asked for here although
    /// CanStartInvestigation does not ask for it.
    /// </summary>
    public bool CanStartAnyInvestigation() =>
        !IsAnyInvestigationInProcess && All.Any(each => !each.IsPremium && each.PreviousInvestigationResearched() && CanPayFor(each));

    public void StartInvestigation(KinetraInvestigationController investigation)
    {
        if (CanStartInvestigation(investigation) != eInvestigationAvailableResult.AVAILABLE)
        {
            log.Warning($"Tried to start investigation of {investigation.Id} but it can't be investigated!");
            return;
        }

        // Both prices are taken before the level-up starts, since a level without duration rises
        // at once and the prices would then be those of the following level.
        currency.SpendIdeaPoints(investigation.IdeaPointsCost, KinetraCurrencyConstants.INVESTIGATION_TYPE, eCurrencyConcept.RESEARCH);
        currency.SpendMoney(investigation.MoneyCost, KinetraCurrencyConstants.INVESTIGATION_TYPE, eCurrencyConcept.RESEARCH);
        // Set before the start, so that a listener asking for the current research gets this one
        // without a search.
        CurrentInvestigation = investigation;
        investigation.StartLevelUp();
    }

    public void FinishInvestigation(KinetraInvestigationController investigation)
    {
        // With nothing running the current research is null, so the call only logs a warning.
        if (investigation == CurrentInvestigation)
            investigation.FinishLevelUp();
        else
            log.Warning("Tried to finish an investigation of that is not the current one!");
    }

    public void InvalidateNumberOfInvestigators() => numberOfInvestigators = null;

    public void InvalidateInvestigationBuildingLevel() => buildingLevel = null;

    public double GetAllInvestigationsIdeaPointsPrice()
    {
        // Zero stands for not yet summed. Every entry of the price lists counts, whatever level
        // has been reached: prices of 0, 10 and 20 add 30. Later calls return the stored sum.
        if (allPrices == 0)
            allPrices = All.SelectMany(investigation => investigation.Model.StaticModel.LevelUpCost).Sum(price => (double)price);
        return allPrices;
    }

    public bool CanStillFind(eBonusType bonus) => All.Any(each => each.BonusType == bonus && !each.Model.IsAtMaxLevel);

    public KinetraInvestigationController? Find(string id) => system.Find(id) as KinetraInvestigationController;

    public List<KinetraInvestigationController> Find(eInvestigationType type) =>
        [.. All.Where(investigation => investigation.KinetraInvestigationStaticModel.type == type)];

    /// <summary>
    /// Idea points are needed for either kind of research; only the second price differs, in gems
    /// or in money. At the top level both prices are 0, so the refusal comes from the level checks
    /// and not from the amounts.
    /// </summary>
    bool CanPayFor(KinetraInvestigationController investigation) =>
        currency.IdeaPointsAmount >= investigation.IdeaPointsCost
        && (investigation.IsPremium ? CanBuyWithGems(investigation) : investigation.CanBeInvestigated(currency.MoneyAmount));

    bool CanBuyWithGems(KinetraInvestigationController investigation) =>
        !investigation.Model.IsAtMaxLevel
        && currency.CanAffordGemsPrice((int)investigation.MoneyCost)
        && investigation.MeetTheRequirements(investigation.Model.Level + 1);
}
