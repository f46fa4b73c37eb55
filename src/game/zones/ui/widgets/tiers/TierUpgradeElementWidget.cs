/*
 * Shows one improvement as a row with its name, effect, level, progress and a button to buy the
 * next level. SetData ties the row to an upgrade and a listener and then draws it, so it must
 * follow Build and precede the first tick. The row doesn't buy anything itself: a click goes to
 * the listener, and the row is then redrawn from the upgrade's state.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Upgrades;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>Hears which improvement the player buys.</summary>
public interface ITierUpgradeElementWidgetEventsListener
{
    void OnLevelUpUpgrade(UpgradeController upgrade);
}

/// <summary>Sells the next level of one improvement.</summary>
public sealed class TierUpgradeElementWidget : ComposedWidget
{
    const string BuyButtonName = "BuyButton";
    const string ICON_HQ_PREFIX = "icon_hq_";
    const string ICON_LOCAL_PREFIX = "icon_local_";
    const string ICON_RESOURCE_PREFIX = "icon_resource_";
    /// <summary>
    /// Shared by the button and the check mark that replaces it, so the texts keep their width when
    /// the top level is reached.
    /// </summary>
    const float ButtonWidth = 290;

    Label nameLabel = null!;
    Label descriptionLabel = null!;
    Label levelLabel = null!;
    BuyButton buyButton = null!;
    Image upgradeIcon = null!;
    Slider progress = null!;
    UIObject maxLevelIcon = null!;

    ITierUpgradeElementWidgetEventsListener? listener;
    UpgradeController upgrade = null!;

    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(buyButton, OnBuyButtonClicked)];

    [Inject]
    IZonesSystem zonesSystem { get; set; } = null!;

    [Inject]
    IAssetProvider assetProvider { get; set; } = null!;

    [Inject]
    UIZonesAdapter uiAdapter { get; set; } = null!;

    public UIObject Build() => new Card(padding: 20)
    {
        this,
        new Row(20)
        {
            new Icon(size: 100).As(out upgradeIcon),
            new Column(6)
            {
                Text.Strong().As(out nameLabel),
                Text.Small().Wrapping().As(out descriptionLabel),
                new Row(16) { new ProgressBar(Palette.Green, 24).As(out progress).Grow(), Text.Small("", Palette.Ink).As(out levelLabel) },
            }.Grow(),
            new PriceButton(BuyButtonName).As(out buyButton).Wide(ButtonWidth),
            new Row(justify: StackAlign.Center) { Icon.Glyph("check", Palette.Green, 72) }.Wide(ButtonWidth).Keep(out maxLevelIcon),
        },
    };

    public void SetData(UpgradeController upgrade, ITierUpgradeElementWidgetEventsListener listener, int index)
    {
        (this.upgrade, this.listener) = (upgrade, listener);
        nameLabel.Text = uiAdapter.GetUpgradeName(upgrade);
        upgradeIcon.Sprite = assetProvider.ProvideResourceByName<Sprite>(GetIconName());
        // The row's number tells the buttons apart by name: the first is "BuyButton0", the next
        // "BuyButton1".
        buyButton.Object.Name = BuyButtonName + index;
        // The bar starts empty, and Refresh then runs it up to the upgrade's own progress.
        progress.Value = 0;
        Refresh();
    }

    protected override void TickInternal(float deltaTime)
    {
        // At the top level the button is hidden, so there is nothing to keep current.
        if (!upgrade.IsAtMaxLevel)
            buyButton.Refresh();
    }

    void Refresh()
    {
        descriptionLabel.Text = uiAdapter.GetUpgradeDescription(upgrade);
        // An upgrade can be at its maximum while its level is still 0; it then shows its level
        // within the tier instead of "UI_MAX".
        levelLabel.Text = upgrade is { IsAtMaxLevel: true, Level: > 0 }
            ? Engine.Texts.Get("UI_MAX")
            : upgrade.CurrentTierLevel.ToDotSeparated("N0");
        progress.RunTo(upgrade.CurrentTierProgress);
        buyButton.SetValue(upgrade.GetLevelUpCost());
        buyButton.Refresh();
        // The button and the check mark depend on opposite conditions, so exactly one of them is
        // visible.
        buyButton.Object.IsActive = !upgrade.IsAtMaxLevel;
        maxLevelIcon.IsActive = upgrade.IsAtMaxLevel;
    }

    /// <summary>Improvements of the same kind look alike; they are called after the last word of their id.</summary>
    string GetIconName()
    {
        // If no zone is found, or it is of another type, parent is null and the switch falls
        // through to the HQ prefix.
        var parent = zonesSystem.Find(upgrade.parentZoneId) as KinetraZoneController;
        var prefix = parent?.StaticModel.controllerType.ToEnumType<eKinetraZoneType>() switch
        {
            eKinetraZoneType.RESOURCE => ICON_RESOURCE_PREFIX,
            eKinetraZoneType.LOCAL => ICON_LOCAL_PREFIX,
            _ => ICON_HQ_PREFIX,
        };
        // For a RESOURCE parent, the id "SET_Lights" gives "icon_resource_lights". An id without
        // an underscore is used whole, since LastIndexOf gives -1 and the cut then starts at 0.
        return prefix + upgrade.ID[(upgrade.ID.LastIndexOf('_') + 1)..].ToLowerInvariant();
    }

    void OnBuyButtonClicked()
    {
        // The listener goes first, so that the redraw below shows whatever the purchase has
        // already changed.
        listener?.OnLevelUpUpgrade(upgrade);
        Refresh();
    }
}
