/*
 * Shows one sale's id and buys that sale on a click. The label's text is also the id handed to
 * Purchase, so AssociateWith must run before a click can buy anything. Both outcomes end in
 * Complete, which locks the button, shows one of the two images and sends the event on which the
 * menu adds rows.
 */
using Orvanta.Core;
using Orvanta.Core.InApp;
using Orvanta.Kinetra.Look;
using Orvanta.Messaging;

namespace Orvanta.Kinetra.UI;

/// <summary>The purchase of a sale has ended, well or not.</summary>
public sealed record SaleCompletedEvent : IMessageBusEvent;

/// <summary>Buys one sale of the <see cref="ExampleSalesMenu"/>, once.</summary>
public sealed class SaleButton : ComposedWidget
{
    ButtonBase button = null!;
    Label label = null!;
    UIObject successImage = null!;
    UIObject errorImage = null!;

    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(button, OnClicked)];

    [Inject]
    ISalesSystem Sales { get; set; } = null!;

    [Inject]
    IMessageBusGlobalSubscriber MessageBus { get; set; } = null!;

    public UIObject Build() => new Row
    {
        this,
        new ActionButton("SaleButton", kind: ButtonKind.Buy).As(out button).As(out label).Grow(),
        Icon.Glyph("check", Palette.Green, 72).Hidden().Keep(out successImage),
        Icon.Glyph("alert", Palette.Coral, 72).Hidden().Keep(out errorImage),
    };

    public void AssociateWith(string saleId) => (label.Text, button.Interactable) = (saleId, true);

    /// <summary>
    /// Complete turns one image on and turns neither off, so both are hidden here before the row
    /// serves another sale. The label keeps its old id until AssociateWith replaces it.
    /// </summary>
    public void Clean() => (button.Interactable, successImage.IsActive, errorImage.IsActive) = (true, false, false);

    void OnClicked()
    {
        if (label.Text != "")
            Sales.Purchase(label.Text, _ => Complete(successImage), () => Complete(errorImage));
    }

    void Complete(UIObject outcome)
    {
        (button.Interactable, outcome.IsActive) = (false, true);
        MessageBus.Notify(new SaleCompletedEvent());
    }
}
