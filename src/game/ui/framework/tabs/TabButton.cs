/*
 * Switches a tab between two looks by cross-fading two areas while a third changes its width.
 * Select and Deselect set the state first, then start the animation and raise their event last, so
 * a listener already sees the new IsSelected. A click reaches Select only while the tab is idle,
 * interactable and not selected; a direct call to Select passes none of these checks.
 */
namespace Orvanta.Core;

/// <summary>A tab that grows while it is the selected one of its <see cref="TabButtonsGroup"/>.</summary>
public sealed class TabButton : ButtonBase
{
    const float Duration = .2f;

    Sequence? sequence;

    public event Action<TabButton>? onSelected;

    public event Action<TabButton>? onDeselected;

    /// <summary>What the tab looks like when it isn't selected.</summary>
    public required CanvasGroup nonSelectedArea { get; init; }

    public required CanvasGroup selectedArea { get; init; }

    public required CanvasGroup resizableArea { get; init; }

    public float nonSelectedWidth { get; init; }

    public float selectedWidth { get; init; }

    public bool IsSelected { get; private set; }

    public bool IsTransitioning { get; private set; }

    public void Select()
    {
        IsSelected = true;
        ShowSelected();
        onSelected?.Invoke(this);
    }

    public void Deselect()
    {
        IsSelected = false;
        ShowDeselected();
        onDeselected?.Invoke(this);
    }

    public Sequence ShowSelected() => Exchange(nonSelectedArea, selectedArea, nonSelectedWidth, selectedWidth);

    public Sequence ShowDeselected() => Exchange(selectedArea, nonSelectedArea, selectedWidth, nonSelectedWidth);

    /// <summary>
    /// Drops the listeners, so whoever wants the events has to subscribe after this has run.
    /// </summary>
    protected override void InitializeInternal()
    {
        (onSelected, onDeselected) = (null, null);
        IsSelected = false;
    }

    protected override void DisposeInternal() => (onSelected, onDeselected) = (null, null);

    /// <summary>Any release selects the tab, also that of a finger which has slid away.</summary>
    protected override void OnClickDetected()
    {
        if (IsTransitioning || !Interactable || IsSelected)
            return;
        Select();
        base.OnClickDetected();
    }

    Sequence Exchange(CanvasGroup leaving, CanvasGroup coming, float startWidth, float finalWidth)
    {
        // Ends the previous exchange before a new one starts, so that a quick Select and Deselect
        // don't animate the same areas at once.
        sequence?.Complete();
        // An area with a LayoutElement has its width animated through the layout; one without is
        // resized directly.
        var resizing = resizableArea.Get<LayoutElement>() is null
            ? resizableArea.ResizeHorizontal(startWidth, finalWidth, Duration)
            : resizableArea.ResizeHorizontalLayout(startWidth, finalWidth, Duration);
        return sequence = Engine.Tweens.Sequence()
            .Append(() => IsTransitioning = true)
            .Append(coming.FadeIn(Duration)).Join(leaving.FadeOut(Duration)).Join(resizing)
            .Append(() => IsTransitioning = false);
    }
}
