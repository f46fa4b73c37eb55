using Orvanta.Core;
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Kinetra.UI;

/// <summary>Themes as the screens show them.</summary>
public sealed class UIThematicsAdapter(IAssetProvider assets)
{
    public Sprite? GetSimpleIconForTheme(eThematicType theme) => assets.FindSprite("icon_theme_", theme);
}
