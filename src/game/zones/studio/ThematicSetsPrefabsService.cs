using Orvanta.Core;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Fetches scenery for film sets.</summary>
public interface IThematicSetsPrefabsService
{
    /// <summary>Puts the scenery of one theme, level by level, into the container.</summary>
    PrefabCollectionLoader CreatePrefabLoader(eThematicType thematic, SceneObject container);
}

public sealed class ThematicSetsPrefabsService(KinetraVisualSettingsInstaller visuals, PrefabCollectionLoader.Factory createLoader)
    : IThematicSetsPrefabsService
{
    public PrefabCollectionLoader CreatePrefabLoader(eThematicType thematic, SceneObject container)
    {
        var scenery = visuals.FindThematicSetVisuals(thematic)!;
        return createLoader(scenery.prefabsFolder, scenery.prefabPrefix, container);
    }
}
