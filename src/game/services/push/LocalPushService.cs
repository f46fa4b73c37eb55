/*
 * Keeps its own list of token listeners, because a token goes to the newly added one alone,
 * through a post to the main thread.
 */
namespace Orvanta.Core.Push;

/// <summary>Push messaging without a network: every new listener gets this installation's token, and no message ever comes.</summary>
public sealed class LocalPushService(IPreferences preferences, MainThread mainThread) : IPushService
{
    const string TokenKey = "push_token";

    readonly List<Action<string>> listeners = [];

    public event Action<string> TokenReceived
    {
        add
        {
            listeners.Add(value);
            mainThread.Post(() => HandToken(value));
        }
        remove => listeners.Remove(value);
    }

    public event Action<IReadOnlyDictionary<string, string>> MessageReceived { add { } remove { } }

    public void CheckDependencies(Action<ePushDependencyStatus> onChecked) => onChecked(ePushDependencyStatus.Available);

    void HandToken(Action<string> listener)
    {
        // The listener may have been removed between the post and this call.
        if (!listeners.Contains(listener))
            return;
        // The token is made at the first request and read from the preferences afterwards, so it
        // stays the same across runs.
        if (!preferences.Has(TokenKey))
            preferences.SetString(TokenKey, Guid.NewGuid().ToString("N"));
        listener(preferences.GetString(TokenKey));
    }
}
