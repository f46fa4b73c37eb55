using Orvanta.Messaging;

namespace Orvanta.Core;

/// <summary>The server has opened a chest or drawn a spin.</summary>
public sealed record EventGachaCallSuccessful(GachaPrizesModel[]? prizes) : IMessageBusEvent;
