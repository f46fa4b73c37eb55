using Orvanta.Core.Gachas;

namespace Orvanta.Core;

/// <summary>Shows a character that the player has won, as the template that the prize names.</summary>
public sealed class CharacterGachaView : GachaPrizeView
{
    public SceneObject? viewObject { get; set; }

    protected override void SetupJson()
    {
        if (Engine.Templates.Load(model.json ?? "") is { } template)
            viewObject = template.Create(parent: Object);
        else
            Engine.Log.Error($"Unable to find {model.json} in resources");
    }
}
