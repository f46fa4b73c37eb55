using Autofac;
using Orvanta.Core;
using Orvanta.Core.Analytics;

namespace Orvanta;

/// <summary>Holds settings that replace the shipped ones in development mode.</summary>
public sealed class SettingsHack : Component
{
    /// <summary>Null keeps the shipped settings.</summary>
    public AnalyticsSettings? analyticsSettings;

    /// <summary>Takes the files that a developer has put beside the shipped ones, with ".dev" before their extension.</summary>
    public static SettingsHack Read(string settingsFolder)
    {
        var analytics = Path.Combine(settingsFolder, "analytics.dev.json");
        return new SettingsHack { analyticsSettings = File.Exists(analytics) ? ContentFile.Read<AnalyticsSettings>(analytics) : null };
    }
}

/// <summary>Hands out the settings of a <see cref="SettingsHack"/> in place of the shipped ones.</summary>
public sealed class SettingsHackInstaller(SettingsHack hack) : Module
{
    protected override void Load(ContainerBuilder builder) =>
        builder.RegisterDecorator<AnalyticsSettings>((_, _, shipped) => hack.analyticsSettings ?? shipped);
}
