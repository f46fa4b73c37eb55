/*
 * Demonstrates the field controls in one menu and the pushing of a second menu in another. The
 * controls keep no values for the caller: each draw passes in a field of the menu and stores what
 * comes back, so the fields carry the state from frame to frame.
 */
using orvanta.gameeditor;
using Orvanta.Kinetra.DevTools;

namespace Orvanta.Core;

/// <summary>Shows one of each field control.</summary>
public sealed class TestUIGameEditorMenu() : GameEditorMenu<TestUIGameEditorMenu>("TestUI")
{
    const float HeadHeight = 100;

    static readonly string[] values = ["Value1", "Value2", "Value3"];

    bool flag;
    int count;
    float amount;
    string text = "";
    int pickedIndex;
    string pickedName = values[0];
    bool isIndexPickerOpen, isNamePickerOpen, isSectionOpen;

    /// <summary>
    /// Only the pickers and the section are closed again; the values entered stay, as the instance
    /// is kept.
    /// </summary>
    public override void Enable()
    {
        base.Enable();
        isIndexPickerOpen = isNamePickerOpen = isSectionOpen = false;
    }

    public override void DrawEditor()
    {
        Gui.Box("Current SceneController");
        Gui.Label(Resolve<Kernel>().currentScene?.sceneControllerName ?? "");
        Gui.Box("Test Settings");

        // Opened after the heading controls, so these stay in place while the rest scrolls.
        // HeadHeight is taken off the menu's height to make room for them, and the view closes
        // when the method returns.
        using var view = ScrollView(HeadHeight);
        if (Gui.Button("TestUI2"))
            Editor.PushMenu(TestUIGameEditorMenu2.instance.name);
        DrawFields();
        DrawPickers();
    }

    void DrawFields()
    {
        using var box = Gui.BoxGroup();
        flag = GameEditorUI.Toggle("Toggle", flag);
        GameEditorUI.SeparatorThin();
        count = GameEditorUI.IntField("IntField", count);
        GameEditorUI.SeparatorMedium();
        amount = GameEditorUI.FloatField("FloatField", amount);
        GameEditorUI.SeparatorWide();
        text = GameEditorUI.TextField("TextField", text);
    }

    void DrawPickers()
    {
        isSectionOpen = GameEditorUI.StartCollapse("Collapsible", isSectionOpen);
        if (isSectionOpen)
        {
            // This picker works with the position in values and the next with the string itself;
            // each needs an open flag of its own.
            pickedIndex = GameEditorUI.ListPicker("ListPickerInt", pickedIndex, values, ref isIndexPickerOpen);
            pickedName = GameEditorUI.ListPicker("ListPickerStr", pickedName, values, ref isNamePickerOpen);
        }
        GameEditorUI.EndCollapse();
    }
}

/// <summary>Shows a menu that another one pushes, and the way back.</summary>
public sealed class TestUIGameEditorMenu2() : GameEditorMenu<TestUIGameEditorMenu2>("TestUI2", showInMenuBar: false)
{
    /// <summary>
    /// Room for the one box above the scroll view.
    /// </summary>
    const float HeadHeight = 100;

    string text = "";

    public override void DrawEditor()
    {
        Gui.Box("Test Settings 2");
        using var view = ScrollView(HeadHeight);
        text = GameEditorUI.TextField("IntField", text);
        GameEditorUI.BackButton();
    }
}
