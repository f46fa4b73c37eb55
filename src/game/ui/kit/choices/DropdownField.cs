/*
 * Keeps a field and the list below it in step with a Dropdown component. A click on a row calls
 * Choose, and whenever the Dropdown raises Changed, Refresh copies its text, options and open
 * state into the view. The rows come from a pool, which calls MakeOption only when it has too few.
 */
using System.Numerics;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>A field that shows the chosen option and opens a list of all; the menu fills its <see cref="Dropdown"/>.</summary>
public sealed class DropdownField : Row
{
    const float OptionHeight = 80;
    const int OptionsInView = 6;

    readonly Dropdown dropdown = new();
    readonly PooledRows<Label> options;
    readonly Label chosen;
    readonly Card list;

    public DropdownField(string name) : base(padding: new Padding(FieldLook.TextMargin, 0))
    {
        Name = name;
        options = new PooledRows<Label>(MakeOption);
        // Is as high as its options up to 6 * 80 = 480, and scrolls beyond that.
        list = new Card(padding: 12) { new ScrollArea(gap: 0) { new Column(0) { options } }.UpTo(OptionsInView * OptionHeight) };
        list.With(new Canvas { OverridesSorting = true, SortingLayer = "Top" }, new FitContent()).On(Anchors.FillBottom).Hidden();
        list.Rect.Pivot = new Vector2(.5f, 1);
        Add(new Painted((canvas, bounds) => FieldLook.Paint(canvas, bounds, dropdown.IsOpen, dropdown.Interactable)));
        Add(dropdown);
        Add(Text.Strong().As(out chosen).Grow());
        Add(Icon.Glyph("down", Palette.SecondInk, 40));
        Add(list);
        this.High(FieldLook.Height);
        dropdown.Changed += Refresh;
    }

    Row MakeOption()
    {
        var button = new Button();
        var row = new Row(padding: new Padding(16, 0)) { new Image { Color = default }, button, Text.Strong() }.High(OptionHeight);
        // The index is read at the click, and it matches the option because the column holds only
        // these rows, in the order of the options.
        button.Clicked += () => dropdown.Choose(row.SiblingIndex);
        return row;
    }

    void Refresh()
    {
        chosen.Text = dropdown.Text;
        options.Show(dropdown.Options, (label, option) => label.Text = label.Object.Parent!.Name = option);
        list.IsActive = dropdown.IsOpen;
        // The ground reads IsOpen and Interactable only while it is painted.
        Repaint();
    }
}
