using orvanta.coreserver.controllers;
using Orvanta.Core.Analytics;
using Orvanta.Messaging;

namespace Orvanta.Core.Server.Calls;

/// <summary>What every command works with; each one hands it on to <see cref="CallBase"/>.</summary>
public sealed record CallServices(
    IWebCallEngine CallEngine,
    IMessageBusGlobalSubscriber MessageBus,
    IAnalyticsProvider Analytics,
    IJsonSystem Json,
    ServerTimeController ServerTime,
    CoreServerSettings ServerSettings,
    GameSettings GameSettings,
    KernelSettings KernelSettings,
    UserModel Player,
    IGameDynamicModel DynamicData,
    IGameStaticModel GameData,
    IPreferences Preferences,
    FileWriter Files,
    IServerCallEventsListener? EventsListener = null);

/// <summary>Watches every command, if somebody is bound to do so.</summary>
public interface IServerCallEventsListener
{
    void OnServerCallStart(CallBase call);

    void OnServerCallFinished(CallBase call, bool hasSucceed);
}
