/*
 * Arranges ready-made cards in grids. Each section uses its one array twice: as its child widgets
 * and, through the Build of each card, as the content of its grid.
 */
using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>The shop's packs.</summary>
public sealed class ShopPacksSection(params PackWidget[] packs) : ComposedWidget
{
    protected override IEnumerable<IWidget> Widgets => packs;

    public UIObject Build() => new CardGrid(1, 2, 24) { this }.Holding(packs.Select(pack => pack.Build()));
}

/// <summary>The shop's boxes of directors and actors.</summary>
public sealed class ShopGachaSection(params GachaWidget[] gachas) : ComposedWidget
{
    protected override IEnumerable<IWidget> Widgets => gachas;

    public UIObject Build() => new CardGrid(3, 6) { this }.Holding(gachas.Select(gacha => gacha.Build()));

    /// <summary>
    /// Hiding a panel that is already hidden changes nothing, so callers needn't know which one is
    /// open.
    /// </summary>
    public void HideInfoPanels()
    {
        foreach (var gacha in gachas)
            gacha.HideInfoPanel();
    }
}
