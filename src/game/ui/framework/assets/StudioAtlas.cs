using Orvanta.Kinetra.Look;

namespace Orvanta.Core;

/// <summary>Everything that the studio's own artists have drawn, and the faces of its people.</summary>
public sealed class StudioAtlas : SpriteAtlas
{
    readonly Dictionary<string, Sprite?> sprites = [];

    public override Sprite? GetSprite(string name)
    {
        if (sprites.TryGetValue(name, out var known))
            return known;
        var exists = Icons.Exists(name) || Casting.OfSprite(name) is not null;
        return sprites[name] = exists ? new PictureSprite(Sprites.Get(name)) { Name = name } : null;
    }
}
