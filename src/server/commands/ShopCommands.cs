/*
 * Turns a product into resources on the account and a list of prizes for the reply. Both purchases
 * look up the product, then check for a repeat, and only then change the account; Grant does the
 * crediting and builds the answer.
 */
namespace Orvanta.Kinetra.Server;

/// <summary>Credits what the studio buys in the shop. Managers and drafts are handed out by the game.</summary>
static class ShopCommands
{
    const string Unused = "-";

    public static object BuyInApp(Call call)
    {
        var product = call.Content.Find<InAppDefinition>("inApps", call.Text("inApp")) ?? throw new Refusal(ErrorCodes.InAppNotFound);
        // A repeat grants no goods, so it gets the current player and an empty prize list.
        if (call.IsRepeated())
            return Grant(call);

        foreach (var name in product.fill_warehouses ?? [])
        {
            var capacity = call.Content.Find<ResourceDefinition>("resources", name)!.min_warehouse_capacity;
            // Tops up without ever taking away: capacity 500 with 320 held adds 180, with 600 held
            // adds 0. Goods granted below come on top, and only those are listed as prizes.
            call.Account.Add(name, Math.Max(0, capacity - call.Account.Held(name)));
        }
        return Grant(call,
            (product.resource1, product.amount1), (product.resource2, product.amount2), (product.resource3, product.amount3));
    }

    public static object BuyInGame(Call call)
    {
        var product = call.Content.Find<InGameDefinition>("inGames", call.Text("inGame")) ?? throw new Refusal(ErrorCodes.InGameNotFound);
        if (call.IsRepeated())
            return Grant(call);

        // Payment comes first, so if Spend throws, nothing has been granted.
        call.Account.Spend(product.resource, product.amount);
        return Grant(call, (product.result_resource, product.amount_result));
    }

    static object Grant(Call call, params (string Resource, int Amount)[] goods)
    {
        // Slots marked "-" drop out here, so one real resource and two unused slots give one
        // prize.
        var granted = goods.Where(good => good.Resource != Unused).ToList();
        foreach (var (resource, amount) in granted)
            call.Account.Add(resource, amount);
        return new { player = call.Account.Player, prizes = granted.Select(Prize) };
    }

    static object Prize((string Resource, int Amount) good) => new
    {
        type = "RESOURCES",
        json = good.Resource,
        value = good.Amount,
        highlight = false,
        items_created = Array.Empty<string>(),
        characters_created = Array.Empty<string>(),
        extraValue = 0,
        extraGems = 0,
    };
}
