/*
 * Lends and takes back LocalReadyWidgets through a ScenePool, which starts with one and ignores a
 * widget of another kind.
 */
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Lends signs to film sets.</summary>
public sealed class LocalReadyWidgetsPool(Scene scene) : ILocalReadyWidgetsPool
{
    readonly ScenePool<LocalReadyWidget> widgets = new(scene, LocalReadyWidget.Template, initialSize: 1);

    public ILocalReadyWidget Spawn() => widgets.Spawn();

    public void Despawn(ILocalReadyWidget widget) => widgets.Despawn(widget);
}
