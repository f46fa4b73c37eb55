namespace Orvanta.Kinetra.Server;

/// <summary>Pays with gems: for waiting less, and for resources that run short.</summary>
static class ResourceCommands
{
    public static object UsePremium(Call call)
    {
        call.Charge(call.Amount("amount"));
        return GemsOf(call);
    }

    /// <summary>
    /// Gives back, once, a payment for which the game has handed out nothing. Only the game can know that, since what such payments buy
    /// lives in its save. A payment that is still on its way will take nothing.
    /// </summary>
    public static object RefundPremium(Call call)
    {
        var id = call.Name("transactionId");
        call.Account.Transactions.Add(id);
        if (call.Account.GemPayments.Remove(id, out var amount))
            call.Account.Add(GameContent.Gems, amount);
        return GemsOf(call);
    }

    public static object ConvertResource(Call call)
        => Buy(call, FindResource(call), call.Amount("amount"), ErrorCodes.InGameInsufficientResources);

    public static object FillWarehouse(Call call)
    {
        var resource = FindResource(call);
        var wanted = (int)(resource.min_warehouse_capacity * Math.Clamp(call.Fraction("percentage", otherwise: 1), 0, 1));
        var missing = wanted - call.Account.Held(resource.id);
        return missing > 0
            ? Buy(call, resource, missing, ErrorCodes.UserFillWarehouseInsufficientPremium)
            : throw new Refusal(ErrorCodes.UserFillAlreadyMax);
    }

    static object GemsOf(Call call) => new { player = new { resources = new { gems = call.Account.Held(GameContent.Gems) } } };

    static object Buy(Call call, ResourceDefinition resource, int amount, int tooPoor)
    {
        call.Charge(resource.PriceInGems(amount), () => call.Account.Add(resource.id, amount), tooPoor);
        return new { player = call.Account.Player };
    }

    /// <summary>Only what has a price in gems is for sale, and gems themselves are not.</summary>
    static ResourceDefinition FindResource(Call call)
        => call.Content.Find<ResourceDefinition>("resources", call.Text("resource")) is var resource
            && resource is { premium: false, premium_conversion_range.Length: > 0 }
            ? resource
            : throw new Refusal(ErrorCodes.UserUnknownResource);
}
