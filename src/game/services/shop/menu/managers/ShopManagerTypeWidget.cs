/*
 * Shows a type's icon and name above a row of pooled cards. SetData stores the managers and the
 * listener and fills the heading, but the cards appear only with SpawnWidgets, which therefore has
 * to follow it.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Managers;

namespace Orvanta.Kinetra.UI;

/// <summary>The managers of one type, side by side under its name.</summary>
public sealed class ShopManagerTypeWidget : BaseWidget
{
    readonly PooledRows<ShopManagerWidget> cards = new(() => new ShopManagerWidget().Build().Share());
    readonly GridSpan span = new();

    Image titleIcon = null!;
    Label titleLabel = null!;
    IReadOnlyList<ManagerStaticModel> managers = [];
    IShopBaseWidgetEventsListener? listener;

    public bool HasOffers => cards.Shown.Any();

    [Inject]
    IAssetProvider Assets { get; set; } = null!;

    public UIObject Build() => new Column(8)
    {
        this,
        span,
        new Row(10) { new Icon(size: 48).As(out titleIcon), Text.Strong("", Palette.SecondInk).As(out titleLabel).Share() },
        new Row(align: StackAlign.Stretch) { cards }.Grow(),
    };

    public void SetData(IReadOnlyList<ManagerStaticModel> managers, string type, IShopBaseWidgetEventsListener? listener)
    {
        (this.managers, this.listener) = (managers, listener);
        titleLabel.Text = Engine.Texts.Get("UI_MANAGER_" + type);
        titleIcon.Sprite = Assets.ProvideResourceByName<Sprite>(ShopManagerWidget.PicturesOf(type).Icon);
    }

    public void SpawnWidgets()
    {
        // The order matters: SetData gives the card its product id, Initialize looks up the price
        // by that id, and Refresh then shows or hides the card by its availability.
        cards.Show(managers, (card, manager) =>
        {
            card.SetData(manager.id);
            card.SetListener(listener);
            card.Initialize();
            card.Refresh();
        });
        // The span follows the cards in use, so three of them make it three columns.
        span.Columns = cards.Shown.Count();
    }

    public void DespawnWidgets() => cards.Clear();

    protected override void DisposeInternal() => DespawnWidgets();
}
