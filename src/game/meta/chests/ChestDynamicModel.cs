/*
 * Holds the state of one chest; both times stay at the Unix epoch until they are set.
 */
namespace Orvanta.Core;

/// <summary>A chest that the player owns.</summary>
public sealed class ChestDynamicModel
{
    public string id = null!;
    public string templateId = null!;
    public string arena = null!;
    public bool isOpening;
    public DateTime startOpenTime = DateTime.UnixEpoch;
    public DateTime finishOpenTime = DateTime.UnixEpoch;
}
