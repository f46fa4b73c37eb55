namespace Orvanta.Core.InApp;

/// <summary>How the latest purchase stands. While one is in process, further ones are ignored.</summary>
public enum PURCHASE_RESULT { ERROR, IN_PROCESS, SUCCESS, CANCEL, PURCHASING_UNAVAILABLE }

/// <summary>Hears how a purchase has ended.</summary>
public delegate void OnPurchase(PURCHASE_RESULT result);

/// <summary>The results that the call of a purchase can carry: the server's own, and two for a store that took no payment.</summary>
public static class PurchaseCallResult
{
    public const int Unavailable = -2;
    public const int Canceled = -1;
    public const int Success = 1;
    public const int Failed = 2;
}
