using Orvanta.Core;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>
/// The game's button: cards, tabs and everything else that it stands on lift under the mouse. Where it stands on turning pages, a drag
/// that begins on it turns them.
/// </summary>
public class KinetraButtonBase : ButtonBase, IHovered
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

    public void OnHoverChanged(bool isHovered)
    {
        // A thick button lifts its face alone.
        if (Get<ButtonFace>() is null)
            ((UIObject)Object).Rect.Lift = isHovered && Interactable ? ButtonLook.Lift : 0;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        paginationScroll = Object.GetInParents<PaginationScroll>();
    }
}
