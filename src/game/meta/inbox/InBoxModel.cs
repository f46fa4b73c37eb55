/*
 * Keeps the messages and an observable count, which is set separately and not derived from the
 * dictionary.
 */
using R3;

namespace Orvanta.Core.Game.Base.Model.Inbox;

/// <summary>The player's messages.</summary>
public sealed class InBoxModel
{
    readonly ReactiveProperty<int> count = new();

    public int last_refresh;
    public Dictionary<string, Message> messages = [];

    /// <summary>How many messages the server counts.</summary>
    public int message_count
    {
        get => count.Value;
        set => count.Value = value;
    }

    /// <summary>
    /// Hears the current count at once, then each change to it.
    /// </summary>
    public IDisposable SubscribeToClaimed(Action<int> onClaimed) => count.Subscribe(onClaimed);
}
