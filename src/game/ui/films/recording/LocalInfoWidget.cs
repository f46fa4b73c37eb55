/*
 * Fills the card of one film set with its name, its two bonuses and a button to begin a film.
 * Build creates the elements and hands them to the fields, so it has to run before SetData, which
 * stores the set and its listener, writes the name and ends in Refresh. Refresh can then be called
 * alone whenever the state of the same set changes.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>A free film set: what it adds to a film, and a button to begin one there.</summary>
public sealed class LocalInfoWidget : ComposedWidget
{
    readonly LocalCard card = new();

    Label localNameLabel = null!;
    Label qualityLabel = null!;
    Label focusLabel = null!;
    ButtonBase createButton = null!;
    UIObject quality = null!;
    UIObject focus = null!;
    UIObject upgradeNotice = null!;
    LocalZoneController local = null!;
    IZoneLocalSubsectionListener listener = null!;

    /// <summary>
    /// The lambda reads listener and local at the moment of the click, so a later SetData redirects
    /// the button without a new binding.
    /// </summary>
    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(createButton, () => listener.OnCreateFilmButtonClicked(local))];

    [Inject]
    UIZonesAdapter ZonesAdapter { get; set; } = null!;

    public UIObject Build() => card.Build(
        emblem: new Icon(size: 130),
        center: new Column
        {
            Text.Strong().As(out localNameLabel),
            new Row(32)
            {
                new Fact("quality").As(out qualityLabel).Keep(out quality),
                new Fact("focus_points").As(out focusLabel).Keep(out focus),
            },
            Text.Small("UI_SET_UPGRADING", Palette.Ink).Wrapping().Keep(out upgradeNotice),
        },
        east: new Column { new ActionButton("CreateFilmButton", "UI_NEW_FILM").As(out createButton) }).With(this);

    public void SetData(LocalZoneController local, IZoneLocalSubsectionListener listener)
    {
        (this.local, this.listener) = (local, listener);
        localNameLabel.Text = Engine.Texts.Get($"UI_{local.ID}_NAME");
        Refresh();
    }

    public void Refresh()
    {
        card.Show(local, ZonesAdapter);
        LocalCard.ShowBonus(quality, qualityLabel, ZonesAdapter.GetLocalQualityBonus(local));
        LocalCard.ShowBonus(focus, focusLabel, ZonesAdapter.GetLocalFocusBonus(local));
        // A set under construction disables the button and shows the notice in the same pass, so
        // the player sees why no film can begin.
        createButton.Interactable = !local.IsBuilding;
        upgradeNotice.IsActive = local.IsBuilding;
    }
}
