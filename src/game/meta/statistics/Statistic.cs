namespace Orvanta.Core;

/// <summary>A counter of the player's progress. It changes the very record that the server's data hold.</summary>
public sealed class Statistic(StatisticsDynamicModel data) : IModel
{
    public delegate Statistic Factory(StatisticsDynamicModel data);

    public string Id { get; set; } = data.id;

    public StatisticsDynamicModel Data { get; set; } = data;
}
