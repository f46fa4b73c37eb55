namespace Orvanta.Kinetra.UI;

/// <summary>Counts the studio's fame, faster than the currencies beside it.</summary>
public sealed class ReputationWidget : CounterWidget
{
    public ReputationWidget() => animationDuration = .2f;
}
