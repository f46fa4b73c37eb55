using System.Collections.Frozen;
using System.Reflection;

namespace Orvanta;

/// <summary>Names of the codes, for reports.</summary>
public static class ErrorCodesInverse
{
    /// <summary>The two codes that never had a name in reports.</summary>
    static readonly int[] Unnamed = [ErrorCodes.NotImplemented, ErrorCodes.ProxyError];

    static readonly FrozenDictionary<int, string> Names = typeof(ErrorCodes)
        .GetFields(BindingFlags.Public | BindingFlags.Static)
        .Select(field => (Code: (int)field.GetRawConstantValue()!, field.Name))
        .Where(entry => !Unnamed.Contains(entry.Code))
        .ToFrozenDictionary(entry => entry.Code, entry => entry.Name);

    public static string GetStringFromCode(int code, string defaultString) => Names.GetValueOrDefault(code, defaultString);
}
