using SkiaSharp;

namespace Orvanta.Core;

/// <summary>Writes amounts of money for the player, and lets labels and bars count from one amount to another.</summary>
public static class MoneyUtils
{
    public static string ToReadableMoney(double money)
    {
        var amount = ExtensionsUtil.ToShortNeverDecimalsInUnit(Math.Abs(money), out var unit);
        return (money < 0 ? "-" : "") + amount + unit;
    }

    /// <summary>Always with its sign, as a gain or a loss.</summary>
    public static string ToReadableMoneyDelta(double money) => (money >= 0 ? "+" : "") + ToReadableMoney(money);

    public static Sequence TweenMoney(Label label, double initialMoney, double targetMoney, float duration) =>
        Count(label, initialMoney, targetMoney, duration, money => label.Text = ToReadableMoney(money));

    /// <summary>Counts a balance, which changes its color where it crosses zero.</summary>
    public static Sequence TweenMoneyBalance(
        Label label, double initialMoney, double targetMoney, SKColor possitiveColor, SKColor negativeColor, float duration) =>
        Count(label, initialMoney, targetMoney, duration, money =>
        {
            label.Color = money < 0 ? negativeColor : possitiveColor;
            label.Text = ToReadableMoneyDelta(money);
        });

    /// <summary>Counts towards a fixed amount, as in 1,250/5,000.</summary>
    public static Sequence TweenBalance(Label label, double initialAmount, double targetAmount, double fixedAmount, float duration) =>
        Count(label, initialAmount, targetAmount, duration, amount =>
            label.Text = string.Create(GameLanguage.Numbers, $"{amount:N0}/{fixedAmount:N0}"));

    public static Sequence TweenSlide(Slider slider, float initialValue, float targetValue, float duration) =>
        Count(slider, initialValue, targetValue, duration, value => slider.Value = value);

    static Sequence Count<T>(Component shown, T initial, T target, float duration, Action<T> show) =>
        shown.Engine.Tweens.Play(Tween.Between(initial, target, duration, show));
}
