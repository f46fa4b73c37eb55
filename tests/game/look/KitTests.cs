/*
 * Paints samples of the interface kit onto one tall sheet for people to look at, and checks that
 * long words fit their controls. The painting test hands one canvas to a Paint method per group,
 * each with the top at which its band begins; coordinates are set by hand, so a group that grows
 * needs the tops below it moved. Within a group, later calls paint over earlier ones. Write is the
 * shared way to put centered text in a rectangle, and PaintPill composes a whole counter.
 */
using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Game.Tests.Look;

public class KitTests
{
    /// <summary>
    /// The order here is the order of columns in PaintButtons and of the round buttons in
    /// PaintPeople.
    /// </summary>
    static readonly (ButtonKind Kind, string Text)[] buttons =
    [
        (ButtonKind.Main, "Film it"), (ButtonKind.Second, "Hire"), (ButtonKind.Buy, "Buy"),
        (ButtonKind.Collect, "Collect"), (ButtonKind.Quiet, "Later"),
    ];

    [Fact]
    public void The_whole_kit_can_be_painted()
    {
        // Nothing is asserted: the test fails only if something throws, and disposing the sheet at
        // the end writes the picture.
        using var sheet = new PictureSheet("kit", 1080, 2560);
        var canvas = sheet.Canvas;
        PaintTextStyles(canvas, 40);
        // From 160 to the bars at 640 there are 480 units, enough for four rows of 112.
        PaintButtons(canvas, 160);
        PaintBars(canvas, 640);
        PaintTiles(canvas, 800);
        PaintFields(canvas, 1010);
        PaintBubbles(canvas, 1160);
        PaintPeople(canvas, 1380);
        PaintSigns(canvas, 1560);
        PaintSheet(canvas, 1960);
    }

    [Theory]
    [InlineData("Configuración de notificaciones")]
    [InlineData("Desbloquear inmediatamente")]
    [InlineData("Electroencefalografista")]
    public void Long_Spanish_words_stay_inside_buttons_and_tiles(string text)
    {
        var button = SKRect.Create(300, ButtonLook.SmallHeight);
        // Measured against the face of an idle button, which is where the label is painted, and
        // not against the whole 300 wide button.
        var label = new TextLayout(text, TextStyles.Button, ButtonLook.Face(button, ControlState.Idle).Size);
        // Wrapping is switched on whatever the style says, so that a text of several words may use
        // the full height of 70.
        var tile = new TextLayout(text, TextStyles.Small with { Wraps = true }, new SKSize(210, 70));

        Assert.True(label.Fits);
        Assert.True(tile.Fits);
    }

    static void PaintTextStyles(SKCanvas canvas, float top)
    {
        float left = 48;
        (string, TextStyle)[] styles =
        [
            ("Hero 72", TextStyles.Hero), ("Title 52", TextStyles.Title), ("Head 40", TextStyles.Head),
            ("Body 34", TextStyles.Body), ("Small 28", TextStyles.Small),
        ];
        foreach (var (name, style) in styles)
        {
            // Laid out without a given size, so that its own width can be read and used both for
            // the rectangle and for the step to the next sample.
            var text = new TextLayout(name, style with { Wraps = false });
            text.Paint(canvas, SKRect.Create(left, top, text.Size.Width, 90), Palette.Ink);
            left += text.Size.Width + 34;
        }
    }

    static void PaintButtons(SKCanvas canvas, float top)
    {
        // Takes every state from the enum, so a new one gets a row without a change here.
        foreach (var state in Enum.GetValues<ControlState>())
        {
            Write(canvas, state.ToString(), SKRect.Create(48, top, 150, 92), TextStyles.Small, Palette.SecondInk);
            for (int i = 0; i < buttons.Length; i++)
            {
                var (kind, text) = buttons[i];
                // Columns are 170 apart for a width of 158; the fifth ends at 196 + 4 * 170 + 158
                // = 1034, inside the sheet of 1080.
                var bounds = SKRect.Create(196 + i * 170, top, 158, 92);
                ButtonLook.Paint(canvas, bounds, ButtonLook.FaceColor(kind), state);
                // The face is asked for with the same state as the button, so the label stays on
                // it wherever that state puts it.
                Write(canvas, text, ButtonLook.Face(bounds, state), TextStyles.SmallButton, ButtonLook.Ink(kind, state));
            }
            // A button height of 92 and a gap of 20.
            top += 112;
        }
    }

    static void PaintBars(SKCanvas canvas, float top)
    {
        ProgressLook.Paint(canvas, SKRect.Create(48, top, 300, 30), .62f, Palette.Teal.Lighter(.1f));
        ProgressLook.Paint(canvas, SKRect.Create(48, top + 46, 300, 20), .35f, Palette.Script);
        ProgressLook.PaintFilmStrip(canvas, SKRect.Create(376, top, 330, 66), .58f);
        StarsLook.Paint(canvas, SKRect.Create(734, top + 10, 300, 46), 3.5f);
        foreach (var (text, x, color) in new[] { ("12", 1010f, Palette.Coral), ("New", 900f, Palette.Gold), ("!", 820f, Palette.Coral) })
        {
            var label = new TextLayout(text, TextStyles.Badge);
            // The width follows the text with 26 to spare, while the left edge stays at x - 40, so
            // longer labels grow to the right.
            var badge = SKRect.Create(x - 40, top - 43, label.Size.Width + 26, BadgeLook.Height);
            BadgeLook.Paint(canvas, badge, color);
            label.Paint(canvas, badge, BadgeLook.Ink(color));
        }
    }

    static void PaintTiles(SKCanvas canvas, float top)
    {
        var states = Enum.GetValues<TileState>();
        for (int i = 0; i < states.Length; i++)
        {
            // Tiles are 16 apart; the third ends at 48 + 2 * 190 + 174 = 602, left of the counters
            // that begin at 640.
            var tile = SKRect.Create(48 + i * 190, top, 174, 130);
            TileLook.Paint(canvas, tile, states[i]);
            // Comes after the tile, or the tile would cover the tick.
            if (states[i] == TileState.Chosen)
                TileLook.PaintTick(canvas, tile);
            if (states[i] == TileState.Locked)
                Icons.Paint(canvas, SKRect.Create(tile.MidX - 30, top + 18, 60, 60), "lock", Palette.SecondInk);
            else
                Icons.Paint(canvas, SKRect.Create(tile.MidX - 34, top + 14, 68, 68), "icon_genre_comedy");
            // A strip 42 high near the lower edge: for a tile from 800 to 930 it runs from 882 to
            // 924, clear of the icon.
            var name = tile with { Top = tile.Bottom - 48, Bottom = tile.Bottom - 6 };
            Write(canvas, states[i].ToString(), name, TextStyles.Small, Palette.Ink);
        }
        PaintPill(canvas, SKRect.Create(640, top, 200, PillLook.Height), "icon_gems", "340", true);
        PaintPill(canvas, SKRect.Create(856, top, 176, PillLook.Height), "icon_idea_points", "56", false);
        var trough = SKRect.Create(640, top + 86, 392, 60);
        TabLook.PaintTrough(canvas, trough);
        // Lies 6 inside the trough at the left, above and below; the tab that is off ends at 1026,
        // likewise 6 before the trough's right end at 1032.
        var pill = SKRect.Create(646, top + 92, 190, 48);
        TabLook.PaintPill(canvas, pill, Palette.Plum);
        Write(canvas, "Tab on", pill, TextStyles.Small, Palette.White);
        Write(canvas, "Tab off", pill with { Left = 846, Right = 1026 }, TextStyles.Small, Palette.SecondInk);
    }

    static void PaintFields(SKCanvas canvas, float top)
    {
        for (int i = 0; i < 2; i++)
        {
            var field = SKRect.Create(48 + i * 330, top, 310, FieldLook.Height);
            FieldLook.Paint(canvas, field, isActive: i == 1);
            // The right end leaves 70 for the pen, which begins 64 from the edge, so text and pen
            // stay 6 apart.
            var inner = new SKRect(field.Left + FieldLook.TextMargin, field.Top, field.Right - 70, field.Bottom);
            new TextLayout("Dust & Dynamite", TextStyles.Strong, inner.Size).Paint(canvas, inner, Palette.Ink);
            Icons.Paint(canvas, SKRect.Create(field.Right - 64, field.MidY - 18, 36, 36), "pen", Palette.SecondInk);
        }
        FieldLook.PaintBox(canvas, SKRect.Create(720, top, 56, 56));
        FieldLook.PaintSlider(canvas, SKRect.Create(720, top + 74, 310, 44), .6f);
    }

    static void PaintBubbles(SKCanvas canvas, float top)
    {
        var speech = SKRect.Create(48, top, 420, 150);
        BubbleLook.Paint(canvas, speech, BubbleSide.Below, .2f);
        var inner = speech;
        // Negative amounts shrink the rectangle on both sides, from 420 by 150 to 364 by 110.
        // SKRect is a struct, so speech keeps its size.
        inner.Inflate(-28, -20);
        // The tag colors two words inside the text, so the sample shows markup next to the plain
        // ink.
        const string Text = "The <color=#D23F2C>Wild West</color> set is ready, boss! Shoot something loud there.";
        new TextLayout(Text, TextStyles.Body, inner.Size).Paint(canvas, inner, Palette.Ink);
        var hint = SKRect.Create(510, top + 30, 250, 90);
        BubbleLook.PaintHint(canvas, hint, BubbleSide.Left);
        Write(canvas, "+25% box office", hint, TextStyles.Small, Palette.White);
    }

    static void PaintPeople(SKCanvas canvas, float top)
    {
        string[] speakers = ["ADA", "OTIS", "MINA", "BRUNO", "ZOLA", "LEO", "PIA", "TOM"];
        for (int i = 0; i < speakers.Length; i++)
        {
            // Eight heads at steps of 124 end at 48 + 7 * 124 + 112 = 1028.
            var bounds = SKRect.Create(48 + i * 124, top, 112, 112);
            canvas.Picture(Portraits.GetHead(Casting.Speaker(speakers[i])), bounds);
        }
        for (int i = 0; i < buttons.Length; i++)
        {
            var round = SKRect.Create(700 + i * 68, top + 122, 60, 66);
            ButtonLook.Paint(canvas, round, ButtonLook.FaceColor(buttons[i].Kind), isRound: true);
            var face = ButtonLook.Face(round, ControlState.Idle);
            // Shrinks only this copy of the face, to leave a rim around the cross.
            face.Inflate(-14, -12);
            Icons.Paint(canvas, face, "close", ButtonLook.Ink(buttons[i].Kind));
        }
    }

    static void PaintSigns(SKCanvas canvas, float top)
    {
        var poster = SKRect.Create(90, top + 30, 240, 320);
        // The frame goes first, and the poster is then painted into the same rectangle.
        MarqueeLook.Paint(canvas, poster);
        new Poster("western", "action", "Dust & Dynamite", "A Lark picture").Paint(canvas, poster);
        var ribbon = SKRect.Create(450, top + 30, 380, 90);
        SignLook.PaintRibbon(canvas, ribbon);
        Write(canvas, "Crowd favourite", ribbon, TextStyles.Button, Palette.Ink);
        var seal = SKRect.Create(860, top, 180, 180);
        SignLook.PaintSeal(canvas, seal);
        Write(canvas, "8.6", seal, TextStyles.Hero, Palette.Ink);
        var tag = SKRect.Create(430, top + 170, 150, 74);
        SignLook.PaintTag(canvas, tag);
        canvas.Save();
        // Only the words need turning here, about the middle of the tag and by the angle that
        // SignLook gives for tags. Restore must follow, or the cards below would be tilted too.
        canvas.RotateDegrees(SignLook.TagAngle, tag.MidX, tag.MidY);
        Write(canvas, "-40%", tag, TextStyles.Number, Palette.Gold);
        canvas.Restore();
        CardLook.PaintOffer(canvas, SKRect.Create(620, top + 200, 180, 150), isPromoted: true);
        CardLook.PaintOffer(canvas, SKRect.Create(830, top + 200, 180, 150));
        CardLook.PaintHint(canvas, SKRect.Create(400, top + 280, 190, 80));
    }

    static void PaintSheet(SKCanvas canvas, float top)
    {
        // Painted first, so that it darkens the ground but not the sheets that lie on it. It
        // reaches past the lower edge of the canvas, where the rest is cut off.
        GroundLook.PaintDim(canvas, SKRect.Create(0, top - 10, 1080, 640));
        var sheet = SKRect.Create(20, top + 20, 700, 500);
        SheetLook.Paint(canvas, sheet);
        Icons.Paint(canvas, SKRect.Create(sheet.Left + 40, sheet.Top + 30, 108, 108), "clapper");
        new TextLayout("New film", TextStyles.Title).Paint(canvas, SKRect.Create(sheet.Left + 170, sheet.Top + 40, 400, 60), Palette.White);
        // Begins at the same left as the title, beyond the clapper, which ends at 40 + 108 = 148
        // from the sheet's edge.
        var line = SKRect.Create(sheet.Left + 170, sheet.Top + 98, 400, 40);
        new TextLayout("Step 1: the idea", TextStyles.Small).Paint(canvas, line, Palette.OnPlum);
        GroundLook.PaintDivider(canvas, SKRect.Create(sheet.Left + 40, sheet.Bottom - 160, 620, 20));
        var button = SKRect.Create(sheet.Right - 420, sheet.Bottom - 130, 380, ButtonLook.Height);
        ButtonLook.Paint(canvas, button, Palette.Coral);
        Write(canvas, "Collect $1.28M", ButtonLook.Face(button, ControlState.Idle), TextStyles.Button, Palette.White);

        var night = SKRect.Create(740, top + 20, 320, 500);
        SheetLook.PaintNight(canvas, night);
        canvas.Save();
        // The rays reach 330 from the middle but the panel is only 160 wide to each side, so
        // without the clip they would spill over the neighboring sheet. The Restore below lifts it
        // again.
        canvas.ClipRect(night);
        GroundLook.PaintRays(canvas, new SKPoint(night.MidX, night.MidY), 330, Palette.White.Fade(.08f));
        canvas.Restore();
        Icons.Paint(canvas, SKRect.Create(night.MidX - 100, night.MidY - 100, 200, 200), "gems_chest");
    }

    static void PaintPill(SKCanvas canvas, SKRect bounds, string icon, string text, bool hasPlus)
    {
        PillLook.Paint(canvas, bounds, hasPlus);
        Icons.Paint(canvas, SKRect.Create(bounds.Left, bounds.Top, PillLook.IconSize, PillLook.Height), icon);
        // The number gets what lies between the icon and the last 66 units, which stay free even
        // without a plus, so numbers sit alike in both kinds.
        var room = bounds with { Left = bounds.Left + PillLook.IconSize, Right = bounds.Right - 66 };
        Write(canvas, text, room, TextStyles.Number, Palette.White);
    }

    /// <summary>
    /// Lays the text out for the size of the very rectangle it is painted in, and overrides the
    /// alignment of the style.
    /// </summary>
    static void Write(SKCanvas canvas, string text, SKRect bounds, TextStyle style, SKColor color) =>
        new TextLayout(text, style with { Alignment = TextAlignment.Center }, bounds.Size).Paint(canvas, bounds, color);
}
