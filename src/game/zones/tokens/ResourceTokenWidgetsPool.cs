/*
 * Lends token widgets from a scene pool and counts those that are out, refusing more once the
 * count reaches the limit in the settings. Each token that TrySpawn gives must come back through
 * Despawn once, or the count drifts from what flies.
 */
using System.Diagnostics.CodeAnalysis;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.FilmResources;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Lends tokens, but no more at a time than the settings allow.</summary>
public interface IResourceTokenWidgetsPool
{
    bool TrySpawn([NotNullWhen(true)] out IResourceTokenWidget? widget);

    void Despawn(IResourceTokenWidget widget);
}

public sealed class ResourceTokenWidgetsPool(Scene scene, FilmResourcesSettings settings) : IResourceTokenWidgetsPool
{
    readonly ScenePool<ResourceTokenWidget> tokens = new(scene, ResourceTokenWidget.Template, initialSize: 10);
    int widgetsInWorld;

    public bool TrySpawn([NotNullWhen(true)] out IResourceTokenWidget? widget)
    {
        widget = null;
        // NoLimit skips the check. With a limit of 3, a fourth request fails until one token
        // returns.
        if (settings.maxWidgetsInWorld != FilmResourcesSettings.NoLimit && widgetsInWorld >= settings.maxWidgetsInWorld)
            return false;
        widget = tokens.Spawn();
        widgetsInWorld++;
        return true;
    }

    public void Despawn(IResourceTokenWidget widget)
    {
        if (widget is not ResourceTokenWidget)
            return;
        tokens.Despawn(widget);
        widgetsInWorld--;
    }
}
