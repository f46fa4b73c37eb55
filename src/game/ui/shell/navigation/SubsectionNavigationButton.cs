/*
 * Makes a button and its label into a tab that reports clicks and paints itself, but doesn't open
 * its page. A click goes through OnClicked to onTabClicked, where SubsectionNavigationWidget
 * listens; that widget then calls SetUnactive on the whole row and SetActive on the chosen tab.
 */
using Orvanta.Core;
using Orvanta.Core.Game.Utils;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>A tab that opens a page.</summary>
public sealed class SubsectionNavigationButton : ComposedWidget
{
    const string UNACTIVE_TAB_COLOR = "unactive_tab";
    const string ACTIVE_TAB_COLOR = "active_tab";
    const string UNACTIVE_LABEL_COLOR = "unactive_label";
    const string ACTIVE_LABEL_COLOR = "active_label";

    public event Action<SubsectionNavigationButton>? onTabClicked;

    public required ButtonBase subsectionButton { get; init; }

    public required Label subsectionLabel { get; init; }

    /// <summary>The page that the tab opens.</summary>
    public required NavigationSubsection Subsection { get; init; }

    /// <summary>Takes the four colors below in place of the studio's.</summary>
    public bool useCustomColors { get; init; }

    public SKColor unactiveTabColor { get; init; }

    public SKColor activeTabColor { get; init; }

    public SKColor unactiveLabelColor { get; init; }

    public SKColor activeLabelColor { get; init; }

    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(subsectionButton, OnClicked)];

    [Inject]
    IColorLibrary colorLibrary { get; set; } = null!;

    public void SetLabel(string text) => subsectionLabel.Text = text;

    public void SetActive()
    {
        Paint(activeTabColor, ACTIVE_TAB_COLOR, activeLabelColor, ACTIVE_LABEL_COLOR);
        // Changes the order among the siblings with each selection, so a tab's index must come
        // from the widget's subsectionButtons array and not from its place in the scene.
        Object.MoveToLast();
    }

    public void SetUnactive() => Paint(unactiveTabColor, UNACTIVE_TAB_COLOR, unactiveLabelColor, UNACTIVE_LABEL_COLOR);

    protected override void InitializeInternal()
    {
        base.InitializeInternal();
        // Drops all listeners, so they have to subscribe after Initialize, as
        // SubsectionNavigationWidget does in SubscribeToEventsInternal.
        onTabClicked = null;
    }

    protected override void DisposeInternal()
    {
        base.DisposeInternal();
        onTabClicked = null;
    }

    void OnClicked() => onTabClicked?.Invoke(this);

    void Paint(SKColor customTab, string tabKey, SKColor customLabel, string labelKey)
    {
        // The flag decides for tab and label alike. With useCustomColors set, a color that was
        // left out stays at SKColor's default, which is fully transparent, and the library isn't
        // asked.
        subsectionButton.SetColorBackground(useCustomColors ? customTab : colorLibrary.GetAssociatedColor(tabKey));
        subsectionLabel.Color = useCustomColors ? customLabel : colorLibrary.GetAssociatedColor(labelKey);
    }
}
