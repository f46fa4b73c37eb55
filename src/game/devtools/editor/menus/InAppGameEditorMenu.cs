/*
 * Lists the products of three purchase systems in collapsible sections, with a button for each
 * product that starts its purchase at once. DrawEditor runs every frame and calls a section's body
 * only while that section is open, so a closed one resolves no services. Each body shows its
 * system's last result above the buttons, while the callback given to a purchase writes the result
 * to the log.
 */
using orvanta.gameeditor;
using Orvanta.Core.InApp;
using Orvanta.Kinetra.DevTools;

namespace Orvanta.Core;

/// <summary>Buys any product straight from one of the three purchase systems, past the shop.</summary>
public sealed class InAppGameEditorMenu() : GameEditorMenu<InAppGameEditorMenu>("InApp")
{
    bool areSkusOpen, areInAppsOpen, areInGamesOpen;

    IGameStaticModel GameData => Resolve<IGameStaticModel>();

    /// <summary>
    /// The one instance outlives each opening, so without this reset the sections would reappear as
    /// they were left.
    /// </summary>
    public override void Enable()
    {
        base.Enable();
        areSkusOpen = areInAppsOpen = areInGamesOpen = false;
    }

    public override void DrawEditor()
    {
        using var view = ScrollView();
        DrawSection("Skus", ref areSkusOpen, DrawSkus);
        DrawSection("InApps", ref areInAppsOpen, DrawInApps);
        DrawSection("InGames", ref areInGamesOpen, DrawInGames);
    }

    /// <summary>
    /// EndCollapse runs for a closed section too, since StartCollapse has been called either way.
    /// </summary>
    static void DrawSection(string title, ref bool isOpen, Action drawBody)
    {
        isOpen = GameEditorUI.StartCollapse(title, isOpen);
        if (isOpen)
            drawBody();
        GameEditorUI.EndCollapse();
    }

    static void DrawResult(string system, PURCHASE_RESULT result)
    {
        // A result outside these four gives null, and then no label is drawn.
        var outcome = result switch
        {
            PURCHASE_RESULT.ERROR => "error",
            PURCHASE_RESULT.IN_PROCESS => "in process",
            PURCHASE_RESULT.SUCCESS => "success",
            PURCHASE_RESULT.CANCEL => "canceled",
            _ => null,
        };
        if (outcome is not null)
            Gui.Label($"{system} {outcome}");
    }

    static OnPurchase Logging(string system)
    {
        // Fetched when the purchase starts, so the callback needs no editor when it runs later.
        var log = Editor.Engine.Log;
        return result => log.Info($"{system} result: {result}");
    }

    void DrawSkus()
    {
        var store = Resolve<INativeInAppSystem>();
        DrawResult("Native InApp", store.lastPurchaseResult);
        foreach (var sku in store.nativeInApps.Keys)
            if (Gui.Button(sku))
                store.Purchase(sku, Logging("native inapp"));
    }

    void DrawInApps()
    {
        var inApps = Resolve<IInAppSystem>();
        DrawResult("InApp", inApps.LastPurchaseResult);
        // An id without a product is skipped and gets no button.
        foreach (var id in GameData.InApps)
            if (GameData.GetInApp(id) is { } product && Gui.Button($"{product.code}({product.id})"))
                inApps.Purchase(product, "STANDARD", Logging("inapp"));
    }

    void DrawInGames()
    {
        var inGames = Resolve<IInGameSystem>();
        DrawResult("InGame", inGames.LastPurchaseResult);
        foreach (var id in GameData.InGames)
            if (GameData.GetInGame(id) is { } product && Gui.Button($"{product.code}({product.id})"))
                inGames.Purchase(product, "Editor", Logging("ingame"));
    }
}
