using System.Text.RegularExpressions;

namespace Orvanta.Core.Server;

/// <summary>Keeps sessions and push tokens out of reports.</summary>
public static partial class Secrets
{
    public static string Mask(string json) => SecretMember().Replace(json, "$1\"***\"");

    /// <summary>Whoever knows the name of the cloud's bucket can read the saves in it.</summary>
    public static string MaskAddress(string url) => BucketName().Replace(url, "/***/");

    [GeneratedRegex("/[0-9a-f]{32}/")]
    private static partial Regex BucketName();

    [GeneratedRegex("""("(?:session|token)"\s*:\s*)"(?:[^"\\]|\\.)*"?""", RegexOptions.IgnoreCase)]
    private static partial Regex SecretMember();
}
