/*
 * Asks for a rating with a row of stars and two buttons, and holds the controller that acts on the
 * answer. Accepting opens the store address from the game settings and then hides the menu;
 * declining only hides it. Neither answer is stored here.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>Asks a player who has made some films to rate the game.</summary>
public sealed class RatePopup : KinetraMenu
{
    ButtonBase acceptButton = null!;
    ButtonBase cancelButton = null!;

    protected override IEnumerable<(ButtonBase, Action)> Buttons =>
        [(acceptButton, Listener.OnRateAccepted), (cancelButton, Listener.OnRateCanceled)];

    [Inject]
    IRatePopupEventsListener Listener { get; set; } = null!;

    /// <summary>
    /// The stars get a fixed rating of 5 and aren't kept in a field, so the answer comes only from
    /// the two buttons.
    /// </summary>
    public override UIObject Build() => new MenuRoot(this, new ShowUpMenuAnimation())
    {
        new Backdrop(),
        new Popup(new TitleBar("UI_RATE_TITLE", "heart", isClosable: false))
        {
            new Advice("ZOLA", "UI_RATE_DESC"),
            new Row(0, justify: StackAlign.Center) { new StarRating(84, rating: 5) },
            new Row(24)
            {
                new ActionButton("CancelButton", "UI_RATE_LATER", ButtonKind.Quiet).As(out cancelButton).Share(),
                new ActionButton("AcceptButton", "UI_RATE_ACCEPT").As(out acceptButton).Share(),
            },
        },
    };

    /// <summary>The player has to choose.</summary>
    public override void OnAndroidBackButtonClicked() { }
}

/// <summary>Carries out what the player decides in the <see cref="RatePopup"/>.</summary>
public interface IRatePopupEventsListener
{
    void OnRateAccepted();

    void OnRateCanceled();
}

public sealed class RatePopupController : MenuController<RatePopup>, IRatePopupEventsListener
{
    [Inject]
    GameSettings GameSettings { get; set; } = null!;

    public void OnRateAccepted()
    {
        // The address is opened while the menu is still up; the hiding starts once this call has
        // returned.
        menu.Engine.Application.OpenUrl(GameSettings.URL_GOOGLE_PLAY);
        HideMenu();
    }

    public void OnRateCanceled() => HideMenu();
}
