/*
 * Moves a research between resting and leveling. StartLevelUp stores an end time, Tick compares it
 * with the clock, and FinishLevelUp raises the level, applies the bonus and tells the listener; a
 * level without duration goes straight to the finish. All progress lives in the model, which
 * loading fills without telling the listener.
 */
using orvanta.coreserver.controllers;
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Times;

namespace Orvanta.Kinetra.Modules.Investigations;

public interface IInvestigationEventListener
{
    /// <summary>For a level that takes no time this comes after its end.</summary>
    void OnInvestigationStartedLeveling(InvestigationController investigation);

    void OnInvestigationFinishedLeveling(InvestigationController investigation);
}

public interface IInvestigationBuildSpeedService
{
    /// <summary>What the duration of a level is multiplied by.</summary>
    float GetBuildSpeedForInvestigation(InvestigationController investigation);
}

/// <summary>One research: it rises level by level on the server's clock, and grants its bonus anew with each.</summary>
public class InvestigationController(InvestigationModel model, BonusController? bonus)
{
    readonly List<InvestigationController> parents = [];
    readonly List<InvestigationController> childs = [];

    public InvestigationModel Model { get; } = model;

    public BonusController? Bonus { get; } = bonus;

    public string Id => Model.StaticModel.Id;

    public IReadOnlyList<InvestigationController> Parents => parents;

    public IReadOnlyList<InvestigationController> Childs => childs;

    /// <summary>The server's second in which the running level-up ends.</summary>
    protected int FinishTime => Waits.End(ref Model.TimeFinishLevelUp, Clock.Time, LevelUpDuration);

    [Inject]
    IInvestigationEventListener Listener { get; set; } = null!;

    [Inject]
    IStatisticsSystem Statistics { get; set; } = null!;

    [Inject]
    ITimeProvider Clock { get; set; } = null!;

    [Inject]
    IInvestigationBuildSpeedService BuildSpeed { get; set; } = null!;

    [Inject]
    EngineLog Log { get; set; } = null!;

    /// <summary>
    /// The cast drops the fraction: a factor of 0.5 on 15 seconds gives 7.
    /// </summary>
    int LevelUpDuration => (int)(BuildSpeed.GetBuildSpeedForInvestigation(this) * Model.NextLevelTime);

    /// <summary>
    /// Costs and requirements are those of the level to be reached, so a research at level 0 is
    /// checked against entry 1.
    /// </summary>
    public bool CanBeInvestigated(double userMoney) =>
        !Model.IsAtMaxLevel && userMoney >= Model.NextLevelCost && MeetTheRequirements(Model.Level + 1);

    /// <summary>Whether the statistics have reached what a level asks of them.</summary>
    public bool MeetTheRequirements(int level)
    {
        var (names, goals) = (Model.StaticModel.prerequisitesToLevelUp, Model.StaticModel.prerequisitesGoalsToLevelUp);
        // A level without an entry in either list asks for nothing. With names [[],[a,b]] and
        // goals [[],[5,10]], level 1 needs a at 5 and b at 10, while level 2 is met at once.
        if (level >= names.Length || level >= goals.Length)
            return true;
        if (names[level].Length == goals[level].Length)
            return names[level].Zip(goals[level], (name, goal) => Statistics.GetInt(name) >= goal).All(isMet => isMet);
        // Groups of unequal length cannot be paired, so they are logged and the level counts as
        // met.
        Log.Error("#Investigation# - The preresquisites lenght must coincide.");
        return true;
    }

    /// <summary>Whoever calls has seen to it that the level can be researched, and has paid.</summary>
    public void StartLevelUp()
    {
        // Here the level is finished before the start is announced, so the listener then finds
        // IsLeveling already false.
        if (Model.NextLevelTime == 0)
        {
            FinishLevelUp();
        }
        else
        {
            Model.IsLeveling = true;
            Model.TimeFinishLevelUp = Clock.Time + LevelUpDuration;
        }
        Listener.OnInvestigationStartedLeveling(this);
    }

    public void FinishLevelUp()
    {
        Model.IsLeveling = false;
        // The level rises before the bonus is applied, since the bonus takes its level from this
        // same model. The listener comes last because it saves and shows the new state.
        Model.Level++;
        ApplyBonus();
        Listener.OnInvestigationFinishedLeveling(this);
    }

    public void Tick()
    {
        // The end itself still counts as running: with an end at 100, the level finishes at 101.
        // One call finishes at most one level, as finishing clears IsLeveling.
        if (Model.IsLeveling && FinishTime < Clock.Time)
            FinishLevelUp();
    }

    public void LoadPersisentData(InvestigationSaveModel saveModel)
    {
        Model.Level = saveModel.Level;
        Model.IsLeveling = saveModel.IsLeveling;
        Model.TimeFinishLevelUp = saveModel.TimeFinishLevelUp;
        ApplyBonus();
    }

    public InvestigationSaveModel GeneratePersistentData() => new(Id, Model.Level, Model.TimeFinishLevelUp, Model.IsLeveling);

    /// <summary>
    /// Links both sides, so the parent must not also be told of its child.
    /// </summary>
    public void AddParent(InvestigationController parent)
    {
        parents.Add(parent);
        parent.childs.Add(this);
    }

    public void Dispose()
    {
        parents.Clear();
        childs.Clear();
    }

    void ApplyBonus()
    {
        // Level 0 means nothing has been researched yet, so a fresh or loaded research at 0 grants
        // nothing.
        if (Model.Level > 0)
            Bonus?.Apply();
    }
}
