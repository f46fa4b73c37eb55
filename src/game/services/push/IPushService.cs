namespace Orvanta.Core.Push;

public enum ePushDependencyStatus { Available, Unavailable }

/// <summary>The platform's push-messaging service. Its events are raised on the main thread.</summary>
public interface IPushService
{
    /// <summary>Carries the address at which push messages reach this installation.</summary>
    event Action<string> TokenReceived;

    /// <summary>Carries a message's data.</summary>
    event Action<IReadOnlyDictionary<string, string>> MessageReceived;

    /// <param name="onChecked">May be called on any thread.</param>
    void CheckDependencies(Action<ePushDependencyStatus> onChecked);
}
