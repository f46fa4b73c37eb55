/*
 * Shows one crew of builders as obtained, for sale or locked. Build makes the parts and
 * InitializeInternal readies the material changer. Each Refresh then compares the number of crews
 * with the card's index, and picks one of three signs and the look of the picture. The click and
 * the price are left to the base class.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Builders;

namespace Orvanta.Kinetra.UI;

/// <summary>The shop's card for one more crew of builders. Crews are sold one after the other, and each only once.</summary>
/// <param name="_builderIndex">Which crew the card sells, counted from 1.</param>
public sealed class BuilderInGameBaseWidget(int _builderIndex) : ShopBaseWidget
{
    const string BUILDER_TAB = "tab_shop_builder_";
    const float PictureHeight = 190;
    const float SignSize = 84;

    Image background = null!;
    /// <summary>
    /// Only what lies under it turns grey, so the title and the signs keep their colours.
    /// </summary>
    UIObject greyMatParent = null!;
    UIObject lockImage = null!;
    UIObject checkImage = null!;
    MaterialChangerUI? materialChanger;

    [Inject]
    IBuildersSystem BuildersSystem { get; set; } = null!;

    [Inject]
    IBuildersHeaderWidget BuildersHeader { get; set; } = null!;

    [Inject]
    IAssetProvider AssetProvider { get; set; } = null!;

    public UIObject Build() => new Offer
    {
        this,
        new UIObject("Picture")
        {
            new Mask { Radius = Radii.Picture },
            new UIObject("Background") { (background = new Image { PreservesAspect = false, IsPointerTarget = false }) }.Filling(),
            new Icon("icon_builder", 150).On(Anchors.Center),
        }.High(PictureHeight).Keep(out greyMatParent),
        Text.Strong("UI_NEW_BUILDER", alignment: TextAlignment.Center),
        new Spacer(),
        new ActionButton("BuyButton", kind: ButtonKind.Buy).As(out buyButton).As(out priceLabel),
        new Row(justify: StackAlign.Center) { Icon.Glyph("check", Palette.Green, SignSize) }.Keep(out checkImage),
        new Row(justify: StackAlign.Center) { Icon.Glyph("lock", Palette.SecondInk, SignSize) }.Keep(out lockImage),
    };

    public override void Refresh()
    {
        base.Refresh();
        RefreshState();
    }

    public void RefreshState()
    {
        var builders = BuildersSystem.Builders.Count;
        // With one crew, card 2 can be bought and card 3 is locked. With two, card 2 is obtained
        // and card 3 can be bought.
        if (builders >= _builderIndex)
            SetAsObtained();
        else if (builders + 1 == _builderIndex)
            SetAsPurchasable();
        else
            SetAsLocked();
    }

    /// <summary>
    /// Updates the header alone; the card's own sign changes with the next RefreshState.
    /// </summary>
    public override void OnPurchaseSuccess()
    {
        base.OnPurchaseSuccess();
        BuildersHeader.Refresh();
    }

    protected override void InitializeInternal()
    {
        base.InitializeInternal();
        // Creates the changer. Without one SetMaterialsAsLocked does nothing, and a locked picture
        // would keep its colours.
        ResetMaterials();
    }

    void SetAsObtained()
    {
        Show(checkImage);
        SetBackground("ready");
    }

    void SetAsPurchasable()
    {
        Show((UIObject)buyButton.Object);
        SetBackground("buy");
    }

    void SetAsLocked()
    {
        Show(lockImage);
        SetMaterialsAsLocked();
    }

    /// <summary>
    /// Expects one of the three signs; anything else would hide them all.
    /// </summary>
    void Show(UIObject only)
    {
        foreach (var sign in (UIObject[])[(UIObject)buyButton.Object, checkImage, lockImage])
            sign.IsActive = sign == only;
    }

    void SetBackground(string state)
    {
        background.Sprite = AssetProvider.ProvideResourceByName<Sprite>(BUILDER_TAB + state);
        // A card that was locked until now is still grey, so the new picture needs the materials
        // reset.
        ResetMaterials();
    }

    void SetMaterialsAsLocked() => materialChanger?.ChangeMaterial(Materials.Grey);

    void ResetMaterials()
    {
        materialChanger ??= new MaterialChangerUI(greyMatParent);
        materialChanger.ResetMaterials();
    }
}
