namespace Orvanta.Kinetra.UI;

/// <summary>The bar at the top of the screen, which always shows what the studio owns.</summary>
public interface IKinetraHeaderWidget
{
    /// <summary>False while the uppermost menu dims or covers it.</summary>
    bool IsInSight { get; }

    void Refresh();

    void RefreshEconomyBalance();

    void RefreshGems();
}
