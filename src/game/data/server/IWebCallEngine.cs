using Orvanta.Core.Server.Calls;

namespace Orvanta.Core.Server;

/// <summary>Carries commands to the game server and their answers back.</summary>
public interface IWebCallEngine
{
    /// <summary>Takes a command on, with three tries.</summary>
    void AddNewCall(CallBase newCall);

    /// <summary>Begins to send what waits. The first command does so by itself.</summary>
    void InitEngine();

    /// <summary>Drops all commands, also those under way; none of them hears of an outcome.</summary>
    void Stop();
}

/// <summary>Decides which waiting command goes next.</summary>
public interface IWebCallScheduler
{
    void AddRequest(CallBase callToEnqueue);

    CallBase? GetNextCallToProcess();

    void Clear();
}
