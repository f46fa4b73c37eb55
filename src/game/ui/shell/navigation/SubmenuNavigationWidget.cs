using Orvanta.Core;
using Orvanta.Core.Audio;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>Leads through the pages of a wizard. On the last one the next button starts what was prepared.</summary>
public sealed class SubmenuNavigationWidget : ComposedWidget
{
    Sequence? sequence;
    int currentSubmenuIndex;

    /// <summary>The start button on the last page was clicked, and that page is ready.</summary>
    public event Action? onStartClicked;

    /// <summary>Tells the place of the page that appears.</summary>
    public event Action<int>? onPageTurned;

    /// <summary>The menu that owns the pages initialises them.</summary>
    public required NavigationSubmenu[] submenus { get; init; }

    public ButtonBase? previousButton { get; init; }

    public required ButtonBase nextButton { get; init; }

    public required Label nextButtonLabel { get; init; }

    public required SKColor unfilledColor { get; init; }

    public required SKColor nextColor { get; init; }

    public required SKColor startColor { get; init; }

    public required string nextLabelKey { get; init; }

    public required string startLabelKey { get; init; }

    public int CurrentIndex => currentSubmenuIndex;

    protected override IEnumerable<(ButtonBase, Action)> Buttons => previousButton is null
        ? [(nextButton, OnNextClicked)]
        : [(previousButton, OnPreviousClicked), (nextButton, OnNextClicked)];

    NavigationSubmenu Current => submenus[currentSubmenuIndex];

    bool IsOnLast => currentSubmenuIndex == submenus.Length - 1;

    public void ShowSubmenu(int submenuIndex)
    {
        if (submenus.Length == 0)
            return;
        var previous = Current;
        currentSubmenuIndex = Math.Clamp(submenuIndex, 0, submenus.Length - 1);
        sequence?.Complete();
        sequence = Engine.Tweens.Sequence();
        if (previous != Current)
            sequence.Append(previous.Hide());
        sequence.Append(TurnPage).Append(Current.Show());
    }

    /// <summary>Shows whether the player may go on, and to what.</summary>
    public void Refresh()
    {
        var readyColor = IsOnLast ? startColor : nextColor;
        nextButton.soundName = IsOnLast ? Sounds.Click : Sounds.PaginateRight;
        nextButton.SetColorBackground(Current.IsReadyToGo(onlyAsk: true) ? readyColor : unfilledColor);
        nextButtonLabel.Text = Engine.Texts.Get(IsOnLast ? startLabelKey : nextLabelKey);
    }

    protected override void InitializeInternal()
    {
        base.InitializeInternal();
        onStartClicked = null;
        currentSubmenuIndex = 0;
        previousButton?.soundName = Sounds.PaginateLeft;
    }

    protected override void DisposeInternal()
    {
        base.DisposeInternal();
        (onStartClicked, onPageTurned) = (null, null);
    }

    protected override void TickInternal(float deltaTime)
    {
        if (submenus.Length > 0)
            Current.Tick(deltaTime);
    }

    void TurnPage()
    {
        previousButton?.Object.IsActive = currentSubmenuIndex != 0;
        Current.Refresh();
        Refresh();
        onPageTurned?.Invoke(currentSubmenuIndex);
    }

    /// <summary>A double click turns one page.</summary>
    void OnPreviousClicked()
    {
        if (!Engine.Input.IsDoubleClick)
            ShowSubmenu(currentSubmenuIndex - 1);
    }

    /// <summary>
    /// A page that is still being turned to can't tell whether it is ready, so the turn ends first. The second half of a double click starts
    /// nothing: it was meant for the page before.
    /// </summary>
    void OnNextClicked()
    {
        sequence?.Complete();
        if (!Current.IsReadyToGo(onlyAsk: false))
            Current.HighlightUnready();
        else if (Current.IsAnimating)
            Current.OnNextClickedWhileAnimating();
        else if (!IsOnLast)
            ShowSubmenu(currentSubmenuIndex + 1);
        else if (!Engine.Input.IsDoubleClick)
            onStartClicked?.Invoke();
    }
}
