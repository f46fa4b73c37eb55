using Orvanta.Core.Events;
using Orvanta.Core.Server.Calls;
using Orvanta.Messaging;
using R3;

namespace Orvanta.Core;

/// <summary>Says what amounts of a resource cost in premium currency.</summary>
public interface IPremiumPrices
{
    int GetPremiumForResource(string resourceName, int amount);
}

/// <summary>Reads the player's account, and changes its amounts ahead of the server's answer.</summary>
public sealed class UserController(
    UserModel user, IWarehouse<Character> characters, CallFactory callFactory, IMessageBusGlobalSubscriber messageBus)
{
    readonly List<IDisposable> subscriptions = [];

    /// <summary>The building system owns the prices, and needs this controller in turn.</summary>
    [Inject]
    IPremiumPrices PremiumPrices { get; set; } = null!;

    public string GetIdUser() => user.id_user;

    public string GetNick() => user.nick.Value;

    public int GetElo() => user.elo.Value;

    public string GetShieldUntil() => user.ShieldUntil;

    public string GetLastAttackRecieved() => user.LastAttackRecieved;

    public Dictionary<string, SocialNetworkData> GetSocialNetworkData() => user.social_network_data;

    public SocialNetworkData? GetSocialNetworkDataByName(string socialNetwork) =>
        user.social_network_data.GetValueOrDefault(socialNetwork);

    /// <summary>The level of the player's own character; -1 before there is one.</summary>
    public int GetUserCurrentLevel() => characters.Find($"{IGameDynamicModel.MainPlayer}-{user.id_user}")?.Level ?? -1;

    public int GetResourceAmount(string resourceName) => user.resources.GetValueOrDefault(resourceName)?.Value ?? 0;

    /// <summary>Returns the new amount; a resource that the account does not know stays unknown.</summary>
    public int AddResourceAmount(string resourceName, int amount) =>
        user.resources.TryGetValue(resourceName, out var held) ? held.Value += amount : 0;

    /// <summary>Has no lower bound: the server has the last word.</summary>
    public int SpendResource(string resourceName, int amount) => AddResourceAmount(resourceName, -amount);

    /// <summary>
    /// Changes premium currency into another resource, at once. The player must hold more than the price. A refusal of the
    /// server starts the game anew.
    /// </summary>
    public bool ConvertResourcesFromPremium(string premiumResource, string resourceName, int amount)
    {
        var cost = PremiumPrices.GetPremiumForResource(resourceName, amount);
        if (cost >= GetResourceAmount(premiumResource))
            return false;

        var conversion = callFactory.Create<CallUserConvertResource>();
        conversion.resource = resourceName;
        conversion.amount = amount;
        conversion.Call(onFail: _ => messageBus.Notify(new SyncErrorEvent(0)));

        SpendResource(premiumResource, cost);
        AddResourceAmount(resourceName, amount);
        return true;
    }

    public IDisposable SubscribeElo(Action<int> onChange) => Keep(user.elo.Subscribe(onChange));

    /// <summary>Hears the amount now and at every change; nothing when the account does not know the resource.</summary>
    public IDisposable? SubscribeLocal(string resourceName, Action<int> onChange) =>
        user.resources.TryGetValue(resourceName, out var held) ? Keep(held.Subscribe(onChange)) : null;

    public void UnSubscribeLocal(IDisposable subscription)
    {
        subscriptions.Remove(subscription);
        subscription.Dispose();
    }

    public void UnSubscribeLocalAll()
    {
        foreach (var subscription in subscriptions)
            subscription.Dispose();
        subscriptions.Clear();
    }

    IDisposable Keep(IDisposable subscription)
    {
        subscriptions.Add(subscription);
        return subscription;
    }
}
