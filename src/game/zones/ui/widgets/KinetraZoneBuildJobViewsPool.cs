/*
 * Spawns build job views from a ScenePool and, on return, disposes of a view before handing it
 * back.
 */
using Orvanta.Core;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Lends signs to building sites.</summary>
public sealed class KinetraZoneBuildJobViewsPool(Scene scene) : IZoneBuildJobViewsPool
{
    readonly ScenePool<KinetraZoneBuildJobView> views = new(scene, KinetraZoneBuildJobView.Template, initialSize: 4);

    public IZoneBuildJobView Spawn() => views.Spawn();

    public void Despawn(IZoneBuildJobView view)
    {
        view.Dispose();
        views.Despawn(view);
    }
}
