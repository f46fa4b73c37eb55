namespace Orvanta.Core.InApp;

/// <summary>How the latest purchase stands. While one is in process, further ones are ignored.</summary>
public enum PURCHASE_RESULT { ERROR, IN_PROCESS, SUCCESS, CANCEL, PURCHASING_UNAVAILABLE }

/// <summary>Hears how a purchase has ended.</summary>
public delegate void OnPurchase(PURCHASE_RESULT result);
