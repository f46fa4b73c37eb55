using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>A row of tabs, of which one shows its page.</summary>
public sealed class SubsectionNavigationWidget : BaseWidget
{
    Sequence? sequence;
    NavigationSubsection? currentSubsection;

    public required SubsectionNavigationButton[] subsectionButtons { get; init; }

    public int CurrentIndex { get; private set; }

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
        sequence.Append(current.Refresh).Append(current.Show());
    }

    public void Refresh() => currentSubsection?.Refresh();

    protected override void InitializeInternal()
    {
        foreach (var tab in subsectionButtons)
            tab.Initialize();
    }

    protected override void DisposeInternal()
    {
        foreach (var tab in subsectionButtons)
            tab.Dispose();
    }

    protected override void SubscribeToEventsInternal()
    {
        foreach (var tab in subsectionButtons)
        {
            tab.SubscribeToEvents();
            tab.onTabClicked += OnTabClicked;
        }
    }

    protected override void UnSubscribeToEventsInternal()
    {
        foreach (var tab in subsectionButtons)
        {
            tab.UnSubscribeToEvents();
            tab.onTabClicked -= OnTabClicked;
        }
    }

    protected override void TickInternal(float deltaTime) => currentSubsection?.Tick(deltaTime);

    void OnTabClicked(SubsectionNavigationButton tab)
    {
        if (tab.Subsection != currentSubsection)
            ShowSubsection(tab);
    }
}
