/*
 * Carries out the player's clan operations: checks locally, sends a call, and reports the outcome
 * to analytics and to the caller. Every call goes through Send, which takes new clans into the
 * warehouse before the operation's own success step looks them up there. Refusals made here and
 * errors from the server end in the same handler, built by Failure. The warehouse holds the clans,
 * while the cache only notes how recently and how completely each one arrived, which lets GetClan
 * skip the server. Initialize must run before any operation, since it creates the cache.
 */
using orvanta.coreserver.controllers;
using Orvanta.Core;
using Orvanta.Core.Analytics;
using Orvanta.Core.Server.Calls;
using Orvanta.Frameworks.Clans.Events;
using Orvanta.Messaging;
using static Orvanta.Frameworks.Clans.EClanOperationError;

namespace Orvanta.Frameworks.Clans;

/// <inheritdoc cref="IClanSystem"/>
public sealed partial class ClanSystem(
    UserModel user,
    IGameDynamicModel dynamicModel,
    GameSettings gameSettings,
    ServerTimeController serverTime,
    UserController userController,
    IGameStaticModel staticModel,
    IWarehouse<IClan> clans,
    ClanFactory clanFactory,
    CallFactory callFactory,
    IMessageBusGlobalSubscriber messageBus,
    IAnalyticsProvider analytics) : IClanSystem, IInitializable
{
    ExpirablePartialUniqueList<IClan> cache = null!;

    public void Initialize() => cache = new(serverTime, gameSettings.CLANS_CACHE_EXPIRATION_TIME);

    public bool Create(
        string name, string description, IReadOnlyDictionary<string, string> visuals, Action<IClan?, EClanOperationError> onServerReply)
    {
        // Built before the check, so that a local refusal is logged and reported just like a
        // server error.
        var fail = Failure(ClanOperation.Creation, error => onServerReply(null, error));
        if (IsRefused(CheckCreate(), fail))
            return false;

        // The client makes up the id, and needs it again to find the clan after the reply. User 42
        // at time 5000 gets CLAN_42_5000.
        var clanId = $"CLAN_{user.id_user}_{serverTime.GetServerTimestamp()}";
        var call = callFactory.Create<CallCreateClan>();
        (call.ClanId, call.ClanName, call.ClanDescription, call.ClanVisuals) = (clanId, name, description, visuals);
        return Send(call, fail, () =>
        {
            // Null if the clan isn't in the warehouse after the reply; the caller then gets null
            // together with None.
            var clan = MarkFetched(clanId, isComplete: true);
            analytics.SendEvent(ClanOperation.Creation.Succeeded(("name", name)));
            // Reported only on success, so a refused or failed creation logs no spending.
            ReportCreationCost();
            onServerReply(clan, None);
        });
    }

    public bool Find(string fuzzyName, Action<IEnumerable<IClan>?, EClanOperationError> onServerReply)
    {
        var call = callFactory.Create<CallFindClan>();
        call.FuzzyName = fuzzyName;
        return Send(call, Failure(ClanOperation.Find, error => onServerReply(null, error)), () =>
        {
            var found = MarkFound(call.clanIds);
            analytics.SendEvent(ClanOperation.Find.Succeeded(("name", fuzzyName)));
            onServerReply(found, None);
        });
    }

    public bool FindSuggestions(Action<IEnumerable<IClan>?, EClanOperationError> onServerReply)
    {
        var call = callFactory.Create<CallFindClanSuggestions>();
        return Send(call, Failure(ClanOperation.FindSuggestions, error => onServerReply(null, error)), () =>
        {
            var found = MarkFound(call.clanIds);
            analytics.SendEvent(ClanOperation.FindSuggestions.Succeeded());
            onServerReply(found, None);
        });
    }

    public bool GetClan(string clanId, Action<IClan?, EClanOperationError> onServerReply)
    {
        // A clan known only from a search, or whose entry has expired, is fetched again like an
        // unknown one.
        if (clans.Find(clanId) is not { } known || !IsFresh(known))
            return Fetch<CallGetClanInfo>(clanId, Failure(ClanOperation.GetInfo, error => onServerReply(null, error)), Answer);

        Answer(known);
        return true;

        // Shared by both paths, so an answer from the warehouse is logged and delivered just like
        // a fetched one.
        void Answer(IClan clan)
        {
            analytics.SendEvent(ClanOperation.GetInfo.Succeeded(("clanId", clanId)));
            onServerReply(clan, None);
        }
    }

    public bool Join(string clanId, Action<IClan?, EClanOperationError> onServerReply)
    {
        var fail = Failure(ClanOperation.Join, error => onServerReply(null, error));
        if (IsRefused(CheckJoin(), fail))
            return false;

        return Fetch<CallJoinClan>(clanId, fail, clan =>
        {
            // Sent once the clan is in the warehouse, so subscribers can look it up by this id.
            messageBus.Notify(new ClanMemberJoinEvent(clanId));
            analytics.SendEvent(ClanOperation.Join.Succeeded(("clanId", clanId)));
            onServerReply(clan, None);
        });
    }

    public bool Leave(string clanId, Action<EClanOperationError> onServerReply)
    {
        var fail = Failure(ClanOperation.Leave, onServerReply);
        if (IsRefused(IsMember() ? None : NotInClan, fail))
            return false;

        var call = callFactory.Create<CallLeaveClan>();
        call.ClanId = clanId;
        return Send(call, fail, () =>
        {
            // Subscribers hear of the departure before the caller does.
            messageBus.Notify(new ClanMemberLeaveEvent(clanId));
            analytics.SendEvent(ClanOperation.Leave.Succeeded(("clanId", clanId)));
            onServerReply(None);
        });
    }

    public bool KickPlayer(string clanId, string userId, Action<EClanOperationError> onServerReply)
    {
        var fail = Failure(ClanOperation.KickPlayer, onServerReply);
        if (IsRefused(CheckLeadership(), fail))
            return false;

        var call = callFactory.Create<CallKickPlayerFromClan>();
        (call.ClanId, call.MemberId) = (clanId, userId);
        return Send(call, fail, () =>
        {
            // Counts the clan as fully fetched from now on, so a GetClan soon afterwards needs no
            // call.
            MarkFetched(clanId, isComplete: true);
            analytics.SendEvent(ClanOperation.KickPlayer.Succeeded(("clanId", clanId), ("userId", userId)));
            onServerReply(None);
        });
    }

    public bool UpdateDetails(
        string? description, IReadOnlyDictionary<string, string>? visuals, Action<IClan?, EClanOperationError> onServerReply)
    {
        var fail = Failure(ClanOperation.UpdateDetails, error => onServerReply(null, error));
        if (IsRefused(CheckLeadership(), fail))
            return false;

        var call = callFactory.Create<CallUpdateClanDetails>();
        // An empty description is never put on the call, which is how it comes to mean no change.
        if (!string.IsNullOrEmpty(description))
            call.Description = description;
        if (visuals != null)
            call.Visuals = visuals;
        return Send(call, fail, () =>
        {
            // Only the leader gets this far, so the clan to look up is the player's own.
            var clan = MarkFetched(user.clanId, isComplete: true);
            analytics.SendEvent(ClanOperation.UpdateDetails.Succeeded());
            onServerReply(clan, None);
        });
    }

    public bool UpdateDescription(string description, Action<IClan?, EClanOperationError> onServerReply) =>
        UpdateDetails(description, visuals: null, onServerReply);

    /// <summary>
    /// The empty description makes UpdateDetails send the visuals alone.
    /// </summary>
    public bool UpdateVisuals(IReadOnlyDictionary<string, string> visuals, Action<IClan?, EClanOperationError> onServerReply) =>
        UpdateDetails(description: "", visuals, onServerReply);

    /// <summary>
    /// Send runs this after each successful reply, so it has to cope with there being nothing new.
    /// </summary>
    public void RefreshWarehouses()
    {
        if (dynamicModel is not IClansContainer container)
            return;

        // Clans already in the warehouse are skipped and keep the object and record that they
        // have.
        foreach (var id in container.Clans.Where(id => clans.Find(id) == null))
        {
            if (container.GetClan(id) is not { } record)
                continue;
            var clan = clanFactory();
            // Comes before Register, so that nobody finds a clan in the warehouse with a blank
            // record.
            clan.AssociateWith(record);
            clans.Register(id, clan);
        }
        // Waits for the end of the loop, when the new clans are all registered, and runs even if
        // there were none.
        clans.ResolvePending();
    }

    /// <summary>
    /// Returns true for a refusal after calling fail, so the operation has only to return false.
    /// </summary>
    static bool IsRefused(EClanOperationError verdict, Action<EClanOperationError> fail)
    {
        if (verdict != None)
            fail(verdict);
        return verdict != None;
    }

    /// <summary>How an operation ends badly, whether it is refused here or by the server.</summary>
    Action<EClanOperationError> Failure(ClanOperation operation, Action<EClanOperationError> tellCaller) => error =>
    {
        // Logged before the caller is told, so the event is sent even if the callback throws.
        analytics.SendEvent(operation.Failed(error));
        tellCaller(error);
    };

    /// <summary>
    /// Returns true because the call has been sent; whether it succeeds is known only through the
    /// two callbacks.
    /// </summary>
    bool Send(CallBase call, Action<EClanOperationError> fail, Action succeed)
    {
        call.Call(
            onOk: _ =>
            {
                // Must precede succeed, which looks clans up in the warehouse and would miss those
                // that this reply brought.
                RefreshWarehouses();
                succeed();
            },
            onFail: _ => fail((EClanOperationError)call.errorCode));
        return true;
    }

    /// <summary>Sends a command that has only succeeded if the clan is known afterwards.</summary>
    bool Fetch<TCall>(string clanId, Action<EClanOperationError> fail, Action<IClan> succeed) where TCall : CallClanBase
    {
        var call = callFactory.Create<TCall>();
        call.ClanId = clanId;
        return Send(call, fail, () =>
        {
            // Send has refreshed the warehouse by now, so null means that the clan is still
            // unknown despite a successful reply.
            if (MarkFetched(clanId, isComplete: true) is { } clan)
                succeed(clan);
            else
                fail(NoClanFound);
        });
    }

    /// <summary>
    /// Contains comes first, so the other two are asked only about a clan that the cache holds.
    /// </summary>
    bool IsFresh(IClan clan) => cache.Contains(clan) && !cache.IsExpired(clan) && cache.IsComplete(clan);

    /// <summary>A search brings only part of each clan.</summary>
    List<IClan> MarkFound(string[]? clanIds) => [.. (clanIds ?? []).Select(id => MarkFetched(id, isComplete: false)).OfType<IClan>()];

    /// <summary>Notes in the cache that a clan has just arrived, and returns it; null for one that is unknown.</summary>
    IClan? MarkFetched(string? clanId, bool isComplete)
    {
        if (clans.Find(clanId) is not { } clan)
            return null;

        // A clan is added once; later arrivals only update its entry.
        if (!cache.Contains(clan))
            cache.Add(clan);
        cache.SetAsUpdated(clan);
        // A search also downgrades a clan that was complete: after a full fetch and then a search
        // that finds it, GetClan asks the server again.
        if (isComplete)
            cache.SetAsComplete(clan);
        else
            cache.SetAsPartial(clan);
        return clan;
    }

    void ReportCreationCost()
    {
        // An amount below 1 means nothing was paid, so no event is sent.
        if (Configuration is { clan_creation_resource_amount: >= 1 and var amount, clan_creation_resource: var resource })
            analytics.SendEvent(new ResourceEvent(ResourceEvent.EType.Substraction, "Clan Operations", "Creation", amount, resource));
    }
}
