using Autofac;
using orvanta.buildings;
using Orvanta.Core;
using Orvanta.Core.Server;
using Orvanta.Core.Server.Calls;

namespace Orvanta.Kinetra.DevTools;

/// <summary>
/// Answers for the game server when something was done to a sample building, which no real server knows. The reply says what a server
/// would find by the same rules: the player holds what the operation has left in the engine's store.
/// </summary>
/// <remarks>It answers at once, because the next operation starts from the player's amounts.</remarks>
sealed class SampleServer(WebCallJsonEngine server, ReplyReader replies, BuildingsController buildings, IJsonSystem json) : IWebCallEngine
{
    public void AddNewCall(CallBase newCall)
    {
        if (newCall is CallBuildingsBase)
            replies.Read(newCall, json.SerializeObject(new { result = 1, player = new { buildings.resources.resources } }));
        else
            server.AddNewCall(newCall);
    }

    public void InitEngine() => server.InitEngine();

    public void Stop() => server.Stop();
}

/// <summary>For the root scope, after the real connection.</summary>
sealed class SampleServerInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<IWebCallEngine, SampleServer>();
}
