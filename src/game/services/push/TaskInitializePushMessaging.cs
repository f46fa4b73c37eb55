using Orvanta.Core.Push;

namespace Orvanta.Game.Tasks;

/// <summary>Starts push messaging. It must have begun before the login is answered, which the token waits for.</summary>
public sealed class TaskInitializePushMessaging : Core.Task
{
    [Inject]
    PushMessagingController PushMessaging { get; set; } = null!;

    protected override void DoStart() => PushMessaging.Initialize(Complete);
}
