using Orvanta.Core;

namespace orvanta.buildings;

/// <summary>A building that the player owns, together with its kind.</summary>
public sealed class Building(BuildingStaticModel template, BuildingDynamicModel data) : IModel
{
    public BuildingStaticModel Template { get; } = template;

    public BuildingDynamicModel Data { get; } = data;

    public string Id
    {
        get => Data.id;
        set => Data.id = value;
    }
}
