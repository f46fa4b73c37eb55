/*
 * Lays out the loading popup: a turning reel and a centred, wrapping label that SetData fills.
 */
namespace Orvanta.Kinetra.UI;

partial class LoadingPopup
{
    public override UIObject Build() => new MenuRoot(this, new ShowUpMenuAnimation())
    {
        new Backdrop(),
        new Popup
        {
            new TurningReel(),
            Text.Head(alignment: TextAlignment.Center).Wrapping().As(out messageLabel),
        },
    };
}
