/*
 * Plays the pop-up of one payment, from Initialize, which stores its data and hides it, through
 * Show to the report to the listener.
 */
using System.Numerics;
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Visitors;

public sealed partial class VisitorPaymentView : Component, IVisitorPaymentView
{
    const float Height = 2;

    IVisitorPaymentViewListener? listener;
    Transform? refTransform;
    Sequence? showSequence;
    float _amount;

    public required Label _amountText { get; init; }

    public required ParticleBurst _particles { get; init; }

    public Vector3 Position
    {
        get => Transform.Position;
        set => Transform.Position = value;
    }

    /// <summary>The label stays out of sight until its turn comes.</summary>
    public void Initialize(IVisitorPaymentViewListener listener, float amount, Transform refTransform)
    {
        (this.listener, _amount, this.refTransform) = (listener, amount, refTransform);
        Resize(0);
    }

    public void Show()
    {
        showSequence?.Kill();
        Resize(0);
        // Read once per Show, so the label is not moved along with a walking visitor; with no
        // visitor set, it rises from its own position.
        Position = (refTransform ?? Transform).Position + new Vector3(0, Height, 0);
        _amountText.Text = "+" + _amount.ToDotSeparated("N0");
        // The steps last .1 + .1 + .5 + .2 = .9 in all. Only then is the listener told, which
        // returns this label to the pool and shows the next.
        showSequence = Engine.Tweens.Sequence()
            .Append(Tween.Between(0f, 1f, .1, Resize, Ease.OutBack()))
            .AppendInterval(.1)
            .Append(_particles.Play)
            .AppendInterval(.5)
            .Append(Tween.Between(1f, 0f, .2, Resize, Ease.InBack()))
            .OnComplete(() => listener?.OnViewHide(this));
    }

    public void Dispose()
    {
        showSequence?.Kill();
        _particles.Stop();
    }

    protected override void OnDestroy() => showSequence?.Kill();

    void Resize(float scale) => Transform.LocalScale = new Vector3(scale);
}
