using orvanta.security;

namespace Orvanta.Core;

/// <summary>Keeps the last game-data bundle on this computer, so that a start fetches it only when it has changed.</summary>
public sealed class GameDataCache(IJsonSystem json, ISecuritySigner security, IPreferences preferences, EngineLog log)
{
    const string NameKey = "gdbn";
    const string CrcKey = "gdc";
    const string ContentKey = "gdf";

    /// <summary>Reads the kept bundle onto <paramref name="target"/>, when it is the one that the server names.</summary>
    public bool UseBundleInCache(object target, string bundleName, string crc)
    {
        if (preferences.GetString(NameKey) != bundleName || preferences.GetString(CrcKey) != crc)
            return false;

        var content = preferences.GetString(ContentKey);
        var localCrc = security.Md5(content);
        if (localCrc != crc)
        {
            log.Info($"GameData cache file wrong CRC. Local={localCrc} Remote={crc} Requesting a new file.");
            return false;
        }

        log.Info("Using GameData from cache! " + bundleName);
        return Set(target, content);
    }

    /// <summary>Reads a fetched bundle onto <paramref name="target"/> and keeps it under its own checksum.</summary>
    public bool SetAndSave(object target, string bundleName, string content)
    {
        if (!Set(target, content))
            return false;

        preferences.SetString(NameKey, bundleName);
        preferences.SetString(CrcKey, security.Md5(content));
        preferences.SetString(ContentKey, content);
        log.Info("New game data used and saved for next boot ups " + bundleName);
        return true;
    }

    bool Set(object target, string content)
    {
        try
        {
            json.PopulateObject(content, target);
            return true;
        }
        catch (Exception error)
        {
            log.Error("UNABLE TO DESERIALIZE GAME STATIC DATA CONTENT. FORCING RELOAD. " + error);
            return false;
        }
    }
}
