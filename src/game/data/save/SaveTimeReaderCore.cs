using orvanta.coreserver.controllers;

namespace Orvanta.Saves;

/// <summary>The clock by which copies are sent to the server.</summary>
public interface ISaveTimeReader
{
    int GetCurrentTimestamp();
}

/// <summary>The server's own clock.</summary>
public sealed class SaveTimeReaderCore(ServerTimeController serverTime) : ISaveTimeReader
{
    public int GetCurrentTimestamp() => serverTime.GetServerTimestamp();
}
