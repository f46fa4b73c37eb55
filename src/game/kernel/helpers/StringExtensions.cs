namespace Orvanta.Core;

public static class StringExtensions
{
    /// <summary>The enum member that a text names, as written, in upper or in lower case; numbers match none.</summary>
    public static T ToEnum<T>(this string? text, T defaultValue) where T : struct, Enum
    {
        if (string.IsNullOrEmpty(text))
            return defaultValue;
        foreach (var form in (string[])[text, text.ToUpperInvariant(), text.ToLowerInvariant()])
            if (Enum.GetNames<T>().Contains(form))
                return Enum.Parse<T>(form);
        return defaultValue;
    }

    /// <summary>The member of exactly that name or number; 0 when there is none.</summary>
    public static T ToEnumType<T>(this string? text) where T : struct, Enum => Enum.TryParse<T>(text, out var value) ? value : default;
}
