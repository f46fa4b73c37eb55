/*
 * Collects the tabs below it and reacts to their onSelected, whether a click or Select caused it.
 * The new index is stored and announced, while a sequence closes the other tabs, keeps them locked
 * for the pause and then unlocks them. Initialize has to come first, since until then there are no
 * buttons and Select does nothing.
 */
namespace Orvanta.Core;

/// <summary>Keeps one of the tabs below it selected.</summary>
public sealed class TabButtonsGroup : Component
{
    const double Pause = .2;

    TabButton[] buttons = [];

    /// <summary>Carries the new index, before the other tabs have closed.</summary>
    public event Action<int>? onTabSelected;

    public int SelectedTabButtonIndex { get; private set; }

    public void Initialize()
    {
        buttons = [.. Object.GetAllInChildren<TabButton>(includeInactive: true)];
        foreach (var button in buttons)
        {
            // Comes before subscribing, because a button clears its listeners here.
            button.Initialize();
            button.onSelected += OnTabButtonSelected;
        }
        // Reaches only those onTabSelected listeners that were attached before Initialize.
        Select(0);
    }

    public void Select(int index)
    {
        if (index >= 0 && index < buttons.Length)
            buttons[index].Select();
    }

    public void Dispose()
    {
        foreach (var button in buttons)
            button.Dispose();
        onTabSelected = null;
    }

    public int FindIndex(TabButton tab) => Array.IndexOf(buttons, tab);

    void OnTabButtonSelected(TabButton tab)
    {
        var others = buttons.Where(button => button != tab).ToArray();
        Engine.Tweens.Sequence().Append(Close).AppendInterval(Pause).Append(Open);
        SelectedTabButtonIndex = FindIndex(tab);
        if (SelectedTabButtonIndex != -1)
            onTabSelected?.Invoke(SelectedTabButtonIndex);

        // Another tab may have been selected since, which has to stay.
        void Close()
        {
            foreach (var other in others)
            {
                other.Interactable = false;
                // If tab 2 is chosen before the closing for tab 1 runs, the index is already 2, so
                // tab 2 stays selected.
                if (other.IsSelected && FindIndex(other) != SelectedTabButtonIndex)
                    other.Deselect();
            }
        }

        void Open()
        {
            foreach (var other in others)
                other.Interactable = true;
        }
    }
}
