namespace Orvanta.Core.Game.Base.Model.Quests;

/// <summary>A quest as it was written: its goals and what it pays. The goal lists run side by side.</summary>
public class QuestStaticModel
{
    public string id = "";

    /// <summary>The server decides when the quest is done, not the game.</summary>
    public bool resolved_at_server;

    /// <summary>Key of the quest's text.</summary>
    public string description = "";

    public string[] reward_resource = [];
    public int[] reward_amount = [];
    public string[] goal_check = [];

    /// <summary>"GLOBAL" counts from the beginning of the game, "QUEST" from the beginning of the quest.</summary>
    public string[] goal_context = [];

    public string[] goal_parameter = [];
    public int[] goal_value = [];
    public string reward_gacha = "";
    public string reward_chest = "";
    public int xp;
}

/// <summary>A quest of the film studio.</summary>
public sealed class KinetraQuestStaticModel : QuestStaticModel
{
    /// <summary>Values for the places in the quest's text.</summary>
    public string[] format_fields = [];
}
