/*
 * Tell subscribers of the message bus which clan was joined or left, once the server has confirmed
 * it.
 */
using Orvanta.Messaging;

namespace Orvanta.Frameworks.Clans.Events;

public readonly record struct ClanMemberJoinEvent(string ClanId) : IMessageBusEvent;

public readonly record struct ClanMemberLeaveEvent(string ClanId) : IMessageBusEvent;
