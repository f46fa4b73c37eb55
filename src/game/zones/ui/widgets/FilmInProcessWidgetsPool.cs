using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Lends signs to film sets where a film is being made.</summary>
public sealed class FilmInProcessWidgetsPool(Scene scene) : IFilmInProcessWidgetsPool
{
    readonly ScenePool<FilmInProcessWidget> widgets = new(scene, FilmInProcessWidget.Template, initialSize: 1);

    public IFilmInProcessWidget Spawn() => widgets.Spawn();

    public void Despawn(IFilmInProcessWidget widget) => widgets.Despawn(widget);
}
