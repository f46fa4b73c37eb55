/*
 * Builds the scene object for one payment label: a hanging sign with a money icon and the amount,
 * and a burst of coins behind them. The view that animates both is created here and attached next
 * to the sign.
 */
using System.Numerics;
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Visitors;

partial class VisitorPaymentView
{
    public static Template Template { get; } = new("VisitorPayment", Build);

    static SceneObject Build()
    {
        var coins = new ParticleBurst { colors = [Palette.Gold], amount = 8, size = 18, speed = 420, gravity = 400, lifetime = .5f };
        var sign = new UIObject("VisitorPayment", Anchors.BottomLeft, new Vector2(360, 64), pivot: new Vector2(.5f, 0))
        {
            new Canvas { SortingLayer = "World" },
            new UIObject("Coins") { new Canvas(), coins }.On(Anchors.Center),
            // A canvas of its own, so that the coins fly out from behind the amount.
            new Row(justify: StackAlign.Center)
            {
                new Canvas(),
                new Chip(Palette.Paper, height: 64) { new Icon("money", 48), Text.Number().As(out Label amount) },
            }.Filling(),
        };
        // These must be the very instances placed in the sign, since the view writes the amount
        // and plays the coins through them.
        var view = new VisitorPaymentView { _amountText = amount, _particles = coins };
        return new SceneObject { view, new HangingSign(sign, SignRank.None) };
    }
}
