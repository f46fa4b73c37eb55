namespace Orvanta.Kinetra.Modules.Currency;

/// <summary>Names a currency on the screen.</summary>
public enum eCurrencyType { MONEY, GEMS, IDEA_POINTS }
