using Newtonsoft.Json;
using Orvanta.Core.Analytics;
using Orvanta.Core.Server;

namespace Orvanta.Core;

/// <summary>Where in the world the player is.</summary>
public sealed class GeoIpResult
{
    public const string Unknown = "ND";

    /// <summary>The address that the service saw.</summary>
    public string? request;

    public string? status;
    public string? credit;
    public string? city;
    public string? region;
    public string? areaCode;
    public string? dmaCode;

    /// <summary>Two letters. The rest is what the service tells besides.</summary>
    public string countryCode = Unknown;

    public string countryName = "No disp";
    public string continentCode = Unknown;
    public string? latitude;
    public string? longitude;
    public string? regionCode;
    public string? regionName;
    public string? currencyCode;
    public string? currencySymbol;
    public string? currencySymbolUtf8;
    public string? currencyConverter;
}

/// <summary>Finds the player's country.</summary>
public interface ICallGeoIp
{
    GeoIpResult geoData { get; }

    /// <summary>Answers at once with what an earlier start has learnt; false when nobody knows.</summary>
    Task<bool> Localize();
}

public sealed class CallGeoIp(
    CoreServerSettings settings, IWebClient web, IJsonSystem json, IPreferences preferences, IAnalyticsProvider analytics, EngineLog log)
    : ICallGeoIp
{
    const string CacheKey = "geoip_data";

    public GeoIpResult geoData { get; private set; } = new();

    public async Task<bool> Localize()
    {
        if (Read(preferences.GetString(CacheKey)) is { } known)
        {
            log.Info("GEO IP CACHED!");
            geoData = known;
            _ = LookUp();
            return true;
        }

        if (await LookUp() is not { } found)
            return false;
        geoData = found;
        return true;
    }

    /// <summary>Asks the service and keeps its answer for the next start.</summary>
    async Task<GeoIpResult?> LookUp()
    {
        log.Info("#networking# Calling geo ip...");
        var reply = await web.GetAsync(settings.GeoIpURL);
        log.Info("#networking# Geo ip result: " + reply.Text);
        if (reply.Status != 200)
            return null;

        var found = Read(reply.Text);
        if (found == null)
            analytics.SendEvent(new ErrorEvent("GEOIP_FAILED", ErrorEvent.ESeverity.Error, "Failed to get Geo IP"));
        else
            preferences.SetString(CacheKey, reply.Text);
        return found;
    }

    GeoIpResult? Read(string text)
    {
        try
        {
            return json.DeserializeObject<GeoIpResult>(text);
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
