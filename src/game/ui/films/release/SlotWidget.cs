using System.Numerics;
using Orvanta.Core;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>One wheel of a till: it spins for a while and comes to rest on a digit.</summary>
public sealed class SlotWidget : BaseWidget
{
    /// <summary>For a wheel that the number doesn't reach; it rests on a dim zero.</summary>
    public const int NoDigit = -1;

    const float DigitHeight = 130;
    const float TurnLength = 10 * DigitHeight;
    const float SpinDuration = .1f;

    Label slotLabel = null!;
    Column digitsGroup = null!;
    UIObject blurGroup = null!;
    Sequence? sequence;

    public UIObject Build() => new UIObject("Wheel")
    {
        this,
        new Canvas(),
        new Painted(PremiereLook.PaintWheel),
        new Mask { Radius = Radii.Picture },
        Text.Hero(alignment: TextAlignment.Center).Enlarged(1.4f).As(out slotLabel).Filling(),
        new Column(0).Holding("01234567890".Select(BuildDigit)).AtTop(TurnLength + DigitHeight).Keep(out digitsGroup),
        new UIObject("Blur") { new Painted(PremiereLook.PaintWheelBlur) }.Filling().Keep(out blurGroup),
    }.Share().High(116, 150);

    /// <summary>Each wheel sets off up to a second late, so that they stop one after another.</summary>
    public Sequence Play(int digit, int loops)
    {
        sequence?.Complete();
        Write(NoDigit);
        ShowSpinning(false);
        var turn = Tween.Between(0, TurnLength, SpinDuration, Scroll, Ease.Linear);
        return sequence = Engine.Tweens.Sequence()
            .AppendInterval(Engine.Random.NextSingle())
            .Append(() => ShowSpinning(true))
            .Append(() => Write(digit))
            .Append(Engine.Tweens.Play(turn).SetLoops(loops))
            .Append(() => ShowSpinning(false));
    }

    static Text BuildDigit(char digit)
    {
        var text = Text.Hero("", Palette.Gold, TextAlignment.Center).Enlarged(1.4f).As(out Label label).High(DigitHeight);
        label.Text = digit.ToString();
        return text;
    }

    void Write(int digit) =>
        (slotLabel.Text, slotLabel.Color) = digit == NoDigit ? ("0", Palette.PlumLight) : (digit.ToDotSeparated("N0"), Palette.Gold);

    void Scroll(float height) => digitsGroup.Rect.AnchoredPosition = new Vector2(0, height);

    void ShowSpinning(bool isSpinning)
    {
        slotLabel.Object.IsActive = !isSpinning;
        digitsGroup.IsActive = blurGroup.IsActive = isSpinning;
        Scroll(0);
    }
}
