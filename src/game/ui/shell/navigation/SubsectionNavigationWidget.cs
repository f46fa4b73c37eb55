/*
 * Keeps one page of a row of tabs current: ShowSubsection repaints the tabs, hides the previous
 * page, then refreshes and shows the new one. The tabs are its Widgets and so share its life, but
 * their pages are not, and must be initialised before one is shown. Ticks go to the current page
 * alone; until a first page is chosen, Refresh and ticks do nothing.
 */
using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>A row of tabs, of which one shows its page.</summary>
public sealed class SubsectionNavigationWidget : ComposedWidget
{
    Sequence? sequence;
    NavigationSubsection? currentSubsection;

    public required SubsectionNavigationButton[] subsectionButtons { get; init; }

    public int CurrentIndex { get; private set; }

    protected override IEnumerable<IWidget> Widgets => subsectionButtons;

    /// <summary>
    /// Clamps the index: with 3 tabs, -1 opens the first and 7 the last. The row needs at least one
    /// tab, since Math.Clamp throws when its upper bound is -1.
    /// </summary>
    public void ShowSubsection(int index) => ShowSubsection(subsectionButtons[Math.Clamp(index, 0, subsectionButtons.Length - 1)]);

    /// <summary>Shows the tab's page, also when it shows already: then it comes anew.</summary>
    public void ShowSubsection(SubsectionNavigationButton button)
    {
        var previous = currentSubsection;
        var current = currentSubsection = button.Subsection;
        CurrentIndex = Array.IndexOf(subsectionButtons, button);
        foreach (var tab in subsectionButtons)
            tab.SetUnactive();
        button.SetActive();

        sequence?.Complete();
        sequence = Engine.Tweens.Sequence();
        if (previous is not null)
            sequence.Append(previous.Hide());
        // Refresh is handed over as a step, so it runs after the previous page has faded out and
        // before the new one fades in.
        sequence.Append(current.Refresh).Append(current.Show());
    }

    /// <summary>The tab, other than the one that is open, whose page answers a question with yes.</summary>
    public SubsectionNavigationButton? FindHiddenPage(Func<SceneObject, bool> question) =>
        Array.Find(subsectionButtons, tab => tab.Subsection != currentSubsection && question(tab.Subsection.Object));

    public void Refresh() => currentSubsection?.Refresh();

    protected override void SubscribeToEventsInternal()
    {
        base.SubscribeToEventsInternal();
        foreach (var tab in subsectionButtons)
            tab.onTabClicked += OnTabClicked;
    }

    protected override void UnSubscribeToEventsInternal()
    {
        base.UnSubscribeToEventsInternal();
        foreach (var tab in subsectionButtons)
            tab.onTabClicked -= OnTabClicked;
    }

    protected override void TickInternal(float deltaTime) => currentSubsection?.Tick(deltaTime);

    void OnTabClicked(SubsectionNavigationButton tab)
    {
        // A click on the open tab is ignored; only a direct call of ShowSubsection brings the same
        // page anew.
        if (tab.Subsection != currentSubsection)
            ShowSubsection(tab);
    }
}
