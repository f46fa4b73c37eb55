/*
 * Joins a group's template to the player's record of it. QuestsConsolidation creates it and later
 * renews its list of quests, and QuestsSystem reads its times to decide whether it is available.
 */
namespace Orvanta.Core.Game.Base.Model.Quests;

/// <summary>Quests that belong together; the warehouse puts them in.</summary>
public sealed class QuestGroup(QuestGroupStaticModel template, QuestGroupDynamicModel data) : IModel
{
    public delegate QuestGroup Factory(QuestGroupStaticModel template, QuestGroupDynamicModel data);

    public QuestGroupStaticModel Template => template;

    public QuestGroupDynamicModel Data => data;

    /// <summary>By id.</summary>
    public Dictionary<string, Quest> Quests { get; } = [];

    public string Id
    {
        get => data.id;
        set => data.id = value;
    }

    public int StartTime => template.start_date;

    /// <summary>
    /// The last moment that still counts, since QuestsSystem includes both ends.
    /// </summary>
    public int EndTime => template.end_date;

    public bool ActiveOnRegister => template.active_on_register;

    public int ActiveQuests => template.active_quests;

    public string ManagerId => template.manager;

    public string ManagerParameter => template.manager_parameter;

    /// <summary>When this player got the group.</summary>
    public int StartedTime => data.start_date;

    /// <summary>
    /// Comes from the player's record; availability is judged by EndTime, from the template.
    /// </summary>
    public int RefreshTime => data.end_date;
}
