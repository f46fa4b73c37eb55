namespace Orvanta.Core.Game.Base.Model.Quests;

/// <summary>A quest that the player has, together with what was written of it.</summary>
public sealed class Quest(QuestStaticModel template, QuestDynamicModel data) : IModel
{
    public QuestStaticModel Template => template;

    public QuestDynamicModel Data => data;

    public string Id
    {
        get => data.id;
        set => data.id = value;
    }
}
