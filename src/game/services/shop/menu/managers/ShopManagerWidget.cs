/*
 * Presents one manager as a product of the store, with a portrait, an effect, texts and a price.
 * Cards are reused, so SetData replaces all that depends on the manager, including the product id.
 * The base class reads that id for the price when it initializes and for the availability when it
 * refreshes, so SetData has to run before both.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Managers;

namespace Orvanta.Kinetra.UI;

/// <summary>The shop's card for one manager.</summary>
public sealed class ShopManagerWidget : ShopBaseWidget
{
    const string SPRITES_PATH = "UI/Sprites/";

    Image illustration = null!;
    Image background = null!;
    Image effectIcon = null!;
    Label nameLabel = null!;
    Label effectLabel = null!;
    Label descriptionLabel = null!;

    /// <summary>
    /// This makes the base class ask the shop service about availability, where a consumable
    /// product would count as available without asking.
    /// </summary>
    public ShopManagerWidget() => purchaseType = ePurchaseType.NON_CONSUMABLE;

    [Inject]
    IAssetProvider Assets { get; set; } = null!;

    /// <param name="type">The name of an <see cref="eManagersType"/>.</param>
    public static (string Icon, string Background) PicturesOf(string type) => type switch
    {
        nameof(eManagersType.INSTA_CASH_BUFF) or nameof(eManagersType.LONG_TERM_CASH_BUFF) =>
            ("icon_insta_cash_title", "gradient_insta_cash_manager"),
        nameof(eManagersType.ACTOR_SCORE_BUFF) => ("icon_quality_color", "gradient_score_buff_manager"),
        _ => ("icon_time_limit_title", "gradient_time_limit_manager"),
    };

    public UIObject Build() => new Offer
    {
        this,
        new Bust(out background, out illustration).High(240),
        Text.Strong(alignment: TextAlignment.Center).As(out nameLabel),
        new Chip(Palette.Hint, margin: 10) { new Icon(size: 40).As(out effectIcon), Text.Small("", Palette.HintInk).As(out effectLabel) },
        Text.Small(alignment: TextAlignment.Center).Wrapping().As(out descriptionLabel),
        new Spacer(),
        new ActionButton("BuyButton", kind: ButtonKind.Buy).As(out buyButton).As(out priceLabel),
    };

    public void SetData(string managerName)
    {
        var manager = Design.managers[managerName];
        var pictures = PicturesOf(manager.type);
        // Pictures use the id in lower case and texts use it in upper case: "Bob" leads to
        // "UI/Sprites/bob" and "BOB_NAME".
        illustration.Sprite = Assets.ProvideResourceByName<Sprite>(SPRITES_PATH + managerName.ToLowerInvariant());
        background.Sprite = Assets.ProvideResourceByName<Sprite>(pictures.Background);
        effectIcon.Sprite = Assets.ProvideResourceByName<Sprite>(pictures.Icon);
        nameLabel.Text = TextOf("_NAME");
        descriptionLabel.Text = TextOf("_DESCRIPTION_LONG");
        effectLabel.Text = string.Format(TextOf("_DESCRIPTION_SUMMARY"), ValueOf(manager));
        SetInAppStaticId(manager.inappid);
        // Reads the id that was set just above, so it can't move before that call.
        buyButton.Object.Name = "Buy_" + inAppStaticId;

        string TextOf(string suffix) => Engine.Texts.Get(managerName.ToUpperInvariant() + suffix, "MANAGERS");
    }

    /// <summary>
    /// A CASH_AFK value is shown as it stands, with the short word for hours, and the others are
    /// multiplied by 100, so .25 becomes "25". Seven significant digits hide the tiny rounding
    /// error that the multiplication may leave.
    /// </summary>
    string ValueOf(ManagerStaticModel manager) => manager.type == nameof(eManagersType.CASH_AFK)
        ? manager.value.ToString("G7", GameLanguage.Numbers) + Engine.Texts.Get("CM_HOUR_SHORT", "COMMON")
        : (manager.value * 100).ToString("G7", GameLanguage.Numbers);
}
