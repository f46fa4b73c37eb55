namespace Orvanta.Core;

/// <summary>A set of pictures that belong together.</summary>
public interface ISpriteAtlas
{
    Sprite? GetSprite(string name);
}
