using Orvanta.Messaging;

namespace Orvanta.Core.Events
{
    public readonly record struct LoginOkEvent : IMessageBusEvent;

    /// <summary>The start can't go on.</summary>
    /// <param name="LockedFile">The file that can't be opened, when that is the reason.</param>
    public readonly record struct LoginErrorEvent(
        int result, int errorCode, StartRemedy Remedy = StartRemedy.None, string? LockedFile = null) : IMessageBusEvent;

    /// <summary>What the player may do about a failed start, besides trying again. Each gives something up.</summary>
    public enum StartRemedy
    {
        None,

        /// <summary>The account can't be opened: register anew, and play on with the save of this computer.</summary>
        NewAccount,

        /// <summary>The game fails on the save that was loaded: go back to the copy before it.</summary>
        EarlierSave,

        /// <summary>No copy of the studio can be read any more.</summary>
        NewStudio,
    }

    /// <summary>The player has chosen the remedy that was offered, and has confirmed it.</summary>
    public readonly record struct RemedyChosenEvent(StartRemedy Remedy) : IMessageBusEvent;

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
