using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>Says what a ticket costs, with decimals only where the price has any.</summary>
public sealed class TicketPriceWidget : Component
{
    public required Label priceLabel { get; init; }

    public void SetData(float ticketPrice) => priceLabel.Text =
        string.Format(Engine.Texts.Get("UI_TICKET_PRICE"), ticketPrice.ToDotSeparated(float.IsInteger(ticketPrice) ? "N0" : "N2"));
}

/// <summary>Says how many tickets a film has sold, over a bar for all that it could have sold.</summary>
public sealed class TicketsSoldWidget : Component
{
    public required Label soldLabel { get; init; }

    public required Slider slider { get; init; }

    public void SetData(int ticketsSold, int totalPossibleTickets)
    {
        soldLabel.Text = string.Format(Engine.Texts.Get("UI_TOTAL_TICKETS_SOLD"), ticketsSold);
        slider.Value = totalPossibleTickets > 0 ? (float)ticketsSold / totalPossibleTickets : 0;
    }
}
