using Orvanta.Core;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>A card with a word of advice, and the one thing that can be done with this director or actor.</summary>
/// <param name="speaker">Who gives the advice.</param>
/// <param name="advice">Its key.</param>
/// <param name="tip">The key of what else can be clicked.</param>
public sealed class ActionStaffInfoWidget(string speaker, string advice, string tip = "") : StaffInfoWidget
{
    ButtonBase actionButton = null!;
    Label actionButtonLabel = null!;
    Action? actionCallback;

    protected override IEnumerable<(ButtonBase, Action)> Buttons => [.. base.Buttons, (actionButton, () => actionCallback?.Invoke())];

    public override UIObject Build() => new Row(32, align: StackAlign.Stretch)
    {
        base.Build().Wide(Width + 40),
        new Column(24)
        {
            new Row(justify: StackAlign.Center) { new Portrait(speaker, 190) },
            Text.Body(advice, alignment: TextAlignment.Center),
            new OutsideLessons { Text.Body(tip, alignment: TextAlignment.Center) },
            new Spacer(),
            new ActionButton("ActionButton").As(out actionButton).As(out actionButtonLabel),
        }.Share(),
    };

    public void SetActionButtonData(string title, SKColor color, Action? actionCallback)
    {
        this.actionCallback = actionCallback;
        actionButtonLabel.Text = title;
        actionButton.SetColorBackground(color);
    }
}
