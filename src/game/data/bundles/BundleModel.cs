using System.Globalization;
using Newtonsoft.Json;

namespace Orvanta.Core;

/// <summary>A package of models and pictures that the game fetches instead of bringing it along.</summary>
public sealed class BundleModel
{
    [JsonProperty]
    string url = "";

    [JsonProperty]
    string hash = "";

    [JsonProperty]
    string crc = "";

    public string name = "";
    public string gameVersion = "";
    public int size;
    public int priority;

    public BundleModel() { }

    public BundleModel(string name, string url, string hash, string crc) =>
        (this.name, this.url, this.hash, this.crc) = (name, url, hash, crc);

    public string URL => url + "/" + name;

    public UInt128 HASH => UInt128.Parse(hash, NumberStyles.HexNumber);

    public uint CRC => uint.Parse(crc);
}
