/*
 * Covers the two controls for long choices: a dropdown, and a list that shows a thousand rows with
 * a handful of cells. The list asks Numbers for sizes and cells and writes each row's number into
 * the cell, which ShownRows reads back from the scene.
 */
using System.Numerics;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.UI;

public sealed class LongListTests : IDisposable
{
    readonly GameFixture game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_dropdown_closes_with_a_choice_or_a_press_elsewhere()
    {
        game.Add(new Column { new DropdownField("Field").As(out Dropdown dropdown) }.Filling());
        dropdown.AddOptions(["Mill", "Farm", "Mine"]);

        game.Click("Field");
        game.SavePicture("kit-dropdown");
        game.Click("Mine");
        Assert.Equal((2, "Mine", false), (dropdown.Value, dropdown.Text, dropdown.IsOpen));

        game.Click("Field");
        // A press far from the field and its options closes the dropdown and leaves the earlier
        // choice as it was.
        game.Engine.Input.PointerDown(new Vector2(500, 1800));
        game.Release();
        Assert.Equal(("Mine", false), (dropdown.Text, dropdown.IsOpen));

        dropdown.ClearOptions();
        Assert.Equal((0, ""), (dropdown.Value, dropdown.Text));
    }

    [Fact]
    public void A_thousand_rows_share_the_cells_of_one_screen()
    {
        game.Add(new Column { new RecyclingArea().As(out RecyclingList list) }.Filling());
        list.Delegate = new Numbers();

        list.ReloadData();
        // Rows of 100 on a screen of 1920 fill 19.2 places, hence 20 cells.
        Assert.Equal(Enumerable.Range(0, 20), ShownRows());

        game.Engine.Input.Wheel(new Vector2(500), -10);
        game.Step();
        Assert.Equal(Enumerable.Range(14, 20), ShownRows());
        // Row 14 has its middle at half its height, so the list has scrolled by exactly 1400.
        Assert.Equal(50, game.Engine.PixelOf("Row 14").Y, tolerance: 1);

        list.ReloadData(position: 1);
        Assert.Equal(Enumerable.Range(980, 20), ShownRows());
        // Hidden cells are counted too, which proves that scrolling and jumping to the end reused
        // cells instead of adding some.
        Assert.Equal(20, game.Engine.Scenes.FindAll<Cell>(includeInactive: true).Count);
    }

    /// <summary>
    /// Sorted, because reused cells don't stand in the scene in the order of their rows.
    /// </summary>
    IEnumerable<int> ShownRows() => game.Engine.Scenes.FindAll<Cell>().Select(cell => cell.dataIndex).Order();

    sealed class Numbers : IRecyclingListSource
    {
        static readonly Template template = new("Cell", () => new UIObject("Cell") { new Image(), new Cell() });

        public int GetNumberOfCells(RecyclingList scroller) => 1000;

        public float GetCellViewSize(RecyclingList scroller, int dataIndex) => 100;

        public IRecyclingListCell GetCellView(RecyclingList scroller, int dataIndex, int cellIndex)
        {
            var cell = scroller.GetCellView<Cell>(template);
            // A reused cell still bears the name of its former row, so it is named anew each time.
            cell.Object.Name = $"Row {dataIndex}";
            return cell;
        }
    }

    sealed class Cell : Component, IRecyclingListCell
    {
        public string cellIdentifier { get; set; } = "";

        public int cellIndex { get; set; }

        public int dataIndex { get; set; }

        public bool active { get; set; }
    }
}
