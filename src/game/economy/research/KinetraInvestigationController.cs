using Orvanta.Core;
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Times;

namespace Orvanta.Kinetra.Modules.Investigations;

/// <summary>A research of the film studio: what it is called, what its next level costs, and how long it still takes.</summary>
public sealed class KinetraInvestigationController(InvestigationModel model, BonusController? bonus)
    : InvestigationController(model, bonus), IInProgressService
{
    public const string ICON_NAME = "icon_research_progress";

    const string Sheet = "INVESTIGATIONS";

    public KinetraInvestigationStaticModel KinetraInvestigationStaticModel => (KinetraInvestigationStaticModel)Model.StaticModel;

    public string Name => Texts.Get(Id + "_NAME", Sheet);

    public string Description => Texts.Get(Id + "_DESC", Sheet);

    public string IconName => ICON_NAME;

    /// <summary>Seconds: what is left while it runs, otherwise all that the next level takes.</summary>
    public int RemainingResearchTime =>
        Model.IsAtMaxLevel ? 0
        : Model.IsLeveling ? Math.Max(0, FinishTime - TimeService.RealTime)
        : Model.NextLevelTime;

    /// <summary>0 to 1 while it runs.</summary>
    public float CurrentResearchProgress => Model is { IsLeveling: true, NextLevelTime: > 0 }
        ? 1 - (float)RemainingResearchTime / Model.NextLevelTime
        : 0;

    public eBonusType BonusType => Bonus?.Model.Template.type.ToEnumType<eBonusType>() ?? eBonusType.NONE;

    public string BonusExternalID => Bonus?.Model.ExternalId ?? "";

    /// <summary>Whether <see cref="MoneyCost"/> is a price in gems.</summary>
    public bool IsPremium => KinetraInvestigationStaticModel.currencyType != eCurrencyType.MONEY;

    public int IdeaPointsCost => Model.IsAtMaxLevel ? 0 : KinetraInvestigationStaticModel.ideaPointsCost.AtOrNearest(Model.Level);

    public float MoneyCost => Model.IsAtMaxLevel ? 0 : Model.NextLevelCost;

    /// <summary>The research that must be complete before this one, if any.</summary>
    public KinetraInvestigationController? PreviousInvestigation =>
        KinetraInvestigationStaticModel.previousInvestigation is { Length: > 0 } id ? InvestigationsService.Find(id) : null;

    int IInProgressService.RemainingTime => RemainingResearchTime;

    float IInProgressService.Progress => CurrentResearchProgress;

    [Inject]
    ITimeService TimeService { get; set; } = null!;

    [Inject]
    IInvestigationsService InvestigationsService { get; set; } = null!;

    [Inject]
    Localization Texts { get; set; } = null!;

    public bool PreviousInvestigationResearched() => PreviousInvestigation?.Model.IsAtMaxLevel ?? true;
}
