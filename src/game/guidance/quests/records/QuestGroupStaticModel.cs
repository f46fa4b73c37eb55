namespace Orvanta.Core.Game.Base.Model.Quests;

/// <summary>Quests that belong together, and how many of them run at once.</summary>
public sealed class QuestGroupStaticModel
{
    public string id = "";
    public int start_date;
    public int end_date;
    public bool active_on_register;
    public int active_quests;
    public string manager = "";
    public string[] quests = [];
    public string manager_parameter = "";
}
