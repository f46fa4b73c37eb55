/*
 * Holds the state that Item reads and changes in place.
 */
namespace Orvanta.Core;

/// <summary>An item that the player owns.</summary>
public sealed class ItemDynamicModel
{
    public string id = null!;
    public string templateId = null!;
    public int level;
    public int quantity;
    /// <summary>
    /// Matched by index with stats_modified_values.
    /// </summary>
    public string[] stats_modified = null!;
    public string[] stats_modified_values = null!;
    public string inventory = null!;
}
