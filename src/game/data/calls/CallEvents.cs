using Orvanta.Messaging;

namespace Orvanta.Core.Server.Calls;

/// <summary>Posted for each attempt to send a command.</summary>
public sealed record CallStartedEvent(CallBase Call) : IMessageBusEvent;

public sealed record CallSuccessEvent(CallBase Call, string Reply) : IMessageBusEvent;

/// <summary>The server refused, or could not be reached.</summary>
public sealed record CallServerErrorEvent(CallBase Call, int ErrorCode, string Reply) : IMessageBusEvent
{
    public string ErrorId => ErrorCode.ToString();
}

/// <summary>The game could not read the reply, or failed over it.</summary>
public sealed record CallClientErrorEvent(CallBase Call, Exception Exception, string Reply) : IMessageBusEvent;

/// <summary>Something between game and server answered with a page of its own.</summary>
public sealed record CallProxyErrorEvent(CallBase Call) : IMessageBusEvent
{
    public string ErrorId => "PROXY_ERROR";

    public int ErrorCode => ErrorCodes.ConnectionError;

    public string Reply => "Your ISP or proxy is blocking the connection to the game servers.";
}

public sealed record OnCallBaseOk(CallBase CallObject) : IMessageBusEvent;

public sealed record OnCallAnotherDeviceError(CallBase CallObject) : IMessageBusEvent;
