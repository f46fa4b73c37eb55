/*
 * Turns a horizontal scroll view into pages: Refresh collects the page handlers below the content,
 * dragging reports movement to them, and letting go selects the nearest page and eases the scroll
 * to it. Positions run from 0 to 1, spread evenly over NumElements. A selection is told to the
 * page first, then to the handler.
 */
namespace Orvanta.Kinetra.UI;

/// <summary>Hears of the pages that a <see cref="PaginationScroll"/> turns.</summary>
public interface IPaginationScrollHandler
{
    void OnScroll();

    void OnSelect(int index);
}

/// <summary>A page of a <see cref="PaginationScroll"/>.</summary>
public interface IPaginationScrollElementHandler
{
    void OnScroll();

    void OnSelect();
}

/// <summary>A row of pages that the player drags sideways; it always comes to rest on one of them.</summary>
public sealed class PaginationScroll : Component, IDragged
{
    const float SettleDuration = .3f;

    IPaginationScrollHandler? handler;
    IPaginationScrollElementHandler[] elements = [];
    Sequence? sequence;

    public required ScrollView scrollRect { get; init; }

    public required CanvasGroup content { get; init; }

    /// <summary>A refresh chooses the page in the middle.</summary>
    public bool refreshCentered { get; init; }

    public int NumElements { get; set; }

    public Transform Content => content.Transform;

    float Position
    {
        get => scrollRect.NormalizedPosition.X;
        set => scrollRect.NormalizedPosition = scrollRect.NormalizedPosition with { X = value };
    }

    public void SetHandler(IPaginationScrollHandler? handler) => this.handler = handler;

    /// <summary>Looks for its pages anew, and shows the first or the middle one.</summary>
    public void Refresh()
    {
        // Hides the content until the sequence below has waited and ShowFirst has set the
        // position, so the jump isn't seen.
        content.Alpha = 0;
        sequence?.Complete();
        elements = [.. scrollRect.Content.GetAllInChildren<IPaginationScrollElementHandler>()];
        NumElements = elements.Length;
        sequence = Engine.Tweens.Sequence().AppendInterval(.1).Append(ShowFirst)
            .Append(Tween.To(() => content.Alpha, value => content.Alpha = value, 1f, .2));
        // Integer division: 5 pages give index 2, and 4 pages give 2 as well. ShowFirst then
        // leaves this choice alone.
        if (refreshCentered)
            Select(NumElements / 2);
    }

    public void Select(int index)
    {
        if (!scrollRect.IsEnabled)
            return;
        // SettleOn makes scrollRect the target of its tween, so this stops one that still runs;
        // two would fight over Position.
        Engine.Tweens.Kill(scrollRect);
        SelectElement(index);
        SettleOn(index);
    }

    public void OnDragStarted(PointerEvent pointer) { }

    public void OnDragged(PointerEvent pointer)
    {
        if (!scrollRect.IsEnabled)
            return;
        Engine.Tweens.Kill(scrollRect);
        handler?.OnScroll();
        foreach (var element in elements)
            element.OnScroll();
    }

    public void OnDragEnded(PointerEvent pointer) => Select(FindNearest(Position));

    void ShowFirst()
    {
        if (refreshCentered)
            return;
        Position = 0;
        SelectElement(0);
    }

    void SelectElement(int index)
    {
        // Without pages nobody is told, though Select still settles the scroll at 0.
        if (elements.Length == 0)
            return;
        elements[index].OnSelect();
        handler?.OnSelect(index);
    }

    void SettleOn(int index)
    {
        scrollRect.StopMoving();
        Engine.Tweens.To(() => Position, value => Position = value, PositionOf(index), SettleDuration, Ease.OutBack())
            .SetTarget(scrollRect);
    }

    /// <summary>
    /// The range holds at least index 0, as MinBy throws on an empty sequence of ints. With 5
    /// pages, at 0, .25, .5, .75 and 1, letting go at .6 gives index 2.
    /// </summary>
    int FindNearest(float position) =>
        Enumerable.Range(0, Math.Max(1, NumElements)).MinBy(index => Math.Abs(PositionOf(index) - position));

    /// <summary>
    /// A single page, or none, rests at 0, which also avoids dividing by zero.
    /// </summary>
    float PositionOf(int index) => NumElements > 1 ? index / (NumElements - 1f) : 0;
}
