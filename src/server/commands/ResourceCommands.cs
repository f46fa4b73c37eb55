namespace Orvanta.Kinetra.Server;

/// <summary>Pays with gems: for waiting less, and for resources that run short.</summary>
static class ResourceCommands
{
    public static object UsePremium(Call call)
    {
        call.Account.Spend(GameContent.Gems, call.Amount("amount"));
        return new { player = new { resources = new { gems = call.Account.Held(GameContent.Gems) } } };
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

    static object Buy(Call call, ResourceDefinition resource, int amount, int tooPoor)
    {
        call.Account.Spend(GameContent.Gems, resource.PriceInGems(amount), tooPoor);
        call.Account.Add(resource.id, amount);
        return new { player = call.Account.Player };
    }

    /// <summary>Only what has a price in gems is for sale, and gems themselves are not.</summary>
    static ResourceDefinition FindResource(Call call)
        => call.Content.Find<ResourceDefinition>("resources", call.Text("resource")) is var resource
            && resource is { premium: false, premium_conversion_range.Length: > 0 }
            ? resource
            : throw new Refusal(ErrorCodes.UserUnknownResource);
}
