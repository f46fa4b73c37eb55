/*
 * Joins a player's chest to its kind; a new one from ChestFactory has neither until Init sets
 * both.
 */
namespace Orvanta.Core;

/// <summary>A chest together with its kind.</summary>
public sealed class ChestModel
{
    public ChestDynamicModel data { get; set; } = null!;

    public ChestStaticModel template { get; set; } = null!;

    public void Init(ChestDynamicModel newData, ChestStaticModel newTemplate) => (data, template) = (newData, newTemplate);
}

public delegate ChestModel ChestFactory();
