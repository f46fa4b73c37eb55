using System.Buffers;

namespace Orvanta.Kinetra.Server;

/// <summary>Names from outside that become keys and addresses: letters, digits, "_", "." and "-", and never a way up.</summary>
static class SafeName
{
    const int Longest = 100;

    static readonly SearchValues<char> Allowed =
        SearchValues.Create("ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789_.-");

    public static bool IsSafe(string name)
        => name.Length is > 0 and <= Longest && !name.AsSpan().ContainsAnyExcept(Allowed) && name != "." && !name.Contains("..");
}
