namespace Orvanta.Core.Game.Base.Model.Quests;

/// <summary>A group of quests that the player has.</summary>
public sealed class QuestGroupDynamicModel
{
    public string id = null!;
    public string template_id = null!;
    public int start_date;
    public int end_date;
    public string[] quests = null!;
}
