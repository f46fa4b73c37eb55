using Orvanta.Messaging;

namespace Orvanta.Core.Events
{
    public readonly record struct LoginOkEvent : IMessageBusEvent;

    public readonly record struct LoginErrorEvent(int result, int errorCode) : IMessageBusEvent;

    /// <summary>The player gives up the studio that can't be read any more, and founds a new one.</summary>
    public readonly record struct NewStudioWantedEvent : IMessageBusEvent;

    /// <summary>Game and server no longer agree; the game starts anew.</summary>
    public readonly record struct SyncErrorEvent(int ErrorCode) : IMessageBusEvent;

    /// <summary>Asks for the push token to be sent again.</summary>
    public sealed record EventRequestToken : IMessageBusEvent;
}

namespace orvanta.corebase.user.events
{
    /// <summary>The account is there and whoever waited for the login has gone on.</summary>
    public readonly record struct EventUserLoaded : IMessageBusEvent;
}
