using System.Collections.Concurrent;
using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>Every picture that a menu asks for by name: people are cast and painted, all else is an icon or a scene.</summary>
public static class Sprites
{
    static readonly ConcurrentDictionary<string, SKPicture> people = new();

    public static SKPicture Get(string name)
    {
        if (people.TryGetValue(name, out var known))
            return known;
        if (Casting.OfSprite(name) is not { } face)
            return Icons.Get(name);
        var isSmall = name.EndsWith("_thumbnail", StringComparison.Ordinal);
        return people.GetOrAdd(name, isSmall ? Portraits.GetHead(face) : Portraits.Get(face));
    }
}
