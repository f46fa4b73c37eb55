/*
 * Draws one choice of the film as a button that opens the preset popup for its kind. The derived
 * class tells whether something is chosen and supplies picture, name and details; Refresh reads
 * these and switches between two faces, the invitation and the choice. Build must run first to
 * create the labels and groups, and SetData must give the film, since IsChosen depends on it. The
 * button itself doesn't change the film, so a new choice appears only after another Refresh.
 */
using Orvanta.Core;
using Orvanta.Core.Game.Utils;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.UI;

/// <summary>Shows a film's length, genre or theme, or invites to choose one; it opens the cards of its kind.</summary>
public abstract class PresetButtonWidget(ePresetType presetType, string buttonName, string icon) : ComposedWidget
{
    const string UNSELECTED_BUTTON_NAME = "button_base";
    const float DetailsHeight = 100;

    ButtonBase selectionButton = null!;
    Image selectionButtonImage = null!;
    Warning unfilledGroup = null!;
    UIObject unselectedElementsContainer = null!;
    UIObject selectedElementsContainer = null!;
    UIObject advice = null!;
    Label nameLabel = null!;

    public abstract bool IsChosen { get; }

    protected FilmController Film { get; private set; } = null!;

    protected abstract Sprite? Illustration { get; }

    protected abstract string ChoiceName { get; }

    /// <summary>
    /// Film is read at the click and not when the button is wired, so SetData may bring another
    /// film without wiring anew.
    /// </summary>
    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(selectionButton, () => popup.Show(Film, presetType))];

    [Inject]
    protected UIStatsAdapter statsAdapter { get; private set; } = null!;

    [Inject]
    PresetSelectionPopupController popup { get; set; } = null!;

    [Inject]
    IAssetProvider assetProvider { get; set; } = null!;

    [Inject]
    IColorLibrary colorLibrary { get; set; } = null!;

    public UIObject Build() => new Tile(buttonName, gap: 8, padding: 14, align: StackAlign.Stretch)
    {
        this,
        new Picture(height: 0, topCut: .6f)
        {
            new Column(8, new Padding(0, 20), StackAlign.Center)
            {
                new Icon(icon).Wide(150, 200).High(0).Grow(),
                new Row(12) { Icon.Glyph("plus", Palette.Gold, 40), Text.Head("UI_CREATEAFILM_SELECT_LABEL", Palette.White) },
            }.Filling().Keep(out unselectedElementsContainer),
        }.As(out selectionButtonImage).Grow(),
        Text.Head(alignment: TextAlignment.Center).As(out nameLabel).High(52),
        new Column(justify: StackAlign.Center)
        {
            BuildDetails().Keep(out selectedElementsContainer),
            Text.Small(PresetSelectionPopup.GetAdviceKey(presetType), alignment: TextAlignment.Center).Wrapping().Keep(out advice),
        }.High(DetailsHeight),
        new WarningFrame().As(out unfilledGroup),
    }.As(out selectionButton);

    public void SetData(FilmController film) => Film = film;

    public void Refresh()
    {
        unselectedElementsContainer.IsActive = advice.IsActive = !IsChosen;
        selectedElementsContainer.IsActive = IsChosen;
        // The illustration is asked for only once something is chosen, so derived classes needn't
        // have a picture for the unknown value.
        selectionButtonImage.Sprite = IsChosen ? Illustration : assetProvider.ProvideResourceByName<Sprite>(UNSELECTED_BUTTON_NAME);
        selectionButtonImage.Color = IsChosen ? Palette.White : colorLibrary.GetAssociatedColor("purple");
        nameLabel.Text = IsChosen ? ChoiceName : PresetSelectionPopup.GetTitle(Engine.Texts, presetType);
        // Derived classes look up the chosen value for their details, as ThemeButtonWidget does in
        // the thematics, so they are called only when there is one.
        if (IsChosen)
            RefreshDetails();
    }

    public Sequence Highlight() => unfilledGroup.Highlight();

    /// <summary>What the choice brings, below its name.</summary>
    protected abstract UIObject BuildDetails();

    protected abstract void RefreshDetails();
}
