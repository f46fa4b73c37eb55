namespace Orvanta.Core.Analytics;

/// <summary>Keeps what developers do out of the figures about players.</summary>
public sealed class AnalyticsSettings
{
    public bool _analyticsInDevelopmentEnabled;

    public bool areAnalyticsEnabled(bool isDevelopment) => !isDevelopment || _analyticsInDevelopmentEnabled;
}
