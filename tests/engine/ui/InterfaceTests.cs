/*
 * Drives pointers, layout, painting and scrolling through a whole game without a window. Input
 * calls give pixels counted from the top left, and Step lets a frame pass in which the interface
 * reacts. A shared list collects what the tile hears, so the tests compare the order of events as
 * well as their number. Tests of painting draw the interface into a bitmap and then ask the canvas
 * which area has changed.
 */
using System.Numerics;
using SkiaSharp;

namespace Orvanta.Engine.Tests;

public class InterfaceTests
{
    readonly List<string> lines = [];

    /// <summary>
    /// Writes one word for each event, hovering included. It adds to the list of the test itself,
    /// so other callbacks can write between its lines.
    /// </summary>
    sealed class Finger(List<string> lines) : Component, IPointerDown, IPointerUp, IPointerEnter, IPointerExit, IPointerClick, IHovered
    {
        public void OnPointerDown(PointerEvent pointer) => lines.Add("down");

        public void OnPointerUp(PointerEvent pointer) => lines.Add("up");

        public void OnPointerEnter(PointerEvent pointer) => lines.Add("enter");

        public void OnPointerExit(PointerEvent pointer) => lines.Add("exit");

        public void OnPointerClick(PointerEvent pointer) => lines.Add("click");

        public void OnHoverChanged(bool isHovered) => lines.Add(isHovered ? "hover" : "no hover");
    }

    sealed class ButtonListener(List<PointerButton> released) : Component, IUpdated
    {
        /// <summary>
        /// Polls during the frame. Enum.GetValues sorts by value, so buttons released in the same
        /// frame are listed in that order and not in the order of their release.
        /// </summary>
        public void Update(float delta) => released.AddRange(Enum.GetValues<PointerButton>().Where(Engine.Input.IsButtonUp));
    }

    /// <summary>
    /// Covers the pixels from 20 to 120 across and from 10 to 70 down, since positions count
    /// upwards and pixels downwards. The step at the end lets the interface settle before a test
    /// touches the tile.
    /// </summary>
    UIObject AddTile(TestGame game, string name = "Tile")
    {
        var tile = new UIObject(name, Anchors.TopLeft, new Vector2(100, 60), new Vector2(20, -10)) { new Image(), new Finger(lines) };
        game.AddCanvas().Add(tile);
        game.Step();
        return tile;
    }

    /// <summary>
    /// Press and release fall into the same frame, so a click must not depend on a frame between
    /// them.
    /// </summary>
    static void Click(TestGame game, Vector2 pixel)
    {
        game.Engine.Input.PointerDown(pixel);
        game.Engine.Input.PointerUp(pixel);
        game.Step();
    }

    [Fact]
    public void A_released_button_is_known_for_one_frame_and_only_the_left_one_clicks()
    {
        using var game = new TestGame();
        var released = new List<PointerButton>();
        AddTile(game).Add(new ButtonListener(released));

        game.Engine.Input.ButtonUp(PointerButton.Right);
        // Two frames, yet the right button appears once in the result: a release is forgotten
        // after one frame.
        game.Step(2);
        Assert.Empty(lines);
        game.Engine.Input.ButtonUp(PointerButton.Middle);
        // Releases the left button in the same frame as the middle one.
        Click(game, new Vector2(30, 20));
        game.Step();

        Assert.Equal([PointerButton.Right, PointerButton.Left, PointerButton.Middle], released);
    }

    [Fact]
    public void An_unfiltered_overlay_is_clicked_without_the_filter_hearing_of_it()
    {
        using var game = new TestGame();
        // Unfiltered sits on the parent and covers the tile below it. The filter names another
        // object, so without it the click would be refused, and either callback would add "filter"
        // to the lines.
        AddTile(game).Parent!.Add(new Unfiltered());
        game.Engine.Input.clickableObject = "Other";
        game.Engine.Input.onTouchHandled = game.Engine.Input.onTouchUnhandled = () => lines.Add("filter");

        Click(game, new Vector2(30, 20));

        Assert.Equal(["enter", "down", "up", "click", "exit", "hover"], lines);
    }

    [Fact]
    public void The_mouse_speaks_like_a_finger()
    {
        using var game = new TestGame();
        AddTile(game);
        Click(game, new Vector2(30, 20));
        Assert.Equal(["enter", "down", "up", "click", "exit", "hover"], lines);
        // Lies five pixels beyond the right edge at 120. The tile hears that the mouse has left
        // and nothing of the click, which makes seven lines.
        Click(game, new Vector2(125, 20));
        Assert.Equal("no hover", lines[^1]);
        Assert.Equal(7, lines.Count);
    }

    /// <summary>
    /// Whether the tile is in a scroll view, how far the pointer slips and whether a click comes of
    /// it. Eight pixels are forgiven on a plain tile, but in a list the same movement already
    /// belongs to scrolling.
    /// </summary>
    [Theory]
    [InlineData(false, 8, true)]
    [InlineData(false, 85, false)]
    [InlineData(true, 8, false)]
    public void A_pointer_may_slip_during_a_click_where_nothing_follows_it(bool isInList, float pixels, bool clicks)
    {
        using var game = new TestGame();
        var tile = AddTile(game);
        // Widened so that a slip of 85 pixels, from 30 to 115, stays well inside. The distance
        // then refuses the click, not the edge.
        tile.Rect.Width = 200;
        if (isInList)
            tile.Parent!.Add(new ScrollView { Content = tile });

        game.Engine.Input.PointerDown(new Vector2(30, 20));
        game.Engine.Input.PointerMove(new Vector2(30 + pixels, 20));
        game.Engine.Input.PointerUp(new Vector2(30 + pixels, 20));
        game.Step();

        Assert.Equal(clicks, lines.Contains("click"));
    }

    /// <summary>
    /// The slip is judged by its length on the glass: 15 pixels are about 0.16 inches at 96 dots
    /// per inch, but 0.08 at 192.
    /// </summary>
    [Theory]
    [InlineData(96, 15, false)]
    [InlineData(192, 15, true)]
    public void A_tap_on_the_world_bears_the_same_slip_of_the_hand_on_a_dense_screen(float dotsPerInch, float pixels, bool isTap)
    {
        using var game = new TestGame();
        game.Engine.Screen.DotsPerInch = dotsPerInch;
        game.Engine.Input.Gestures.SimpleTap += _ => lines.Add("tap");

        game.Engine.Input.PointerDown(new Vector2(30, 20));
        game.Engine.Input.PointerUp(new Vector2(30 + pixels, 20));
        game.Step();

        Assert.Equal(isTap, lines.Contains("tap"));
    }

    [Fact]
    public void Only_what_can_be_pressed_feels_the_mouse_rest_on_it()
    {
        using var game = new TestGame();
        var tile = AddTile(game);
        game.Engine.Input.PointerMove(new Vector2(30, 20));
        game.Step();
        // No step follows, so the tile must hear "no hover" while it is being switched off.
        tile.IsActive = false;
        Assert.Equal(["hover", "no hover"], lines);

        tile.IsActive = true;
        // A locked tile can't be pressed, so the mouse over it adds no third line.
        game.Engine.Input.Lock();
        game.Engine.Input.PointerMove(new Vector2(31, 20));
        game.Step();
        Assert.Equal(2, lines.Count);
    }

    [Fact]
    public void An_object_that_is_switched_off_loses_the_finger_first()
    {
        using var game = new TestGame();
        var tile = AddTile(game);
        game.Engine.Input.PointerDown(new Vector2(30, 20));
        game.Step();
        // The finger is still down here. The tile gets "exit" at once, and the later release
        // brings neither "up" nor "click" to it.
        tile.IsActive = false;
        game.Engine.Input.PointerUp(new Vector2(30, 20));
        game.Step();
        Assert.Equal(["enter", "down", "exit"], lines);
    }

    sealed class Clumsy : Component, IPointerUp
    {
        public void OnPointerUp(PointerEvent pointer) => throw new InvalidOperationException("slipped");
    }

    [Fact]
    public void The_finger_lifts_even_when_a_listener_fails()
    {
        using var game = new TestGame();
        var tile = AddTile(game);
        // Fails in the middle of the release. The error is logged once, and the click, the exit
        // and the end of the hold must still follow.
        tile.Add(new Clumsy());

        Click(game, new Vector2(30, 20));

        Assert.Contains("slipped", Assert.Single(game.Log));
        Assert.False(game.Engine.Input.IsPointerHeld);
        Assert.Equal(["enter", "down", "up", "click", "exit", "hover"], lines);
    }

    [Fact]
    public void The_filter_leaves_one_object_clickable()
    {
        using var game = new TestGame();
        AddTile(game);
        game.Engine.Input.Lock();
        Click(game, new Vector2(30, 20));
        Assert.Empty(lines);
        // Naming an object opens the lock for it. The name is the one that AddTile gives by
        // default.
        game.Engine.Input.clickableObject = "Tile";
        Click(game, new Vector2(30, 20));
        Assert.Contains("click", lines);
    }

    [Fact]
    public void Stacks_share_out_their_space()
    {
        using var game = new TestGame();
        var row = new UIObject("Row", Anchors.TopLeft, new Vector2(500, 80))
        {
            new StackLayout { Direction = StackDirection.Right, Spacing = 10, Padding = new Padding(20, 0) },
            new UIObject("Fixed", size: new Vector2(100, 30)),
            new UIObject("Rest") { new LayoutElement { Grow = 1 } },
        };
        game.AddCanvas().Add(row);
        game.Step();
        var rest = (UIObject)row.Children[1];
        // 500 less 20 of padding on both sides, 10 of spacing and the fixed 100 leaves 350. Across
        // the row the child fills the full height of 80.
        Assert.Equal(new Vector2(350, 80), rest.Rect.Size);
        // Takes the pivot off to get the left edge: 20 of padding, 100 of the fixed child and 10
        // of spacing make 130.
        Assert.Equal(130, rest.Rect.AnchoredPosition.X - rest.Rect.Size.X * rest.Rect.Pivot.X);
    }

    [Fact]
    public void A_text_breaks_in_what_the_rest_of_its_row_leaves()
    {
        using var game = new TestGame();
        var row = new UIObject("Row", Anchors.TopLeft, new Vector2(500, 10))
        {
            new StackLayout { Direction = StackDirection.Right },
            new FitContent(),
            new UIObject("Text")
            {
                new Label { Text = "A text that needs more than half a row", Style = new TextStyle(40) { Wraps = true } },
                new LayoutElement { Grow = 1 },
            },
            new UIObject("Button", size: new Vector2(250, 30)),
        };
        game.AddCanvas().Add(row);
        game.Step();
        // The button takes 250 of the 500, so the text has to break at 250, into four lines of 50.
        // Measured against the full row it would need fewer lines, and the row would be too low.
        // The height of 10 given above must be replaced.
        Assert.Equal(4 * 50, row.Rect.Height);
    }

    [Fact]
    public void A_change_repaints_only_where_something_was_or_is()
    {
        using var game = new TestGame();
        var tile = AddTile(game);
        var canvas = tile.Canvas!;
        using var bitmap = new SKBitmap(720, 1280);
        using var target = new SKCanvas(bitmap);
        game.Engine.Interface.Paint(target);
        // Taking the area also clears it, so what is taken later comes from the change under test
        // alone.
        canvas.TakeChangedArea();
        Assert.Equal(SKColors.White, bitmap.GetPixel(30, 20));
        Assert.False(canvas.IsStale);

        tile.Rect.AnchoredPosition += new Vector2(50, 0);

        Assert.True(canvas.IsStale);
        // Joins the old place, 20 to 120, with the new one, 70 to 170. Heights count from the
        // bottom of the 1280 pixels and are negated, so 10 to 70 from the top becomes -1270 to
        // -1210.
        Assert.Equal(new SKRect(20, -1270, 170, -1210), canvas.TakeChangedArea());
    }

    [Fact]
    public void A_canvas_is_painted_anew_when_it_gets_another_size_but_not_when_it_moves()
    {
        using var game = new TestGame();
        // Has a canvas of its own and spans the width of the window, so it starts with 300 by 400.
        var sheet = new UIObject("Sheet", Anchors.FillBottom, new Vector2(0, 400)) { new Canvas(), new Image() };
        var window = new UIObject("Window", Anchors.Center, new Vector2(300, 800)) { sheet };
        game.AddCanvas().Add(window);
        var canvas = sheet.Canvas!;
        using var bitmap = new SKBitmap(720, 1280);
        using var target = new SKCanvas(bitmap);
        game.Engine.Interface.Paint(target);
        canvas.TakeChangedArea();

        sheet.Rect.AnchoredPosition += new Vector2(0, 50);
        Assert.False(canvas.IsStale);
        sheet.Rect.Height = 300;
        // The sheet is now 300 high, but the 100 it gave up must be painted over as well.
        Assert.Equal(400, canvas.TakeChangedArea().Height);
        // Resizes the parent and not the sheet. The canvas has to notice, because its width
        // follows.
        window.Rect.Width = 500;
        Assert.Equal(500, canvas.TakeChangedArea().Width);
    }

    [Fact]
    public void A_scroll_view_follows_the_finger_and_springs_back()
    {
        using var game = new TestGame();
        // The pivot at the top makes an anchored position of 0 mean that the content is at its
        // top.
        var content = new UIObject("Content", Anchors.FillTop, new Vector2(0, 1000), pivot: new Vector2(.5f, 1)) { new Image() };
        var scroll = new ScrollView { Content = content };
        var view = new UIObject("View", Anchors.TopLeft, new Vector2(300, 400)) { new Mask(), scroll, content };
        game.AddCanvas().Add(view);
        game.Step();
        Assert.Equal(1, scroll.NormalizedPosition.Y);

        var input = game.Engine.Input;
        input.PointerDown(new Vector2(100, 300));
        input.PointerMove(new Vector2(100, 0));
        game.Step();
        // The content is 600 higher than the view. Dragging it up by 300 goes half of the way,
        // from 1 at the top to 0.5.
        Assert.Equal(.5f, scroll.NormalizedPosition.Y, 2);
        // Pulls far beyond the top and lets go. The 60 frames make three seconds, in which the
        // content has to come back to rest.
        input.PointerMove(new Vector2(100, 1200));
        input.PointerUp(new Vector2(100, 1200));
        game.Step(60, .05f);
        Assert.Equal(1, scroll.NormalizedPosition.Y);
        Assert.Equal(0, content.Rect.AnchoredPosition.Y, 1);
    }
}
