namespace Orvanta.Core.InApp;

/// <summary>An offer whose price rises with each purchase.</summary>
public sealed class IncrementalSaleDynamicModel
{
    public string id = "";
    public string prize = "";
    public string type = "";
    public int amount;
    public int limit;
    public string resource = "";
    public int base_price;
    public int by_purchase_multiplier;
    public int times_purchased;
    public int end_time;
}
