/*
 * Puts together a small game: a main menu, a navigation menu and four modal menus, run by one UI
 * system and one gameplay system. Build first creates the menus and the containers, since the UI
 * system takes them as they are, then builds the layouts, and only then opens the scene's context
 * and adds the objects. The boot tasks load the samples named "example", initialize the warehouses
 * and start the gameplay.
 */
using Autofac;
using Game.Scripts.UI.Menus;
using Orvanta.Core;
using Orvanta.Core.Gachas;
using Orvanta.Core.Game.UI;
using Orvanta.Game.Tasks;
using Orvanta.Game.UI;
using Orvanta.Game.UI.Menus;
using Orvanta.Kinetra.UI;
using Ovranta.Game;

namespace Orvanta.Kinetra.DevTools;

/// <summary>The smallest game that the frameworks allow: a menu stack with the template menus on it.</summary>
static class ExampleScene
{
    static readonly (string Icon, int Amount)[] prizes = [("gems", 25), ("money", 5000), ("ticket", 3)];

    public static void Build(Scene scene, ILifetimeScope program, TaskGraph enter)
    {
        var (main, navigation) = (new ExampleMainMenu(), new ExampleNavigationMenu());
        var (gacha, sales, levels, settings) = (new ExampleGachaMenu(), new ExampleSalesMenu(), new LevelMenu(), new SettingsMenu());
        var (screen, menus, topBar) = (new RootCanvas(), new UIObject("Menus", Anchors.Fill), new UIObject("TopBar"));
        var ui = new ExampleUISystem(navigation, gacha, sales)
        {
            uiContainer = screen, menusContainer = menus, topBarRect = topBar, mainMenu = main,
        };
        var belowNotch = new UIObject("BelowNotch")
        {
            main.Build(Opener("LevelsButton", "Levels", levels), Opener("SettingsButton", "Settings", settings)),
            navigation.Build(),
        }.Holding([Modal(gacha.Build()), Modal(sales.Build()), Modal(levels.Build()), Modal(settings.Build())]);
        // Only the menus are pushed down by the notch. The ground and the top bar hang on the
        // screen itself and keep its full height.
        belowNotch.Rect.FillParent(top: UISystem.NotchHeight);
        menus.Add(belowNotch);
        var gameplay = new ExampleGameplaySystem(ui);
        GrantPrizesIn(gacha, scene.Engine.Templates);

        SceneContext.Open(scene, program, new DIUIInstaller(ui));
        scene.Add(screen.Holding([PlainControls.Ground(), menus, topBar]).With(ui));
        scene.Add(new SceneObject("Gameplay") { gameplay });
        enter.Boot(new TaskLoadSamples("example")).Boot(new TaskInitWarehouses()).Boot(new TaskStartExmapleGameplay(gameplay));

        UIObject Opener(string name, string caption, Menu menu) => PlainControls.Command(name, caption, () =>
        {
            // Initialized on each click, before it is shown, so the menu opens with fresh contents
            // and not with those of its last visit.
            menu.Initialize();
            ui.ShowMenu(menu);
        });
    }

    /// <summary>Keeps clicks from the menus below, which can't be closed before this one.</summary>
    static UIObject Modal(UIObject menu)
    {
        var backdrop = new Backdrop();
        menu.Add(backdrop);
        // Added last, the backdrop would lie over the menu's own content and take its clicks too.
        // As the first child it lies behind.
        backdrop.MoveToFirst();
        return menu;
    }

    static void GrantPrizesIn(ExampleGachaMenu menu, Templates templates)
    {
        // The name is the prize's icon with "Icon" after it: "gems" is registered as "gemsIcon".
        foreach (var (icon, _) in prizes)
            templates.Register(icon + "Icon", () => new Icon(icon));
        // The handler runs on every show and passes a new lazy sequence, so the prize models are
        // created when the menu enumerates it.
        menu.onShow += _ => menu.AssociatePrizes(
            prizes.Select(prize => new GachaPrizesModel(nameof(GachaType.RESOURCES), prize.Icon, prize.Amount, false, [], [], 0, 0)));
    }
}
