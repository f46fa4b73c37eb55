using Newtonsoft.Json;

namespace Orvanta.Core.Server.Calls;

/// <summary>Credits a purchase that the store has taken real money for.</summary>
public class CallInApp(CallServices services, string command = "Buy/InApp") : CallTransaction(services, command)
{
    [JsonProperty]
    public GachaPrizesModel[]? prizes;

    public string InApp { set => AddParameter("inApp", value); }

    public string Idfa { set => AddParameter("idfa", value); }

    /// <summary>The price as a number in text.</summary>
    public string Quantity { set => AddParameter("quantity", value); }

    /// <summary>The price as the store shows it.</summary>
    public string QuantityString { set => AddParameter("quantityStrign", value); }

    public string CurrencyCode { set => AddParameter("currencyCode", value); }

    public string PackName { set => AddParameter("packName", value); }
}

/// <summary>Credits a product that was on sale, and ends the sale.</summary>
public sealed class CallPurchaseSale(CallServices services) : CallInApp(services, "Sales/Purchase")
{
    /// <summary>The player has no sale left.</summary>
    [JsonProperty]
    public bool noSales;

    public string SaleId { set => AddParameter("saleId", value); }
}

/// <summary>Buys a product with a resource of the game.</summary>
public sealed class CallInGame(CallServices services) : CallSessionBinded(services, "Buy/InGame")
{
    public const int ERROR_INGAME_NOT_FOUND = 2;
    public const int ERROR_INGAME_INSUFFICIENT_RESOURCES = 3;

    [JsonProperty]
    public GachaPrizesModel[]? prizes;

    public string InGame { set => AddParameter("inGame", value); }

    /// <inheritdoc cref="CallTransaction"/>
    public string TransactionId
    {
        get => (string)callParameters["transactionId"]!;
        set => AddParameter("transactionId", value);
    }
}

public sealed class CallRefreshSales(CallServices services) : CallInSession(services, "Sales/Refresh")
{
    /// <summary>The player has no sales at all.</summary>
    [JsonProperty]
    public bool noSales;
}
