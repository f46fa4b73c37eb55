/*
 * Lays out the building menu: the list on one side, and on the other the resources, the controls
 * for creating a building, and those for the selected one. The buttons are bound straight to the
 * click handlers of the class's other half.
 */
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.UI;
using static Orvanta.Kinetra.DevTools.PlainControls;

namespace Orvanta.Core;

partial class CityBuildingMenu
{
    /// <summary>
    /// Besides returning the layout, this fills the control fields through its out arguments. They
    /// are null until then, so it has to run before the menu is initialized or updated.
    /// </summary>
    public UIObject Build() => BuildRoot(new WideSheet(new TitleBar(icon: "builder", isClosable: false).Saying("Buildings"))
    {
        new Halves(new RecyclingArea("Buildings").As(out buildingsList), new Column
        {
            new Hint { Output("Resources", out resourcesLabel) },
            Text.Head().Saying("A new building"),
            new DropdownField("TemplateDropdown").As(out templateDropdown),
            new CardGrid(2, 2)
            {
                Command("CreateButton", "Create", OnCreateButtonClick, ButtonKind.Buy),
                Command("CreateInstantlyButton", "Create instantly", OnCreateInstantlyButtonClick),
            },
            Text.Head().Saying("The selected building"),
            new Inset { Output("Stats", out statsLabel), Output("TimeLeft", out timeLeftLabel) },
            new CardGrid(2, 2)
            {
                Command("BuildButton", "Build", OnBuildButtonClick, ButtonKind.Buy),
                Command("BuildInstantlyButton", "Build instantly", OnBuildInstantlyButtonClick),
                Command("CancelButton", "Cancel", OnCancelButtonClick, ButtonKind.Main),
                Command("FinishInstantlyButton", "Finish instantly", OnFinishBuildInstantlyButtonClick),
                Command("CollectButton", "Collect", OnCollectResourcesButtonClick, ButtonKind.Collect),
                Command("BoostButton", "Boost", OnBoostProductionButtonClick),
            },
            new Inset { Output("Result", out resultLabel) },
        }),
    });

    /// <summary>
    /// Returns the text for the layout and hands out its label, so that what is later written to
    /// the field appears in this element.
    /// </summary>
    static Text Output(string name, out Label label)
    {
        var text = Text.Strong().As(out label);
        text.Name = name;
        return text;
    }
}
