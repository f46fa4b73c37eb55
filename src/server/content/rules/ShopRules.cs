using static Orvanta.Kinetra.Server.ContentRules;

namespace Orvanta.Kinetra.Server;

/// <summary>Demands on what the shop sells.</summary>
static class ShopRules
{
    const string Unused = "-";

    public static readonly ContentRule[] All =
    [
        Gives("inApps", "code", "sku", "resource1", "resource2", "resource3", "fill_warehouses"),
        Gives("inGames", "resource", "result_resource"),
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
    ];
}
