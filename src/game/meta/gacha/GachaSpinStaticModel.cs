namespace Orvanta.Core.Gachas;

/// <summary>A draw that the player can buy while it is on offer.</summary>
public sealed class GachaSpinStaticModel
{
    public string id = "";
    public bool active;
    public bool show_timer;
    public string store_location = "";
    public bool store_highlighted;
    public DateTime start_date;

    /// <summary>The first moment at which the offer is over.</summary>
    public DateTime end_date;

    public int free_every_minutes;
    public string gacha = "";
    public string resource = "";
    public int amount;
}
