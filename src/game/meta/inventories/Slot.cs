namespace Orvanta.Core;

/// <summary>A place in an inventory and what lies there.</summary>
public sealed class Slot(int position = -1, string itemId = "")
{
    /// <summary>The answer of every look-up that finds nothing; compare by identity.</summary>
    public static readonly Slot NullSlot = new();

    public int position = position;
    public string itemId = itemId;
}
