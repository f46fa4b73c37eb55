using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

public static class RunningBar
{
    const float Duration = .15f;

    /// <summary>Lets a bar run to a value from wherever it is.</summary>
    public static void RunTo(this Slider slider, float value)
    {
        slider.Engine.Tweens.Kill(slider);
        MoneyUtils.TweenSlide(slider, slider.Value, value, Duration).SetTarget(slider);
    }
}
