/*
 * Keeps a pool of crews under a "Builders" object that Initialize adds to the given container.
 * Initialize has to run before Spawn, which otherwise returns null and leaves a BuilderController
 * without a view.
 */
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Builders;

/// <summary>Lends crews to building sites.</summary>
public sealed class BuilderViewsPoolService(SceneObject container, Template builderViewPrefab) : IBuilderViewsPoolService
{
    InternalPool<BuilderView>? pool;

    public void Initialize()
    {
        var poolContainer = new SceneObject("Builders");
        container.Add(poolContainer);
        pool = new InternalPool<BuilderView>(builderViewPrefab, poolContainer, initialSize: 1);
    }

    public IBuilderView? Spawn() => pool?.Spawn();

    public void Despawn(IBuilderView view)
    {
        // The pool takes only BuilderView, so a view of another kind is passed over.
        if (view is BuilderView crew)
            pool?.Despawn(crew);
    }

    public void Dispose() => pool?.Dispose();
}
