/*
 * Feeds a price and sales figures to the two ticket widgets on a bare screen and reads back the
 * labels and the bar.
 */
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.Films;

public sealed class TicketWidgetTests
{
    /// <summary>
    /// A whole price is written without decimals, another with two. The bar shows 300 / 1200 = .25,
    /// and 0 when no tickets were possible, where a plain division would give NaN.
    /// </summary>
    [Theory]
    [InlineData(12, 300, 1200, "Ticket price: 12", .25f)]
    [InlineData(8.5f, 0, 0, "Ticket price: 8.50", 0)]
    public void Tickets_show_their_price_and_how_many_were_sold(float price, int sold, int possible, string written, float share)
    {
        using var game = new GameFixture();
        var screen = new Column
        {
            Text.Body().As(out Label priceLabel), Text.Body().As(out Label soldLabel), new ProgressBar().As(out Slider bar),
        };
        var priceWidget = new TicketPriceWidget { priceLabel = priceLabel };
        var soldWidget = new TicketsSoldWidget { soldLabel = soldLabel, slider = bar };
        game.Engine.Scenes.Lasting.Add(screen.With(priceWidget, soldWidget));

        priceWidget.SetData(price);
        soldWidget.SetData(sold, possible);

        Assert.Equal((written, $"Tickets sold: {sold}", share), (priceLabel.Text, soldLabel.Text, bar.Value));
    }
}
