/*
 * Makes the loader for a theme's costumes from the folder and prefix that the visual settings hold
 * for it. Each call that finds settings gives a new loader, which the caller has to dispose of, as
 * PeopleSkinSubController does.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Kinetra.Modules.Actors;

/// <summary>Knows where the costumes of each theme hang.</summary>
public interface IThematicRolePrefabsService
{
    /// <summary>Null for a theme without costumes.</summary>
    PrefabCollectionLoader? CreatePrefabLoader(eThematicType thematic, SceneObject container);
}

public sealed class ThematicRolePrefabsService(KinetraVisualSettingsInstaller settings) : IThematicRolePrefabsService
{
    public PrefabCollectionLoader? CreatePrefabLoader(eThematicType thematic, SceneObject container) =>
        settings.FindThematicVisuals(thematic) is { } costumes ? new(costumes.prefabsFolder, costumes.prefabPrefix, container) : null;
}
