/*
 * Lends out payment labels and takes them back for reuse.
 */
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Visitors;

public interface IVisitorPaymentViewPool
{
    IVisitorPaymentView Spawn();

    void Despawn(IVisitorPaymentView view);
}

public sealed class VisitorPaymentViewPool(Template template, SceneObject container) : IVisitorPaymentViewPool
{
    readonly InternalPool<VisitorPaymentView> pool = new(template, container, initialSize: 5);

    public IVisitorPaymentView Spawn() => pool.Spawn();

    public void Despawn(IVisitorPaymentView view)
    {
        if (view is not VisitorPaymentView own)
            return;
        // Stopped before it goes back, so that no running sequence or coins carry over to the
        // label's next use.
        own.Dispose();
        pool.Despawn(own);
    }
}
