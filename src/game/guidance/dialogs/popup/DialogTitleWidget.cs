/*
 * Fades the speaker's plate in and out, and on Show also tints it and moves it to the side that
 * the title's alignment names. The text changes at once, while the rest runs in one joined
 * sequence. Restart kills the sequence before it, so Show and Hide can cut each other short
 * without two of them driving the same values.
 */
using System.Numerics;
using Orvanta.Core.Game.Utils;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Dialogs;

/// <summary>The plate on the edge of a message box that names the speaker, on the side where they stand.</summary>
public sealed class DialogTitleWidget : Component
{
    const float MoveDuration = .25f;
    const float FadeDuration = .2f;
    const float Indent = 20;

    readonly CanvasGroup group = new();
    readonly Image background = new() { Radius = Radii.Tile, Color = Palette.Coral };

    Label titleLabel = null!;
    Sequence? sequence;

    [Inject]
    IColorLibrary Colors { get; set; } = null!;

    public UIObject Build() => new Row(0, new Padding(36, 0)) { Text.Head("", Palette.White).As(out titleLabel) }
        .With(this, new Canvas(), group, background, new FitContent { Width = true }).High(84).On(Anchors.TopLeft);

    public void Initialize() => group.Alpha = 0;

    public void Dispose() => sequence?.Kill();

    public void Show(DialogTitleData title)
    {
        var rect = ((UIObject)Object).Rect;
        // The share serves as pivot and anchor alike, so the indent changes its sign with the
        // side: 20 at share 0 and -20 at share 1 both push the plate inwards.
        var (side, x) = title.alignment switch
        {
            eAlignment.Left => (0f, Indent),
            eAlignment.Right => (1f, -Indent),
            _ => (.5f, 0f),
        };
        titleLabel.Text = title.Title(Engine.Texts);
        Restart()
            .Join(group.FadeTo(1, MoveDuration))
            .Join(background.TintTo(Colors.GetAssociatedColor("dialog_border_" + title.colorCode), FadeDuration))
            .Join(titleLabel.TintTo(Colors.GetAssociatedColor("dialog_title_" + title.colorCode), FadeDuration))
            .Join(Tween.To(() => rect.Pivot.X, StandAt, side, MoveDuration))
            .Join(rect.MoveTo(new Vector2(x, 0), MoveDuration));

        // Pivot and anchors change together, so the plate glides: halfway from left to center both
        // stand at .25.
        void StandAt(float share) => (rect.Pivot, rect.Anchors) = (new Vector2(share, .5f), Anchors.At(share, 1));
    }

    public void Hide() => Restart().Append(group.FadeTo(0, FadeDuration));

    Sequence Restart()
    {
        sequence?.Kill();
        return sequence = Engine.Tweens.Sequence().SetId("UI");
    }
}
