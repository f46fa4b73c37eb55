using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Orvanta.Saves;

/// <summary>What every save begins with.</summary>
public abstract class GamePersistentModelBase
{
    /// <summary>Server time of the save in seconds; 0 for a studio that was never saved.</summary>
    public int timestamp;

    /// <summary>What a newer version of the game has saved. It is kept and written again, so that an older one loses nothing.</summary>
    [JsonExtensionData]
    readonly Dictionary<string, JToken> unknown = [];
}
