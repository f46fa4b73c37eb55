using Newtonsoft.Json;
using Orvanta.Core.InApp;

namespace Orvanta.Core.Server.Calls;

/// <summary>News of the offers whose price rises. When the player has none left, the known ones go too.</summary>
public abstract class CallIncrementalSalesBase(CallServices services, IWarehouse<IIncrementalSale> sales, string command)
    : CallInSession(services, command)
{
    [JsonProperty]
    public bool noIncrementalSales;

    protected override void OnTerminatedOk()
    {
        if (noIncrementalSales)
        {
            dynamicData.incrementalSales.Clear();
            sales.Clear();
        }
        base.OnTerminatedOk();
    }
}

public sealed class CallRefreshIncrementalSales(CallServices services, IWarehouse<IIncrementalSale> sales)
    : CallIncrementalSalesBase(services, sales, "IncrementalSales/Refresh");

public sealed class CallPurchaseIncrementalSale(CallServices services, IWarehouse<IIncrementalSale> sales)
    : CallIncrementalSalesBase(services, sales, "IncrementalSales/Purchase")
{
    [JsonProperty]
    public Dictionary<string, string> characters_created = [];

    [JsonProperty]
    public Dictionary<string, string> items_created = [];

    public string IncrementalSaleId { set => AddParameter("incrementalSaleId", value); }
}
