namespace Orvanta.Engine;

/// <summary>Many pictures that come together and are found by name.</summary>
public abstract class SpriteAtlas
{
    public abstract Sprite? GetSprite(string name);
}
