using System.Numerics;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.Modules.Dialogs;

static class DialogColumn
{
    /// <summary>Stands at the foot of the window, as wide as the message box.</summary>
    public static UIObject InDialogColumn(this UIObject element, float height, float up = 0)
    {
        element.Rect.Anchors = Anchors.FillBottom;
        element.Rect.Pivot = Anchors.FillBottom.NaturalPivot;
        element.Rect.AnchoredPosition = new Vector2(0, up);
        element.Rect.SizeDelta = new Vector2(-2 * DialogLook.BoxMargin, height);
        element.Rect.MaximumWidth = DialogLook.BoxWidth;
        return element;
    }
}
