/*
 * Lists the ids of the warehouse's sales as rows of buttons, and appends rows when a purchase
 * ends. PreShow starts from an empty list; a SaleCompletedEvent, sent by a SaleButton, runs
 * AddSales again without clearing it. Between two PreShow calls the list of ids only grows, so a
 * row keeps its index and the outcome it shows.
 */
using Orvanta.Core;
using Orvanta.Core.InApp;
using Orvanta.Messaging;

namespace Orvanta.Kinetra.UI;

/// <summary>A sample for developers: one button for each current sale.</summary>
public sealed class ExampleSalesMenu : SlidingMenu
{
    readonly PooledRows<SaleButton> buttons = new(() => new SaleButton().Build());
    readonly List<string> listed = [];

    [Inject]
    IWarehouse<ISale> Sales { get; set; } = null!;

    [Inject]
    IMessageBusGlobalSubscriber MessageBus { get; set; } = null!;

    public UIObject Build() => new MenuRoot(this)
    {
        new Popup(new TitleBar("UI_SALES_TITLE", "shop").As(out closeButton)) { new Column { buttons } }.As(out contents),
    };

    protected override void SubscribeToEventsInternal() => MessageBus.Subscribe<SaleCompletedEvent>(OnSaleCompleted);

    protected override void UnSubscribeToEventsInternal() => MessageBus.UnSubscribe<SaleCompletedEvent>(OnSaleCompleted);

    protected override void PreShow()
    {
        foreach (var button in buttons.Shown)
            button.Clean();
        buttons.Clear();
        listed.Clear();
        AddSales();
    }

    void OnSaleCompleted(SaleCompletedEvent completed) => AddSales();

    /// <summary>The buttons that are there stay, and show how their purchase has ended.</summary>
    void AddSales()
    {
        var firstNew = listed.Count;
        listed.AddRange(Sales.Select(sale => sale.Id));
        // With 2 ids listed and 3 sales in the warehouse, firstNew is 2 and the list grows to 5:
        // rows 0 and 1 return early, rows 2 to 4 are set up.
        buttons.Show(listed.Index(), (button, sale) =>
        {
            if (sale.Index < firstNew)
                return;

            button.Initialize();
            button.AssociateWith(sale.Item);
        });
    }
}
