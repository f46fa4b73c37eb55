namespace Orvanta.Kinetra.UI;

/// <summary>The bar at the top of the screen, which always shows what the studio owns.</summary>
public interface IKinetraHeaderWidget
{
    void Refresh();

    void RefreshEconomyBalance();

    void RefreshGems();
}
