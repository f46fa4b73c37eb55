/*
 * Generates two fake notifications whose texts carry their index, so they can be told apart.
 */
using Orvanta.Core.Notifications;

namespace Orvanta.Game.Test;

/// <summary>Two notifications within ten seconds, to see that they arrive.</summary>
public sealed class TestNotificationGenerator(LocalPushNotificationApi localPushSystem) : LocalPushNotificationGenerator(localPushSystem)
{
    const int SecondsApart = 5;

    public override PendingNotification[] GenerateNotifications() => [Create(0), Create(1)];

    PendingNotification Create(int i)
    {
        // Adding one keeps the first from being due at once: index 0 gives 5 seconds, index 1
        // gives 10.
        var seconds = (i + 1) * SecondsApart;
        var fake = LocalPushSystem.CreateFakeNotification($"TITLE_{i}", $"SUBTITLE_{i}", $"DESCRIPTION_{i}", $"TEST_{i}", seconds);
        return fake with { imageUrl = $"IMAGEURL_{i}" };
    }
}
