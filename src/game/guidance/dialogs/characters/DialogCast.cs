/*
 * Lists the speakers and their expressions, and builds from both the template of a displayer that
 * holds the whole cast. The template calls Figure for each name, and Figure makes one hidden image
 * for each expression: five names with seven entries give 35 images. Each image has its own
 * Sticker, which puts off the costly drawing until it is first painted.
 */
using System.Numerics;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.UI;
using SkiaSharp;

namespace Orvanta.Kinetra.Modules.Dialogs;

/// <summary>Who speaks in the studio's dialogs, and the faces that they can make.</summary>
public static class DialogCast
{
    /// <summary>The producer, the director, the accountant, the inventor and the publicist.</summary>
    public static readonly IReadOnlyList<string> Names = ["ADA", "OTIS", "BRUNO", "MINA", "ZOLA"];

    /// <summary>Each with the voices that go with it.</summary>
    public static readonly IReadOnlyDictionary<string, string[]> Expressions = new Dictionary<string, string[]>
    {
        [CommonCommandModel.DefaultExpression] = ["voice_mouth_opened", "voice_mouth_closed"],
        ["HAPPY"] = ["voice_smile"],
        ["LAUGH"] = ["voice_smile"],
        ["WINK"] = ["voice_smile"],
        ["CALM"] = ["voice_mouth_closed"],
        ["SURPRISE"] = ["voice_mouth_opened"],
        ["WORRY"] = ["voice_shy"],
    };

    public static Template DisplayerTemplate { get; } = new("DialogDisplayer", () =>
    {
        // The list makes each figure exactly once. A lazy query would run again for Holding, and
        // the displayer would then steer figures other than those that are its children.
        var figures = Names.Select(Figure).ToList();
        return new UIObject("Displayer", Anchors.Fill)
        {
            new DialogCharacterDisplayer(figures.ConvertAll(figure => figure.Get<DialogCharacter>()!)),
        }.Holding(figures);
    });

    static UIObject Figure(string name)
    {
        var figure = new UIObject(name, Anchors.Fill).Hidden();
        List<CharacterExpressionData> expressions = [];
        foreach (var (key, voices) in Expressions)
        {
            // The key names the object, picks the mood of the sticker and is what
            // DialogCharacter.Show compares, so a script's expression has to match it exactly for
            // a face to appear.
            var visual = new UIObject(key, Anchors.Fill) { new Image { Sprite = new Sticker(name, key) } }.Hidden();
            figure.Add(visual);
            expressions.Add(new CharacterExpressionData(key, visual, voices));
        }
        return figure.With(new DialogCharacter2D { id = name, expressions = expressions });
    }

    /// <summary>Recorded only when it is painted, since most faces are never made.</summary>
    sealed class Sticker(string name, string expression) : Sprite
    {
        PictureSprite? picture;

        public override Vector2 Size => new(DialogLook.PortraitWidth, DialogLook.PortraitHeight);

        public override void Paint(SKCanvas canvas, SKRect bounds, SKColor tint)
        {
            // Bounds and tint are applied at each paint and aren't part of the recording, so a
            // portrait can dim or move without being drawn anew.
            picture ??= new PictureSprite(Portraits.GetSticker(Casting.Speaker(name) with { Mood = Moods.FromExpression(expression) }));
            picture.Paint(canvas, bounds, tint);
        }
    }
}
