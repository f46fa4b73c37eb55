/*
 * Draws one row of the blockbuster list as a card whose colours, name and cash panel depend on
 * whether an earning is set. Build creates the card and its labels, SetData stores an earning or
 * null, and Refresh draws what is stored. SetData alone changes nothing on screen, so each call
 * needs a Refresh after it.
 */
using Orvanta.Core;
using Orvanta.Core.Game.Utils;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.FilmEarnings;

namespace Orvanta.Kinetra.UI;

/// <summary>A blockbuster in the books, or an empty place for one.</summary>
public sealed class MovieSuccessWidget : BaseWidget
{
    const string USED_SLOT_COLOR = "purple_dark";
    const string UNUSED_SLOT_COLOR = "purple_light";

    Graphic backgroundImage = null!;
    Label nameLabel = null!;
    Row cashPanel = null!;
    Label incomeAmountLabel = null!;

    public LongTermEarningModel? Earning { get; private set; }

    [Inject]
    IColorLibrary ColorLibrary { get; set; } = null!;

    /// <summary>
    /// The widget puts itself into the card, so the returned object carries it together with its
    /// visuals.
    /// </summary>
    public UIObject Build() => new TintedCard(padding: 16)
    {
        this,
        new Row
        {
            new Icon("trophy", 60),
            Text.Strong().As(out nameLabel).Share(),
            new Row(8) { Text.Number("", Palette.GainOnInk).As(out incomeAmountLabel), new Icon("money", 56) }.Keep(out cashPanel),
        },
    }.As(out backgroundImage);

    public void SetData(LongTermEarningModel? earning) => Earning = earning;

    public void Refresh()
    {
        cashPanel.IsActive = Earning is not null;
        nameLabel.Text = Earning?.name ?? Engine.Texts.Get("UI_FILMINGLISTS_INVESTIGATE_DESC");
        nameLabel.Color = Earning is null ? Palette.Ink : Palette.White;
        backgroundImage.Color = ColorLibrary.GetAssociatedColor(Earning is null ? UNUSED_SLOT_COLOR : USED_SLOT_COLOR);
        // For an empty place the old amount stays in the label, unseen because cashPanel is
        // inactive by now.
        if (Earning is not null)
            incomeAmountLabel.Text = "+" + Earning.cashPerTick.ToDotSeparated("N0");
    }
}
