/*
 * Tests the reference itself, so overloaded equality operators play no part.
 */
namespace Orvanta.Core;

public static class ObjectExtensions
{
    public static bool IsNull(this object? o) => o is null;
}
