using System.Numerics;

namespace Orvanta.Kinetra.Modules.Visitors;

/// <summary>The amount that pops up over a visitor who pays.</summary>
public interface IVisitorPaymentView
{
    Vector3 Position { get; set; }

    /// <param name="refTransform">The visitor, over whom it will be shown.</param>
    void Initialize(IVisitorPaymentViewListener listener, float amount, Transform refTransform);

    void Show();

    void Dispose();
}

public interface IVisitorPaymentViewListener
{
    void OnViewHide(IVisitorPaymentView view);
}
