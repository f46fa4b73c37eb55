/*
 * Sells one crew of builders and shows it as hired, for sale or locked. Refresh lets the base
 * class update the card and then calls RefreshState, which compares the number of builders with
 * the card's index. The chosen state shows either the buy button, the check or the lock, and sets
 * the look of the picture. Locked is a grey material rather than a picture of its own, so the
 * other two states have to take it off again.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Builders;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>The shop's card for one more crew of builders. Crews are sold one after the other, and each only once.</summary>
/// <param name="_builderIndex">Which crew the card sells, counted from 1.</param>
public sealed class BuilderInGameBaseWidget(int _builderIndex) : ShopBaseWidget
{
    const string BUILDER_TAB = "tab_shop_builder_";

    Image background = null!;
    Display greyMatParent = null!;
    Row lockImage = null!;
    Row checkImage = null!;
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
        new Row(28, align: StackAlign.Stretch)
        {
            new Display("ground_paper", new Icon("icon_builder", 190)).As(out background).Wide(300).High(260).Keep(out greyMatParent),
            new Column(4)
            {
                Text.Head($"UI_{inAppStaticId}_NAME"),
                Text.Small($"UI_{inAppStaticId}_DESC").Wrapping(),
                new Spacer(),
                new ActionButton("Buy_" + inAppStaticId, kind: ButtonKind.Buy).As(out buyButton).As(out priceLabel),
                State("check", "UI_SHOP_CREW_HIRED", Palette.Green).Keep(out checkImage),
                State("lock", "UI_SHOP_CREW_LOCKED", Palette.SecondInk).Keep(out lockImage),
            }.Share(),
        },
    };

    public override void Refresh()
    {
        base.Refresh();
        RefreshState();
    }

    public void RefreshState()
    {
        // With one crew owned, card 1 is obtained, card 2 can be bought and card 3 is locked, so
        // just the next crew in line is for sale.
        var builders = BuildersSystem.Builders.Count;
        if (builders >= _builderIndex)
            SetAsObtained();
        else if (builders + 1 == _builderIndex)
            SetAsPurchasable();
        else
            SetAsLocked();
    }

    public override void OnPurchaseSuccess()
    {
        base.OnPurchaseSuccess();
        BuildersHeader.Refresh();
    }

    protected override void InitializeInternal()
    {
        base.InitializeInternal();
        // Also creates the material changer, without which SetMaterialsAsLocked would do nothing
        // on a card whose first state is locked.
        ResetMaterials();
    }

    static Row State(string glyph, string key, SKColor color) =>
        new Row { Icon.Glyph(glyph, color, 60), Text.Strong(key, color) }.High(ButtonLook.Height);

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

    /// <summary>
    /// Leaves the sprite as it was last set and only greys it.
    /// </summary>
    void SetAsLocked()
    {
        Show(lockImage);
        SetMaterialsAsLocked();
    }

    /// <summary>
    /// Sets all three signs on each call, so a change of state needs no knowledge of the one
    /// before.
    /// </summary>
    void Show(UIObject only)
    {
        foreach (var sign in (UIObject[])[(UIObject)buyButton.Object, checkImage, lockImage])
            sign.IsActive = sign == only;
    }

    void SetBackground(string state)
    {
        background.Sprite = AssetProvider.ProvideResourceByName<Sprite>(BUILDER_TAB + state);
        // Takes off the grey that an earlier locked state may have left.
        ResetMaterials();
    }

    void SetMaterialsAsLocked() => materialChanger?.ChangeMaterial(Materials.Grey);

    void ResetMaterials()
    {
        // Created on first use, because greyMatParent is assigned only in Build.
        materialChanger ??= new MaterialChangerUI(greyMatParent);
        materialChanger.ResetMaterials();
    }
}
