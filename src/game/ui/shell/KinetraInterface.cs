using Orvanta.Core;
using Orvanta.Kinetra.Modules.ResourcesEffects;

namespace Orvanta.Kinetra.UI;

/// <summary>
/// Everything that lies over the city: the main menu, the header, the menus and the rewards that fly to the header. It is made
/// before the services of its scene, see <see cref="KinetraUIInstaller"/>, and added to the scene after them.
/// </summary>
public sealed class KinetraInterface : RootCanvas
{
    readonly UIObject menus;
    readonly UIObject menusBelowHeader;

    public KinetraInterface() : base("Interface")
    {
        var (header, mainMenu) = (new KinetraHeaderWidget(), new KinetraMainMenu());
        var topBar = header.Build();
        menus = new UIObject("BelowNotch") { mainMenu.Build() };
        menus.Rect.FillParent(top: UISystem.NotchHeight);
        menusBelowHeader = new UIObject("BelowHeader");
        menusBelowHeader.Rect.FillParent(top: KinetraHeaderWidget.Height);
        menus.Add(menusBelowHeader);
        var container = new UIObject("Menus", Anchors.Fill) { menus };
        // A menu that lifts the header gives it the order of the next menu, which has to cover it.
        Add(topBar);
        Add(container);
        Add(Effects = new ResourcesEffectsView());
        Effects.Money?.Counter = header.MoneyCounter;
        Effects.IdeaPoints?.Counter = header.IdeaPointsCounter;
        Effects.Gems?.Counter = header.GemsCounter;
        Add(System = new KinetraUISystem
        {
            uiContainer = this, menusContainer = container, topBarRect = topBar, mainMenu = mainMenu, Header = header,
        });
    }

    public KinetraUISystem System { get; }

    public ResourcesEffectsView Effects { get; }

    /// <summary>Gives a menu its place; nothing of it lies under the header if that stays visible.</summary>
    public void Place(KinetraMenu menu) => (menu.ShowHeader ? menusBelowHeader : menus).Add(menu.Build());
}
