/*
 * Draws labeled fields, toggles, sliders, pickers and collapsible sections with Gui, and hands
 * back the value as it stands after the current input. The number fields pass through TextField,
 * then filter and parse its text. Sections need their start and end calls in pairs, because the
 * start leaves three groups open. BackButton and Slider also use the running GameEditor, and do
 * without it if there is none.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Orvanta.Kinetra.DevTools;
using Orvanta.Kinetra.Look;

namespace orvanta.gameeditor;

/// <summary>Labeled controls for developer menus. They keep no state: the caller passes a value in and stores what comes back.</summary>
public static partial class GameEditorUI
{
    const float Indent = 12;
    const float MarkerWidth = 20;

    public static void SeparatorWide() => Gui.Box(minimumHeight: 16, height: 10);

    public static void SeparatorMedium() => Gui.Box(minimumHeight: 10, height: 8);

    public static void SeparatorThin() => Gui.Box(minimumHeight: 6, height: 4);

    public static string TextField(string label, string? val)
    {
        using var row = LabeledRow(label);
        return Gui.TextField(label, val ?? "");
    }

    public static int IntField(string label, int val)
    {
        var text = TextField(label, val.ToString(CultureInfo.InvariantCulture));
        // Everything but digits and minus signs is removed before parsing, so "12a" gives 12 and
        // "1.5" gives 15. Text that still can't be parsed, such as an empty one or a number too
        // large for an int, leaves val as it was.
        return int.TryParse(NotOfInteger().Replace(text, ""), CultureInfo.InvariantCulture, out var typed) ? typed : val;
    }

    /// <summary>For amounts: a minus sign is dropped.</summary>
    public static float FloatField(string label, float val)
    {
        // Shows one to seven decimals and no leading zero: 5 appears as 5.0 and 0.25 as .25.
        var text = TextField(label, val.ToString("#.0######", CultureInfo.InvariantCulture));
        // Only digits and dots are kept, so "1,5" gives 15, while "1.2.3" or an empty text returns
        // val.
        return float.TryParse(NotOfAmount().Replace(text, ""), CultureInfo.InvariantCulture, out var typed) ? typed : val;
    }

    public static bool Toggle(string label, bool val)
    {
        using var row = LabeledRow(label);
        return Gui.Toggle(label, val);
    }

    /// <summary>Draws the head of a section. Draw its body if this returns true, and call <see cref="EndCollapse"/> either way.</summary>
    public static bool StartCollapse(string label, bool open)
    {
        Gui.BoxGroup();
        var isClicked = ListButton((open ? "▼ " : "▷ ") + label);
        Gui.Row();
        Gui.Space(Indent);
        Gui.Column();
        // A click flips the state: true with a click gives false, and without one open comes back
        // unchanged. The arrow above was drawn before the click was known, so it still shows the
        // old state.
        return open != isClicked;
    }

    public static void EndCollapse()
    {
        // Closes the column, the row and the box group that StartCollapse left open; a missing
        // call would leave later controls inside them.
        Gui.End();
        Gui.End();
        Gui.End();
    }

    /// <summary>An index out of range counts as 0; without names, the index comes back as it is.</summary>
    public static int ListPicker(string label, int curPick, string[] enumNames, ref bool isOpen)
    {
        var pick = curPick >= 0 && curPick < enumNames.Length ? curPick : 0;
        using var box = Gui.BoxGroup();
        // The button bears the current name, or no text if there are no names. A click flips
        // isOpen before it is tested below, so the choices appear or vanish in the same call.
        using (LabeledRow(label))
            isOpen ^= Gui.Button(enumNames.ElementAtOrDefault(pick) ?? "");
        if (isOpen)
            DrawChoices(enumNames, ref pick, ref isOpen);
        return enumNames.Length == 0 ? curPick : pick;
    }

    /// <summary>A name that isn't in the list counts as the first.</summary>
    public static string ListPicker(string label, string curPickString, string[] enumNames, ref bool isOpen) =>
        enumNames.ElementAtOrDefault(ListPicker(label, Array.IndexOf(enumNames, curPickString), enumNames, ref isOpen)) ?? curPickString;

    public static float Slider(string label, float val, float minVal, float maxVal)
    {
        using var box = Gui.BoxGroup();
        // The value's label gets a fifth of the menu's width, 50 for a width of 250; without a
        // living editor the product is null and no width is given.
        using (LabeledRow(label))
            Gui.Label(val.ToString("0.000", CultureInfo.InvariantCulture), .2f * GameEditor.instance?.settings.menuWidth);
        return Gui.Slider(label, val, minVal, maxVal);
    }

    /// <summary>Returns to the menu below the open one.</summary>
    public static bool BackButton()
    {
        if (!Gui.Button("Back"))
            return false;
        // PopMenu changes nothing when the stack is empty, so true means that the button was
        // clicked, not that another menu opened.
        GameEditor.instance?.PopMenu();
        return true;
    }

    static GuiGroup LabeledRow(string label)
    {
        // The row is still open on return, and the caller must dispose it after drawing the
        // control that belongs beside the label.
        var row = Gui.Row();
        Gui.Label(label);
        return row;
    }

    static void DrawChoices(string[] names, ref int pick, ref bool isOpen)
    {
        for (var index = 0; index < names.Length; index++)
        {
            using var row = Gui.Row();
            Gui.Label(index == pick ? " > " : " - ", MarkerWidth);
            // The loop goes on after a choice, so the remaining names are still drawn in this call
            // and the list is gone in the next.
            if (ListButton(names[index]))
                (pick, isOpen) = (index, false);
        }
    }

    static bool ListButton(string text)
    {
        // The skin outlasts this call, so the alignment is set back after the button; it becomes
        // Center whatever it was before.
        Gui.Skin.ButtonAlignment = TextAlignment.Left;
        var isClicked = Gui.Button(text, kind: ButtonKind.Quiet);
        Gui.Skin.ButtonAlignment = TextAlignment.Center;
        return isClicked;
    }

    /// <summary>
    /// A minus sign is kept wherever it stands, so "3-4" passes this filter and is turned down by
    /// the parser.
    /// </summary>
    [GeneratedRegex("[^-0-9]")]
    private static partial Regex NotOfInteger();

    [GeneratedRegex("[^0-9.]")]
    private static partial Regex NotOfAmount();
}
