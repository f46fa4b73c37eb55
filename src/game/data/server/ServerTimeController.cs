using Orvanta.Core;
using Orvanta.Messaging;

namespace orvanta.coreserver.controllers;

/// <summary>Gives the time in whole seconds.</summary>
public interface ITimeProvider
{
    int Time { get; }
}

/// <summary>The server's clock: what the last login said, and the seconds that have passed here since.</summary>
public sealed class ServerTimeController(IMessageBusGlobalSubscriber messageBus, GameTime gameTime, TimeProvider clock)
    : ITimeProvider, ITickable
{
    int referenceTime;
    int localTimeOfReference;
    float timeElapsed;

    /// <summary>The server's time when it last told it, in seconds since 1970; 0 before the first login.</summary>
    public int ServerReferenceTime
    {
        get => referenceTime;
        set => (referenceTime, localTimeOfReference) = (value, LocalTimestamp());
    }

    public int Time => referenceTime + GetDelta();

    /// <summary>Seconds since the server last told the time.</summary>
    public int GetDelta() => LocalTimestamp() - localTimeOfReference;

    public int GetServerTimestamp() => Time;

    public DateTime GetServerTime() => DateTime.UnixEpoch.AddSeconds(Time);

    /// <summary>The offset of this computer's time zone in whole hours, towards zero.</summary>
    public int GetHoursDifferenceWithServer() => clock.LocalTimeZone.GetUtcOffset(clock.GetUtcNow()).Hours;

    /// <summary>Posts at most one second a frame; that frame's own time is not counted.</summary>
    public void Tick()
    {
        if (timeElapsed < 1)
        {
            timeElapsed += gameTime.Delta;
            return;
        }

        timeElapsed -= 1;
        messageBus.Notify(new SecondElapsedEvent(Time));
    }

    int LocalTimestamp() => (int)clock.GetUtcNow().ToUnixTimeSeconds();

    public readonly record struct SecondElapsedEvent(int Time) : IMessageBusEvent;
}
