using System.Collections.Concurrent;
using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>Paints people from the drawings of their hair, clothes and moods. Each portrait is recorded once.</summary>
public static class Portraits
{
    const float StickerEdge = 10;

    static readonly SKRect bust = SKRect.Create(-200, -180, 400, 460);
    static readonly SKRect head = SKRect.Create(-128, -144, 256, 256);
    static readonly ConcurrentDictionary<Face, SKPicture> recorded = new();

    /// <summary>Head and shoulders, to stand on the lower edge of its frame.</summary>
    public static SKPicture Get(Face face) => recorded.GetOrAdd(face, static face => Record(bust, canvas => Paint(canvas, face)));

    /// <summary>The head alone, for small pictures.</summary>
    public static SKPicture GetHead(Face face) => Record(head, canvas => canvas.DrawPicture(Get(face)));

    /// <summary>
    /// The portrait cut out of paper, to stand before the city. It is painted many times over to get its edge:
    /// keep it in a layer that rarely changes.
    /// </summary>
    public static SKPicture GetSticker(Face face)
    {
        var picture = Get(face);
        var box = new SKRect(bust.Left - StickerEdge, bust.Top - StickerEdge, bust.Right + StickerEdge, bust.Bottom);
        return Record(box, canvas =>
        {
            PaintEdge(canvas, picture);
            canvas.DrawPicture(picture);
        });
    }

    static SKPicture Record(SKRect box, Action<SKCanvas> paint)
    {
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(box);
        canvas.ClipRect(box);
        paint(canvas);
        return recorder.EndRecording();
    }

    static void Paint(SKCanvas canvas, Face face)
    {
        var hair = $"hair_{face.Hair}";
        var outfit = $"outfit_{face.Outfit}";
        var mood = $"mood_{face.Mood}";
        string[] extras = face.Extras == Extras.None ? [] : [.. face.Extras.ToString().Split(", ").Select(extra => $"extra_{extra}")];

        Layer(hair, "back");
        Layer(outfit, "body");
        Layer("head", "neck");
        Layer(outfit, "collar");
        Layer("head", "face");
        Layer(mood, "eyes");
        if (face.IsWoman)
            Layer(mood, "lashes");
        Layer("head", "nose");
        foreach (var extra in extras)
            Layer(extra, "beard");
        Layer(mood, "mouth");
        Layer(hair, "front");
        foreach (var extra in extras)
            Layer(extra, "front");

        void Layer(string drawing, string layer) =>
            Icons.PaintLayer(canvas, drawing.ToLowerInvariant(), layer, color => Tint(face, color));
    }

    static SKColor Tint(Face face, string color) => color switch
    {
        "skin" => face.SkinTint,
        "skin-shade" => face.SkinTint.Mix(new SKColor(0xFFA8324A), .24f).Mix(new SKColor(0xFF4A2358), .06f),
        "hair" => face.HairTint,
        "hair-shade" => face.HairTint.Darker(.3f),
        "hair-shine" => face.HairTint.Lighter(.22f),
        "top" => face.ClothTint,
        "top-shade" => face.ClothTint.Darker(.25f),
        "top-light" => face.ClothTint.Lighter(.16f),
        "accent" => face.AccentTint,
        _ => throw new FormatException($"A portrait has no color \"{color}\"."),
    };

    /// <summary>The silhouette in paper, moved around in a small circle.</summary>
    static void PaintEdge(SKCanvas canvas, SKPicture picture)
    {
        const int steps = 12;
        using var filter = SKColorFilter.CreateBlendMode(Palette.Paper, SKBlendMode.SrcIn);
        using var paper = new SKPaint { ColorFilter = filter };
        canvas.SaveLayer(paper);
        for (var i = 0; i < steps; i++)
        {
            var (sine, cosine) = MathF.SinCos(MathF.Tau * i / steps);
            canvas.Save();
            canvas.Translate(sine * StickerEdge, cosine * StickerEdge);
            canvas.DrawPicture(picture);
            canvas.Restore();
        }
        canvas.Restore();
    }
}
