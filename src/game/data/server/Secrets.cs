using System.Text.RegularExpressions;

namespace Orvanta.Core.Server;

/// <summary>Keeps sessions and push tokens out of reports.</summary>
static partial class Secrets
{
    public static string Mask(string json) => SecretMember().Replace(json, "$1\"***\"");

    [GeneratedRegex("""("(?:session|token)"\s*:\s*)"(?:[^"\\]|\\.)*"?""", RegexOptions.IgnoreCase)]
    private static partial Regex SecretMember();
}
