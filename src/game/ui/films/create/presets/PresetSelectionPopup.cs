/*
 * Lets the player pick a length, genre or theme for a film, and writes each pick into the film at
 * once rather than on confirmation. SetData stores the film with its present values and empties
 * the displayers; Refresh must follow, as it shows the one displayer that fits the preset type and
 * spawns its cards. A picked card reaches the film through the listener, while OnSelection redraws
 * the objectives and enables the select button. Confirming therefore only keeps what the film
 * already holds, and closing writes the stored value back.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Kinetra.UI;

/// <summary>Lays out all lengths, genres or themes as cards. Closing it without a choice gives the film back what it had.</summary>
public sealed partial class PresetSelectionPopup : KinetraMenu
{
    const string UI_PREFIX = "UI_CREATEAFILM_";
    const string LABEL_SUFIX = "_LABEL";

    readonly LengthSelectablesDisplayerWidget lengthSelectablesDisplayer = new();
    readonly GenreSelectablesDisplayerWidget genreSelectablesDisplayer = new();
    readonly ThemeSelectablesDisplayerWidget themeSelectablesDisplayer = new();
    readonly FilmObjectivesWidget objectives = new();
    readonly FootLine footLine = new();

    ButtonBase selectButton = null!;
    UIObject statsGroup = null!;
    Label titleLabel = null!;
    Label noteLabel = null!;
    ScrollView scroll = null!;

    /// <summary>
    /// Decides which displayer is shown and which of the three stored values TakeBack restores.
    /// </summary>
    ePresetType presetType;
    eFilmLengthType previousLengthTypeSelection;
    eGenreStat previousGenreStatSelection;
    eThematicType previousThematicTypeSelection;

    public FilmController Film { get; private set; } = null!;

    public override bool HideCamera => true;

    public override bool ShowHeader => true;

    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(selectButton, OnSelectButtonClicked)];

    protected override IEnumerable<IWidget> Widgets => Displayers;

    /// <summary>In the order of <see cref="ePresetType"/>.</summary>
    SelectablesDisplayerWidget[] Displayers => [lengthSelectablesDisplayer, genreSelectablesDisplayer, themeSelectablesDisplayer];

    [Inject]
    IPresetSelectionPopupEventsListener listener { get; set; } = null!;

    [Inject]
    PresetSelectionPopupController controller { get; set; } = null!;

    [Inject]
    ICreateAFilmMenu createAFilmMenu { get; set; } = null!;

    /// <summary>
    /// For GENRE the key is UI_CREATEAFILM_GENRE_LABEL, so renaming a member of the enum also
    /// changes the text keys.
    /// </summary>
    public static string GetTitle(Localization texts, ePresetType presetType) => texts.Get(UI_PREFIX + presetType + LABEL_SUFIX);

    /// <summary>
    /// Returns the key and not the text, unlike GetTitle: for GENRE it is
    /// UI_CREATEAFILM_GENRE_DESC.
    /// </summary>
    public static string GetAdviceKey(ePresetType presetType) => UI_PREFIX + presetType + "_DESC";

    public void SetData(FilmController film, ePresetType presetType)
    {
        (Film, this.presetType) = (film, presetType);
        // The old values have to be read before any card can be picked, because a pick overwrites
        // them in the film.
        previousLengthTypeSelection = film.LengthType;
        previousGenreStatSelection = film.Genre;
        previousThematicTypeSelection = film.MainThematic;
        // Clears the marks too, so that a card picked for an earlier film is not marked for this
        // one. Refresh alone leaves the marks in place.
        foreach (var displayer in Displayers)
            displayer.DespawnElements();
    }

    public void Refresh()
    {
        titleLabel.Text = GetTitle(Engine.Texts, presetType);
        noteLabel.Text = Engine.Texts.Get(GetAdviceKey(presetType));
        // The enum value serves as the index: THEME is 2 and gives the third displayer. A new or
        // moved member needs the same change in Displayers.
        var shown = Displayers[(int)presetType];
        foreach (var displayer in Displayers)
            displayer.Object.IsActive = displayer == shown;
        // Only the visible displayer gets cards; the other two have been empty since SetData.
        shown.SpawnElements();
        RefreshObjectives();
    }

    protected override void InitializeInternal()
    {
        base.InitializeInternal();
        // The displayers drop these handlers themselves when they are disposed, which is why
        // DisposeInternal below only takes back TakeBack.
        lengthSelectablesDisplayer.onSelected += listener.OnLengthSelected;
        genreSelectablesDisplayer.onSelected += listener.OnGenreSelected;
        themeSelectablesDisplayer.onSelected += listener.OnThematicSelected;
        foreach (var displayer in Displayers)
            displayer.onSelection += OnSelection;
        onCloseButtonClicked += TakeBack;
    }

    protected override void DisposeInternal()
    {
        onCloseButtonClicked -= TakeBack;
        base.DisposeInternal();
    }

    protected override void PreShow()
    {
        base.PreShow();
        // The button starts disabled even if the film already has a value, and OnSelection enables
        // it after the first pick.
        selectButton.Interactable = false;
        footLine.ShowReason("UI_CREATEAFILM_NEEDS_CARD");
        scroll.GoToStart();
    }

    void RefreshObjectives()
    {
        statsGroup.IsActive = FilmObjectivesWidget.AreKnown(Film);
        objectives.Show(Film);
    }

    void OnSelection()
    {
        RefreshObjectives();
        selectButton.Interactable = true;
        footLine.ShowReason(null);
    }

    /// <summary>
    /// Nothing is written to the film here, as it has held the pick since the card was chosen; the
    /// menu below is refreshed to show it.
    /// </summary>
    void OnSelectButtonClicked()
    {
        if (presetType == ePresetType.THEME && previousThematicTypeSelection != eThematicType.UNKNOWN)
            soundService.PlaySound(SpriteNames.Of("ui_", previousThematicTypeSelection) + "Thematic");
        createAFilmMenu.Refresh();
        controller.HideMenu();
    }

    /// <summary>The menu below may have shown the pick meanwhile, on a pay day; and a length that was tried has cost the focus.</summary>
    void TakeBack(Menu _)
    {
        // Only the kind that this opening offered can have changed, so only that one is restored.
        // It goes through the listener because OnThematicSelected also releases the actors who
        // have no role once the theme is changed back.
        if (presetType == ePresetType.LENGTH)
            listener.OnLengthSelected(previousLengthTypeSelection);
        else if (presetType == ePresetType.GENRE)
            listener.OnGenreSelected(previousGenreStatSelection);
        else
            listener.OnThematicSelected(previousThematicTypeSelection);
        createAFilmMenu.Refresh();
    }
}
