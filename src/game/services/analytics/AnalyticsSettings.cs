namespace Orvanta.Core.Analytics;

/// <summary>Keeps what developers do out of the figures about players.</summary>
public sealed class AnalyticsSettings
{
    public bool _analyticsInDevelopmentEnabled;

    /// <summary>The currencies that the gameplay-analytics service is configured with.</summary>
    public string[] resourceCurrencies = [];

    public bool areAnalyticsEnabled(bool isDevelopment) => !isDevelopment || _analyticsInDevelopmentEnabled;
}
