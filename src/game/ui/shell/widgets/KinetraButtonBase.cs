using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>The game's button: where it stands on turning pages, a drag that begins on it turns them.</summary>
public class KinetraButtonBase : ButtonBase
{
    PaginationScroll? paginationScroll;

    public override void OnDragged(PointerEvent pointer)
    {
        base.OnDragged(pointer);
        if (IsDragging)
            paginationScroll?.OnDragged(pointer);
    }

    public override void OnDragEnded(PointerEvent pointer)
    {
        if (IsDragging)
            paginationScroll?.OnDragEnded(pointer);
        base.OnDragEnded(pointer);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        paginationScroll = Object.GetInParents<PaginationScroll>();
    }
}
