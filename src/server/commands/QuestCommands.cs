/*
 * Works out which quests are open from a single piece of state, the account's ClaimedQuests, each
 * time it is asked. Claim adds an id there, pays the reward and answers with the lists as they
 * stand afterwards; Refresh answers with them and changes nothing. The login reply uses the same
 * two lists.
 */
namespace Orvanta.Kinetra.Server;

/// <summary>Hands out the studio's quests in the order of their group, and pays each of them once.</summary>
static class QuestCommands
{
    /// <summary>Money that the game pays by itself when it shows the reward.</summary>
    const string PaidByGame = "gold";

    public static object Refresh(Call call) => new { player = call.Account.Player, dynamicData = Open(call) };

    public static object Claim(Call call)
    {
        var group = call.Content.Find<QuestGroupDefinition>("questGroups", call.Text("quest_group"));
        var id = call.Text("quest_id");
        // An unknown group and a quest outside the named group get the same refusal.
        if (group is null || !group.quests.Contains(id))
            throw new Refusal(ErrorCodes.QuestsNotFound);
        // Add is test and mark in one: it returns false for an id already there, so a second claim
        // stops before the payment.
        if (!call.Account.ClaimedQuests.Add(id))
            throw new Refusal(ErrorCodes.QuestsAlreadyClaimed);

        var quest = call.Content.Find<QuestDefinition>("quests", id)!;
        // Zip pairs by position and stops at the shorter list: three resources with two amounts
        // pay two rewards.
        foreach (var (resource, amount) in quest.reward_resource.Zip(quest.reward_amount))
        {
            if (resource != PaidByGame)
                call.Account.Add(resource, amount);
        }
        return new { player = call.Account.Player, dynamicData = Open(call), questGachaReward = new { gacha = Array.Empty<object>() } };
    }

    /// <summary>
    /// A group whose quests are all claimed still appears, with an empty list. With q2 claimed, q1,
    /// q2, q3 becomes q1, q3.
    /// </summary>
    public static object OpenGroups(Call call)
        => call.Content.All<QuestGroupDefinition>("questGroups").ToDictionary(group => group.id, group => new
        {
            group.id,
            template_id = group.id,
            group.start_date,
            group.end_date,
            quests = group.quests.Except(call.Account.ClaimedQuests),
        });

    /// <summary>Whole records, since the game reads a missing number as 0. It measures the progress itself.</summary>
    public static object OpenQuests(Call call)
    {
        var open = call.Content.All<QuestDefinition>("quests").Where(quest => !call.Account.ClaimedQuests.Contains(quest.id));
        // The lists run parallel to goal_value: goals 5 and 10 give progress 0, 0 and the texts
        // "0/5" and "0/10".
        return open.ToDictionary(quest => quest.id, quest => new
        {
            quest.id,
            template_id = quest.id,
            start_time = call.Account.Player.first_session,
            progress = new float[quest.goal_value.Length],
            visual_progress = quest.goal_value.Select(goal => $"0/{goal}"),
            goal_start_amount = new int[quest.goal_value.Length],
            goal_completed = new bool[quest.goal_value.Length],
            is_completed = false,
            is_claimed = false,
        });
    }

    static object Open(Call call) => new { questGroups = OpenGroups(call), quests = OpenQuests(call) };
}
