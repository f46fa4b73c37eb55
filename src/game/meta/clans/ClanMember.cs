/*
 * Holds what is shown of one clan member, with Id read from and written to JSON as "id".
 */
using Newtonsoft.Json;

namespace Orvanta.Frameworks.Clans;

public sealed class ClanMember : IClanMember
{
    [JsonProperty("id")]
    public string Id { get; set; } = "";

    public string nick { get; set; } = "";

    public int elo { get; set; }

    public int level { get; set; }
}
