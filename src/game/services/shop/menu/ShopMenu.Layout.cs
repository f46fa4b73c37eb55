/*
 * Lists the shop's offers and builds its page from them. Each call of Section makes a heading, the
 * offers and the tab that jumps to them. The other part of the class scrolls to these tabs, lights
 * them and refreshes the cards.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class ShopMenu
{
    readonly ShopPacksSection packsSection = new(
        new PackWidget(Palette.Coral) { inAppStaticId = "PACK_FIRST_PREMIERE" },
        new PackWidget(Palette.Sound) { inAppStaticId = "PACK_RISING_STUDIO" },
        new PackWidget(Palette.Photo) { inAppStaticId = "PACK_GOLDEN_AGE" },
        new PackWidget(Palette.Teal) { inAppStaticId = "MANAGER_NO_ADS_1", purchaseType = ePurchaseType.NON_CONSUMABLE });

    /// <summary>
    /// The number in brackets has to match the crew that the product brings, since the card
    /// compares it with the crews the player has.
    /// </summary>
    readonly BuilderInGameBaseWidget[] builders = [new(2) { inAppStaticId = "BUILDER_2" }, new(3) { inAppStaticId = "BUILDER_3" }];

    /// <summary>
    /// One card for each pair of trade and rarity, with all rarities of a trade side by side. The
    /// names of the enum's members become part of the product ids, so renaming one changes the id.
    /// </summary>
    readonly ShopGachaSection gachaSection = new(
    [
        .. from trade in GachaWidget.Trades
           from rarity in Enum.GetValues<eGachaRarity>()
           select new GachaWidget(rarity, trade) { inGameStaticId = $"GACHA_{rarity}_{trade}" },
    ]);

    readonly GemPackWidget[] gemPacks =
    [
        new() { inAppStaticId = "GEMS_HANDFUL" },
        new() { inAppStaticId = "GEMS_POUCH" },
        new() { inAppStaticId = "GEMS_CASE" },
        new() { inAppStaticId = "GEMS_CHEST" },
        new() { inAppStaticId = "GEMS_SAFE" },
        new() { inAppStaticId = "GEMS_VAULT", IsBestValue = true },
    ];

    /// <summary>
    /// Null until Build has run, and so are the entries of Tabs.
    /// </summary>
    JumpTab packsTab = null!;
    JumpTab managersTab = null!;
    JumpTab buildersTab = null!;
    JumpTab gachasTab = null!;
    JumpTab gemsTab = null!;

    public override UIObject Build()
    {
        // The page has to be made before the JumpBar, because the calls of Section set the tabs
        // that Tabs reads.
        var page = new ScrollArea(gap: 48)
        {
            Section("Packs", packsSection.Build(), out packsTab),
            Section("Managers", managerSection.Build(), out managersTab),
            Section("Builders", new CardGrid(1, 2, 24).Holding(builders.Select(crew => crew.Build())), out buildersTab),
            Section("Gachas", gachaSection.Build(), out gachasTab),
            Section("Gems", new CardGrid(3, 6).Holding(gemPacks.Select(pack => pack.Build())), out gemsTab),
        };
        return new MenuRoot(this, new ShowUpMenuAnimation())
        {
            new Backdrop().As(out backgroundCloseButton),
            new WideSheet(new TitleBar("UI_SHOP_TITLE", "shop", note: "").Noting(out noteLabel).As(out closeButton))
            {
                new JumpBar(Tabs),
                page.As(out scrollView),
            },
        };
    }

    static Column Section(string name, UIObject offers, out JumpTab tab)
    {
        // "Builders" gives UI_SHOP_BUILDERS, with _TITLE and _NOTE for the heading. The invariant
        // culture matters here: a Turkish one would turn the i into a dotted capital and miss the
        // text.
        var key = "UI_SHOP_" + name.ToUpperInvariant();
        var section = new Column(24) { new Heading(key + "_TITLE", key + "_NOTE"), offers };
        tab = new JumpTab(name + "Tab", key, section);
        return section;
    }
}
