using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Lends signs to buildings in which something is under way.</summary>
public sealed class InProcessWidgetsPool(Scene scene) : IInProcessWidgetsPool
{
    readonly ScenePool<InProcessWidget> widgets = new(scene, InProcessWidget.Template, initialSize: 3);

    public IInProcessWidget Spawn() => widgets.Spawn();

    public void Despawn(IInProcessWidget widget) => widgets.Despawn(widget);
}
