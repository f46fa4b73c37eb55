using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Relations;
using Orvanta.Saves;
using Orvanta.Times;

namespace Orvanta.Kinetra.Modules.FilmAnalysis;

/// <summary>The analysis of one released film. It goes by the server's clock, so it runs on while the game is closed.</summary>
public sealed class FilmAnalysisController(
    FilmAnalysisModel model,
    FilmAnalysisSettings settings,
    IBonusService bonuses,
    ITimeService time,
    IFilmAnalysisEventsListener listener,
    IRelationsSystem relations,
    IKinetraSaveService saveService,
    ICurrencyService currencies)
{
    /// <summary>What analytics calls the money and idea points that move for an analysis.</summary>
    public const string Reason = "FilmAnalysis";

    public FilmAnalysisModel Model => model;

    /// <summary>An improvement bought during the analysis brings it forward.</summary>
    public int FinishTimestamp => StartTimestamp + GetAnalysisDuration();

    public float RemainingTime => FinishTimestamp - time.RealTime;

    /// <summary>0 to 1.</summary>
    public float ProgressNormalized => GetAnalysisDuration() is > 0 and var duration
        ? Math.Clamp((float)(time.RealTime - StartTimestamp) / duration, 0, 1)
        : 1;

    int StartTimestamp => Waits.Start(ref model.startAnalysisTimestamp, time.RealTime);

    public float GetAnalysisCost() => settings.CostMultiplier * model.totalResourcePoints;

    /// <summary>In seconds.</summary>
    public int GetAnalysisDuration() =>
        Math.Max(0, (int)MathF.Ceiling(settings.TimeMultiplier * (model.totalResourcePoints - bonuses.GetFilmAnalysisTimeRawBonus())));

    public int GetAnalysisIdeaPoints() => (int)MathF.Ceiling(
        (1 + bonuses.GetIdeaPointsAnalysisBonus()) * (MathF.Sqrt(model.totalResourcePoints) * settings.IdeasPointsMultiplier));

    public int MaxUnlockedClues() => bonuses.GetFilmAnalysisCluesRawBonus() + model.length switch
    {
        eFilmLengthType.UNKNOWN or eFilmLengthType.CLIP or eFilmLengthType.SHORT => 1,
        eFilmLengthType.REGULAR or eFilmLengthType.LONG => 2,
        eFilmLengthType.AAA => 3,
        _ => 0,
    };

    /// <summary>Whether the report can tell anything that no earlier one has told.</summary>
    public bool HasNewClues() => relations.LockedRelations.Values.Any(unknown => unknown.Exists(model.possibleClues.Contains));

    public bool CanStartAnalysis() =>
        model.currentState == eAnalysisState.READY_TO_ANALIZE && currencies.CanAffordMoneyPrice(GetAnalysisCost());

    public void StartAnalysis()
    {
        currencies.SpendMoney(GetAnalysisCost(), Reason, eCurrencyConcept.FILM_ANALYSIS);
        (model.currentState, model.startAnalysisTimestamp) = (eAnalysisState.ANALYZING, time.RealTime);
        listener.OnFilmAnalysisStarted(this);
    }

    /// <summary>The listener pays and then saves, so that no save has the analysis finished but unpaid.</summary>
    public void FinishAnalysis()
    {
        UnlockClues();
        model.currentState = eAnalysisState.UNCOVERED;
        listener.OnFilmAnalysisFinished(this);
    }

    /// <summary>The player has opened the report.</summary>
    public void UncoverAnalysis()
    {
        model.currentState = eAnalysisState.ANALYZED;
        saveService.Save();
    }

    void UnlockClues()
    {
        for (var draws = MaxUnlockedClues(); draws > 0 && relations.UnlockRandomRelation(model.possibleClues) is { } clue; draws--)
        {
            model.possibleClues.Remove(clue);
            model.discoveredClues.Add(clue);
        }
    }
}
