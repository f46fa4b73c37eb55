/*
 * Checks what the window shows of the interface's canvases, and how much has to be painted for it.
 * Each test builds canvases in a TestWindow, draws some frames, changes something and draws again.
 * It then reads pixels of the last frame, counted from the lower left, over a background that is
 * black. Where the cost matters, a PaintedArea in the canvas adds up the pixels it was asked to
 * paint, and the test compares the sum before and after the change.
 */
using Raylib_cs;
using SkiaSharp;

namespace Orvanta.Desktop.Tests.Rendering;

[Collection("Window")]
public sealed class InterfaceRendererTests
{
    [Fact]
    public void A_canvas_that_moves_and_fades_is_not_painted_again()
    {
        using var window = new TestWindow();
        var canvas = window.AddCanvas(20, 20, 100, 100, SKColors.White);
        var painted = new PaintedArea();
        canvas.Add(new CanvasGroup());
        canvas.Add(painted);
        window.Draw(3);
        // The first frames have to paint the canvas, so the count is taken only after them.
        var before = painted.Pixels;

        canvas.Rect.AnchoredPosition = new(220, 320);
        canvas.Get<CanvasGroup>()!.Alpha = .5f;
        window.Draw(3);

        Assert.Equal(before, painted.Pixels);
        // The canvas covered 20 to 120 before, so its old middle has to be black again. The new
        // middle is white at half strength over black, about 127.
        Assert.Equal(Color.Black, window.ColorAt(70, 70));
        Assert.InRange(window.ColorAt(270, 370).R, 126, 129);
    }

    [Fact]
    public void Only_what_changes_in_a_canvas_is_painted()
    {
        using var window = new TestWindow();
        var canvas = window.AddCanvas(0, 0, 400, 600, SKColors.White);
        var badge = new Image { Color = SKColors.Red };
        canvas.Add(new UIObject("Badge", Anchors.BottomLeft, new(40, 40), new(100, 100)) { badge });
        var painted = new PaintedArea();
        canvas.Add(painted);
        window.Draw(3);
        var before = painted.Pixels;

        badge.Color = SKColors.Blue;
        window.Draw(2);

        // The badge has 40 * 40 = 1600 pixels. The upper limit leaves room for a margin of two
        // pixels on each side, 44 * 44 = 1936, but not for the whole canvas of 240000.
        Assert.InRange(painted.Pixels - before, 1600, 2000);
        Assert.Equal(Color.White, window.ColorAt(95, 95));
        Assert.Equal(new Color(0, 0, 255), window.ColorAt(120, 120));
    }

    [Fact]
    public void What_has_left_an_empty_canvas_does_not_return_with_what_comes_next()
    {
        using var window = new TestWindow();
        var canvas = window.AddCanvas(0, 0, 400, 600, SKColors.Transparent);
        // The canvas's own image would fill it and hide leftovers. Without it, nothing at all is
        // left to paint once both badges are inactive.
        canvas.Get<Image>()!.IsEnabled = false;
        var (old, next) = (AddBadge(100), AddBadge(300));
        next.IsActive = false;
        window.Draw(2);
        Assert.Equal(Color.White, window.ColorAt(120, 120));

        old.IsActive = false;
        // These frames with an empty canvas matter: the old badge has to be gone from the canvas's
        // picture although nothing new was painted over it.
        window.Draw(2);
        next.IsActive = true;
        window.Draw(2);

        Assert.Equal(Color.Black, window.ColorAt(120, 120));
        Assert.Equal(Color.White, window.ColorAt(320, 120));

        UIObject AddBadge(float x)
        {
            var badge = new UIObject("Badge", Anchors.BottomLeft, new(40, 40), new(x, 100)) { new Image() };
            canvas.Add(badge);
            return badge;
        }
    }

    [Fact]
    public void A_canvas_inside_a_mask_is_cut_off_with_it()
    {
        using var window = new TestWindow();
        var outer = window.AddCanvas(0, 0, 200, 200, SKColors.Black);
        outer.Add(new Mask());
        // The inner canvas reaches from 150 to 250, but the mask ends at 200. So 190 shows white
        // and 210 the black background.
        outer.Add(new UIObject("Inner", Anchors.BottomLeft, new(100, 100), new(150, 50))
        {
            new Canvas(), new Image { Color = SKColors.White },
        });

        window.Draw(2);

        Assert.Equal(Color.White, window.ColorAt(190, 100));
        Assert.Equal(Color.Black, window.ColorAt(210, 100));
    }

    [Fact]
    public void Of_a_canvas_much_larger_than_the_window_every_part_can_be_reached()
    {
        using var window = new TestWindow();
        var canvas = window.AddCanvas(0, 0, 400, 6000, SKColors.White);
        var painted = new PaintedArea();
        canvas.Add(painted);
        canvas.Add(new UIObject("End", Anchors.FillTop, new(0, 600)) { new Image { Color = SKColors.Red } });
        window.Draw(2);
        Assert.Equal(Color.White, window.ColorAt(200, 300));

        // The end piece lies at 5400 to 6000 in the canvas. Moved down by 5400, it fills the
        // window's 600 rows exactly.
        canvas.Rect.AnchoredPosition = new(0, -5400);
        window.Draw(2);

        Assert.Equal(new Color(255, 0, 0), window.ColorAt(200, 300));
        // Half of the canvas's 400 * 6000 pixels is the limit, so painting it whole even once
        // would fail.
        Assert.True(painted.Pixels < 400 * 3000);
    }

    [Fact]
    public void A_veil_dims_what_is_behind_it_alike_with_and_without_company_in_its_canvas()
    {
        using var window = new TestWindow();
        window.AddCanvas(0, 0, 400, 600, SKColors.White);
        var veil = new Veil { Color = new SKColor(200, 0, 0, 128) };
        // The veil's strength is 128 / 255 * .5, about .25. Over white this gives red 255 - .25 *
        // 55 = 241 and green 255 * .75 = 191.
        var canvas = new UIObject("Veil", Anchors.BottomLeft, new(200, 200)) { new Canvas(), new CanvasGroup { Alpha = .5f }, veil };
        var badge = new UIObject("Badge", Anchors.BottomLeft, new(40, 40)) { new Image { Color = SKColors.Blue } };
        window.Scene.Add(canvas);
        canvas.Add(badge);

        // Each state comes twice, so the change is tested in both directions. One frame has to be
        // enough each time, and the veil's own color must stay the same.
        foreach (var hasBadge in (bool[])[false, true, false, true])
        {
            badge.IsActive = hasBadge;
            window.Draw();
            Assert.InRange(window.ColorAt(100, 100).R, 240, 242);
            Assert.InRange(window.ColorAt(100, 100).G, 190, 192);
            // Blue at half strength over white leaves a red of about 127; the veil alone leaves
            // 241.
            Assert.Equal(hasBadge, window.ColorAt(20, 20).R < 150);
            Assert.Equal(Color.White, window.ColorAt(210, 100));
        }
    }

    [Fact]
    public void Large_canvases_that_take_turns_with_a_texture_show_nothing_of_each_other()
    {
        using var window = new TestWindow();
        var first = window.AddCanvas(0, 0, 400, 600, SKColors.Red);
        window.Draw(2);
        first.IsActive = false;
        // The red canvas must be out of sight before the blue one comes, so that any red seen
        // later is a leftover.
        window.Draw(2);

        var second = window.AddCanvas(40, 40, 320, 320, SKColors.Blue);
        // The canvas shrinks from 352 to about 290 pixels in small steps, so that its size differs
        // in every frame.
        for (var scale = 1.1f; scale > .9f; scale -= .013f)
        {
            second.Rect.LocalScale = new(scale);
            window.Draw();
            Assert.Equal(255, window.ColorAt(200, 200).B);
            // Row 200 and column 200 cross the canvas and go beyond its edges, where remains of
            // the red one would show.
            Assert.All(Enumerable.Range(0, 400), at => Assert.Equal(0, window.ColorAt(at, 200).R + window.ColorAt(200, at).R));
        }

        first.IsActive = true;
        window.Draw();
        Assert.Equal(new Color(255, 0, 0), window.ColorAt(10, 590));
        Assert.Equal(new Color(0, 0, 255), window.ColorAt(200, 200));
    }

    [Theory]
    [InlineData(1, 255, 255)]
    [InlineData(.2f, 0, 51)]
    public void Only_a_faint_canvas_waits_a_frame_for_its_first_picture(float alpha, int first, int second)
    {
        using var window = new TestWindow();
        // The window has been running for some frames, so the wait measured below is the new
        // canvas's own.
        window.Draw(3);
        window.AddCanvas(0, 0, 100, 100, SKColors.White).Add(new CanvasGroup { Alpha = alpha });

        // At an alpha of .2 the first frame shows nothing and the second 255 * .2 = 51. An opaque
        // canvas has to be there at once, since its absence would be noticed.
        foreach (var expected in (int[])[first, second])
        {
            window.Draw();
            Assert.Equal(expected, window.ColorAt(50, 50).R);
        }
    }

    /// <summary>Paints nothing, and counts the pixels that it was asked for.</summary>
    sealed class PaintedArea : Graphic
    {
        public float Pixels { get; private set; }

        /// <summary>
        /// Adds the area of the clip, not the number of calls, so a repaint of a small part counts
        /// for little.
        /// </summary>
        public override void Paint(SKCanvas canvas, SKRect bounds) =>
            Pixels += canvas.LocalClipBounds.Width * canvas.LocalClipBounds.Height;
    }
}
