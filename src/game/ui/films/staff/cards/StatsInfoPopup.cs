/*
 * Fills a popup with the icon, title and description of a StatWidget that was clicked. The
 * controller hands the widget over before it shows the menu, and the popup takes what it needs at
 * that moment without keeping the widget, so later changes to it don't reach a popup that is open.
 */
using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>Explains what a perk or a favorite genre brings.</summary>
public sealed class StatsInfoPopup : KinetraMenu
{
    const string LOCALIZATION_PREFIX = "UI_", TITLE_SUFFIX = "_TITLE", DESC_SUFFIX = "_DESCRIPTION", LOC_SHEET = "PERKS";

    Image icon = null!;
    Label nameLabel = null!;
    Label descriptionLabel = null!;

    [Inject]
    IAssetProvider Assets { get; set; } = null!;

    public override UIObject Build() => new MenuRoot(this, new ShowUpMenuAnimation())
    {
        new Backdrop().As(out backgroundCloseButton),
        new Popup(new TitleBar().As(out closeButton).As(out nameLabel))
        {
            new Row(32) { new Icon(size: 190).As(out icon), Text.Body().As(out descriptionLabel).Grow() },
        },
    };

    public void SetData(StatWidget statWidget)
    {
        icon.Sprite = Assets.ProvideResourceByName<Sprite>(statWidget.IconName);
        // For the stat name ACTOR_SOLIST the title comes from UI_ACTOR_SOLIST_TITLE and the
        // description from UI_ACTOR_SOLIST_DESCRIPTION, both in the PERKS sheet.
        nameLabel.Text = Engine.Texts.Get(LOCALIZATION_PREFIX + statWidget.StatName + TITLE_SUFFIX, LOC_SHEET);
        descriptionLabel.Text = Engine.Texts.Get(LOCALIZATION_PREFIX + statWidget.StatName + DESC_SUFFIX, LOC_SHEET);
    }
}

public sealed class StatsInfoPopupController : MenuController<StatsInfoPopup>
{
    public void Show(StatWidget statWidget)
    {
        menu.SetData(statWidget);
        ShowMenu();
    }
}
