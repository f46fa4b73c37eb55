/*
 * Joins a quest's template, which holds its goals and rewards, to the player's record of it, and
 * gives QuestsSystem one place to read both. Check types and contexts are taken from the template
 * once, at construction; progress and flags are read from the record at each call. Setting Id,
 * IsCompleted or IsClaimed writes straight into that record, so whoever shares it sees the change.
 */
namespace Orvanta.Core.Game.Base.Model.Quests;

/// <summary>A quest that the player has, together with what was written of it. An index beyond a list gives its neutral value.</summary>
public sealed class Quest(QuestStaticModel template, QuestDynamicModel data) : IModel
{
    const string None = "none";

    /// <summary>
    /// Autofac fills in this delegate and matches its parameters to the constructor's by name, so
    /// rename them together.
    /// </summary>
    public delegate Quest Factory(QuestStaticModel template, QuestDynamicModel data);

    /// <summary>From when a goal counts: a LOCAL one from the start of the quest.</summary>
    public enum EContext { NONE, GLOBAL, LOCAL }

    public QuestStaticModel Template { get; } = template;

    public QuestDynamicModel Data => data;

    public string[] GoalCheck { get; } = [.. template.goal_check];

    public EContext[] GoalContext { get; } = Array.ConvertAll(template.goal_context, ParseContext);

    public string Id
    {
        get => data.id;
        set => data.id = value;
    }

    public bool IsCompleted
    {
        get => data.is_completed;
        set => data.is_completed = value;
    }

    public bool IsClaimed
    {
        get => data.is_claimed;
        set => data.is_claimed = value;
    }

    public string DefinitionKey => Template.id + "_DEFINITION";

    public int StartTime => data.start_time;

    public bool IsCheckedInServer => Template.resolved_at_server;

    public bool IsCheckedInClient => !IsCheckedInServer;

    public int RewardsCount => Template.reward_resource.Length;

    public int ChecksCount => GoalCheck.Length;

    public string RewardGachaId => Template.reward_gacha;

    public string RewardChestId => Template.reward_chest;

    /// <summary>
    /// A template without a gacha has an empty text or "none" here.
    /// </summary>
    public bool HasRewardGacha => RewardGachaId is not ("" or None);

    public bool GetIsServerQuest() => IsCheckedInServer;

    public string GetResourceRewardId(int index) => Template.reward_resource.ElementAtOrDefault(index) ?? None;

    /// <summary>
    /// Gives 0 when there are fewer amounts than resources, so such a reward adds nothing.
    /// </summary>
    public int GetResourceRewardAmount(int index) => Template.reward_amount.ElementAtOrDefault(index);

    /// <summary>
    /// Beyond the list this gives "none", which QuestGoals can't measure, so such a goal is never
    /// met.
    /// </summary>
    public string GetCheckType(int index) => GoalCheck.ElementAtOrDefault(index) ?? None;

    public EContext GetContext(int index) => GoalContext.ElementAtOrDefault(index);

    public string GetParameter(int index) => Template.goal_parameter.ElementAtOrDefault(index) ?? "";

    public int GetTargetValue(int index) => Template.goal_value.ElementAtOrDefault(index);

    public int GetInitialValue(int index) => data.goal_start_amount.ElementAtOrDefault(index);

    public float GetProgress(int index) => data.progress.ElementAtOrDefault(index);

    public string GetVisualProgress(int index) => data.visual_progress.ElementAtOrDefault(index) ?? "";

    /// <summary>
    /// Case doesn't matter: "local" gives LOCAL. Other words give NONE, which QuestsSystem counts
    /// like GLOBAL, without subtracting a start amount.
    /// </summary>
    static EContext ParseContext(string text) =>
        text.ToUpperInvariant() switch { "GLOBAL" => EContext.GLOBAL, "LOCAL" => EContext.LOCAL, _ => EContext.NONE };
}
