/*
 * Checks the shop's records with ContentRule delegates that take a GameContent and yield a text
 * for each fault. Rules about one field or record come from the factories of ContentRules, while
 * SkusAreDistinct and ManagersComeWithTheirProduct are methods here because they compare records
 * with one another. No state is kept, and other classes reach the rules through All.
 */
using Newtonsoft.Json.Linq;
using static Orvanta.Kinetra.Server.ContentRules;

namespace Orvanta.Kinetra.Server;

/// <summary>Demands on what the shop sells.</summary>
static class ShopRules
{
    /// <summary>
    /// As result_resource it means that no resource is sold, so the product must then list at least
    /// one draft.
    /// </summary>
    const string Unused = "-";

    /// <summary>The places among the contacts that the first director and the first actor leave.</summary>
    const int MostDrafts = 4;

    /// <summary>
    /// A product passes the limit on drafts with 4 entries or without an array, and fails with 5.
    /// </summary>
    public static readonly ContentRule[] All =
    [
        Refers("inApps", "resource1", to: "resources", Unused),
        Refers("inApps", "resource2", to: "resources", Unused),
        Refers("inApps", "resource3", to: "resources", Unused),
        AtLeast(0, "inApps", "amount1", "amount2", "amount3"),
        Above(0, "inApps", "pseudoprice"),
        Refers("inApps", "fill_warehouses", to: "resources"),
        Refers("inApps", "managers", to: "managers"),
        Once("drafts", Refers("inApps", "drafts", to: "drafts")),
        Refers("managers", "inappid", to: "inApps"),
        Refers("inGames", "resource", to: "resources"),
        Refers("inGames", "result_resource", to: "resources", Unused),
        AtLeast(0, "inGames", "amount", "amount_result"),
        Once("drafts", Refers("inGames", "drafts", to: "drafts")),
        Once("drafts", Record("inGames", "drafts", "must name a draft, unless a resource is sold",
            product => product["drafts"] is JArray { Count: > 0 } || (string?)product["result_resource"] != Unused)),
        Record("inApps", "drafts", $"must not be more than {MostDrafts}, or a new studio's contacts have no room for them",
            product => product["drafts"] is not JArray { Count: > MostDrafts }),
        SkusAreDistinct,
        ManagersComeWithTheirProduct,
    ];

    /// <summary>
    /// Groups keep the order of the records, so the first holder of a sku goes unreported: if a, b
    /// and c share one, b and c are each reported against a. Products without a sku share the null
    /// key, and clash likewise.
    /// </summary>
    static IEnumerable<string> SkusAreDistinct(GameContent content) =>
        from product in content.Records("inApps")
        group product.Id by (string?)product.Record["sku"] into sharing
        from id in sharing.Skip(1)
        select Fault("inApps", id, "sku", $"is that of {sharing.First()} too");

    /// <summary>Otherwise the shop's card takes the payment and hires nobody.</summary>
    static IEnumerable<string> ManagersComeWithTheirProduct(GameContent content) =>
        from manager in content.Records("managers")
        join product in content.Records("inApps") on (string?)manager.Record["inappid"] equals product.Id
        where product.Record["managers"] is not JArray hired || !hired.Any(id => (string?)id == manager.Id)
        select Fault("managers", manager.Id, "inappid", $"names {product.Id}, which doesn't hire this manager");
}
