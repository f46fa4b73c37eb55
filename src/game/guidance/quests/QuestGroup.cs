namespace Orvanta.Core.Game.Base.Model.Quests;

/// <summary>Quests that belong together; the warehouse puts them in.</summary>
public sealed class QuestGroup(QuestGroupStaticModel template, QuestGroupDynamicModel data) : IModel
{
    public QuestGroupStaticModel Template => template;

    public QuestGroupDynamicModel Data => data;

    /// <summary>By id.</summary>
    public Dictionary<string, Quest> Quests { get; } = [];

    public string Id
    {
        get => data.id;
        set => data.id = value;
    }
}
