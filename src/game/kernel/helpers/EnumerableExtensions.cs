namespace Orvanta.Core;

public static class EnumerableExtensions
{
    /// <summary>All elements in one line.</summary>
    public static string ToReadableString<T>(this IEnumerable<T>? sequence, string separator) => string.Join(separator, sequence ?? []);
}
