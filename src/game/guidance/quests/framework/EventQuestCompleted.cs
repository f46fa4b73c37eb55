/*
 * Carries the id of a completed quest over the message bus.
 */
using Orvanta.Messaging;

namespace Orvanta.Core.Game.Base.Model.Quests.Events;

public sealed record EventQuestCompleted(string IdQuestCompleted) : IMessageBusEvent;
