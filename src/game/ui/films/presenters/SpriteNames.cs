using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>Pictures of genres, themes, lengths and film resources are named after what they show, in small letters.</summary>
public static class SpriteNames
{
    public static string Of<T>(string prefix, T value) where T : struct, Enum => prefix + value.ToString().ToLowerInvariant();

    public static Sprite? FindSprite<T>(this IAssetProvider assets, string prefix, T value) where T : struct, Enum =>
        assets.ProvideResourceByName<Sprite>(Of(prefix, value));
}
