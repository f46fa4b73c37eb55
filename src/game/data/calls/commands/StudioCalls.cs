using Newtonsoft.Json;

namespace Orvanta.Core.Server.Calls;

/// <summary>A command that the server carries out once, however often it is sent with the same id.</summary>
public abstract class CallTransaction(CallServices services, string command) : CallInSession(services, command)
{
    public string TransactionId
    {
        get => (string)callParameters["transactionId"]!;
        set => AddParameter("transactionId", value);
    }
}

/// <summary>Pays with gems.</summary>
public sealed class CallUsePremium(CallServices services) : CallTransaction(services, "/User/UsePremium")
{
    public int amount { set => AddParameter("amount", value); }
}

/// <summary>Takes back the payment of this transaction, whether it has reached the server or not.</summary>
public sealed class CallRefundPremium(CallServices services) : CallTransaction(services, "/User/RefundPremium");

/// <summary>Takes the prize that an office has earned with its upgrades.</summary>
public sealed class CallOfficeRoomClaimPrize(CallServices services) : CallTransaction(services, "/OfficeRoom/ClaimPrize")
{
    public const int ERROR_CLAIM_NOT_POSSIBLE = 50001;
    public const int ERROR_PRIZE_NOT_FOUND = 50002;

    public string OfficeZoneId { set => AddParameter("office_name", value); }

    public int OfficeTierNumber { set => AddParameter("office_tier", value); }

    public int PrizeIndex { set => AddParameter("prize_index", value); }
}

/// <summary>Asks how many gems the flying visitor will bring.</summary>
public sealed class CallCalculateVipGems(CallServices services) : CallInSession(services, "/User/DroneKill")
{
    [JsonProperty]
    public int prizeGems;
}

/// <summary>Takes the gems that the flying visitor has brought.</summary>
public sealed class CallVipGemsClaim(CallServices services) : CallTransaction(services, "/User/DroneClaim");
