/*
 * Hangs a bubble above or below the object that it explains. Show turns the arrow to the side that
 * anchor names and puts the bubble under its parent; after a change of text it also moves it out
 * of sight, waits for SettleTime and lets Place work out the position from the heights. The flag
 * positionDirty and lastAnchor let a repeated Show skip what is already done.
 */
using System.Numerics;
using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>The side of the bubble on which its arrow is.</summary>
public enum eInfoBubbleAnchor { NORTH, SOUTH }

/// <summary>A bubble that explains what it points at.</summary>
public sealed class InfoBubbleWidget : BaseWidget
{
    /// <summary>Seconds until a new text has found its size.</summary>
    const double SettleTime = .1;

    static readonly Vector2 outOfSight = new(10_000);

    Sequence? showSequence;
    eInfoBubbleAnchor? lastAnchor;
    /// <summary>
    /// Starts true so that the first Show places the bubble. Place alone clears it.
    /// </summary>
    bool positionDirty = true;

    public eInfoBubbleAnchor anchor { get; set; }

    public required Label textLabel { get; init; }

    public required UIObject arrow { get; init; }

    public required UIObject contentRectTransform { get; init; }

    /// <summary>What the bubble points at.</summary>
    public required UIObject parent { get; set; }

    public string Text
    {
        get => textLabel.Text;
        set
        {
            // Or-ing keeps a change that hasn't been placed yet, even if the same text is set
            // again.
            positionDirty |= value != textLabel.Text;
            textLabel.Text = value;
        }
    }

    RectTransform Rect => ((UIObject)Object).Rect;

    /// <summary>Down from the arrow, or up.</summary>
    float Side => anchor == eInfoBubbleAnchor.SOUTH ? .5f : -.5f;

    public void Show()
    {
        Object.IsActive = true;
        RecalculateAnchorPosition();
        RecalculatePosition();
    }

    public void Hide() => Object.IsActive = false;

    void RecalculateAnchorPosition()
    {
        if (anchor == lastAnchor)
            return;
        var isNorth = anchor == eInfoBubbleAnchor.NORTH;
        arrow.Rect.LocalScale = new Vector3(1, isNorth ? 1 : -1, 1);
        arrow.Rect.Anchors = Anchors.At(1, isNorth ? 1 : 0);
        // With an arrow 20 high, NORTH gives Y = 10 and SOUTH gives -10. Place reads this value
        // later.
        arrow.Rect.AnchoredPosition = arrow.Rect.AnchoredPosition with { Y = -Side * arrow.Rect.Height };
        lastAnchor = anchor;
    }

    void RecalculatePosition()
    {
        Object.SetParent(parent, keepWorldPlace: false);
        if (!positionDirty)
            return;
        Rect.AnchoredPosition = outOfSight;
        showSequence?.Complete();
        showSequence = Engine.Tweens.Sequence().AppendInterval(SettleTime).Append(Place);
    }

    void Place()
    {
        var height = contentRectTransform.Rect.Height + arrow.Rect.Height;
        // With content 100 high and an arrow of 20, SOUTH gives .5 * 120 + 10 = 70 and NORTH gives
        // -60 - 10 = -70.
        Rect.AnchoredPosition = new Vector2(0, Side * height - arrow.Rect.AnchoredPosition.Y);
        positionDirty = false;
    }
}
