namespace Orvanta.Engine;

/// <summary>A moment of a sequence at which something is done.</summary>
sealed class CallbackTween(Action callback) : Tween
{
    public override double Duration => 0;

    internal override void MoveTo(double moment)
    {
        IsActive = false;
        callback();
    }
}
