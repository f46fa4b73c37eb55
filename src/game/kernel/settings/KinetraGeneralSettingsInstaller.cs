/*
 * Reads one JSON file for each settings type from the given folder and binds the resulting object
 * in the container. Load is a plain list of pairs, type and file name, and its local function does
 * the work for each pair. Autofac calls Load while it builds the scope, so the files are read then
 * and not when a service first asks for its settings.
 */
using Autofac;
using Orvanta.Core;
using Orvanta.Core.Analytics;
using Orvanta.Core.InApp;
using Orvanta.Core.Notifications;
using Orvanta.Core.VideoAds;
using Orvanta.Kinetra.Modules.Away;
using Orvanta.Kinetra.Modules.Campaigns;
using Orvanta.Kinetra.Modules.Drafts;
using Orvanta.Kinetra.Modules.FilmAnalysis;
using Orvanta.Kinetra.Modules.FilmEarnings;
using Orvanta.Kinetra.Modules.FilmRelease;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.Relations;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Support;
using Orvanta.Kinetra.Modules.TimedJobs;
using Orvanta.Kinetra.Modules.Trends;
using Orvanta.Kinetra.Modules.Vehicles;
using Orvanta.Kinetra.Modules.Visitors;
using Orvanta.Kinetra.Modules.Wages;
using Orvanta.Saves;
using Orvanta.Times;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Game;

/// <summary>Binds what designers have set for each feature. Every record has a file of its own in the settings folder.</summary>
public sealed class KinetraGeneralSettingsInstaller(string settingsFolder) : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        Bind<AnalyticsSettings>("analytics");
        Bind<AdMediationSettings>("adMediation");
        Bind<AttributionSettings>("attribution");
        Bind<NotificationSettings>("notifications");
        Bind<SupportSettings>("support");
        Bind<HelpSettings>("help");
        Bind<CampaignSettings>("campaign");
        Bind<FunnelSettings>("funnel");
        Bind<InAppSettings>("inApp");
        Bind<SpreadsheetSettings>("spreadsheets");
        // The file name is given by hand and needn't follow the type's name, so renaming a type
        // leaves its file as it is, while renaming a file means changing the string here.
        Bind<ZoneDefaultSettings>("zones");
        Bind<WagesSettings>("wages");
        Bind<StatsSettings>("stats");
        Bind<DraftSettings>("draft");
        Bind<RecordingSimulationSettings>("recordingSimulation");
        Bind<VehiclesByRaritySettings>("vehiclesByRarity");
        Bind<VisitorSettings>("visitors");
        Bind<SaveSettings>("save");
        Bind<TimeService.Settings>("time");
        Bind<KinetraTimedJobsSettings>("timedJobs");
        Bind<SimulationSettings>("simulation");
        Bind<FilmSettings>("film");
        Bind<FilmResourcesSettings>("filmResources");
        Bind<FilmReleaseSettings>("filmRelease");
        Bind<FilmEarningsSettings>("filmEarnings");
        Bind<FilmAnalysisSettings>("filmAnalysis");
        Bind<TrendsSettings>("trends");
        Bind<RelationSettings>("relations");

        // The name comes without folder or extension: "zones" becomes zones.json inside
        // settingsFolder, read as a ZoneDefaultSettings. T alone decides what the JSON is read
        // into, so a name paired with the wrong type still compiles.
        void Bind<T>(string name) where T : class =>
            builder.BindInstance(ContentFile.Read<T>(Path.Combine(settingsFolder, name + ".json")));
    }
}
