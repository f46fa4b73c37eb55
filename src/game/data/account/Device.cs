using System.Runtime.InteropServices;

namespace Orvanta.Core;

/// <summary>What the server is told of this computer. The id is drawn by lot, so it says nothing about its owner.</summary>
public sealed class Device(IPreferences preferences)
{
    const string IdKey = "device_id";

    public string Name => "Desktop";

    public string Model => RuntimeInformation.OSDescription;

    public string UniqueId
    {
        get
        {
            if (!preferences.Has(IdKey))
                preferences.SetString(IdKey, Guid.NewGuid().ToString("N"));
            return preferences.GetString(IdKey);
        }
    }

    /// <summary>There is no advertising on a desktop, so the model stands in for its id.</summary>
    public string AdvertisingId => Model;
}
