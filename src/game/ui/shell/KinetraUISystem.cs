using Orvanta.Cameras;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Tutorials;

namespace Orvanta.Kinetra.UI;

/// <summary>
/// The studio's menus on their stack, with the header above and the main menu below them. While a menu covers the whole city,
/// neither the city nor the main menu is drawn.
/// </summary>
public sealed class KinetraUISystem : UISystem
{
    /// <summary>Their clocks and bars go on while a popup lies over them.</summary>
    static readonly Type[] TickedWhenCovered =
    [
        typeof(CreateAFilmStaffPopup), typeof(InvestigationsMenu), typeof(InvestigationPopup), typeof(AnalysisMenu),
        typeof(VideoProfitsPopup),
    ];

    IMenuController[] menuControllers = [];
    Menu[] alwaysTicked = [];
    bool isInitialized;

    public required KinetraHeaderWidget Header { get; init; }

    public KinetraMainMenu MainMenu => (KinetraMainMenu)mainMenu;

    public bool IsOnMainMenu => CurrentMenu is null;

    public Menu? CurrentMenu => TopMostMenu;

    /// <summary>The one that the current menu covers.</summary>
    public Menu? NextMenuInStack => MenusStack.ElementAtOrDefault(1);

    [Inject]
    IMenuController[] Controllers { get; set; } = null!;

    [Inject]
    ICameraService CameraService { get; set; } = null!;

    [Inject]
    KinetraUIEventListener Listener { get; set; } = null!;

    [Inject]
    ITutorialsService TutorialsService { get; set; } = null!;

    [Inject]
    BinaryChoicePopupController BinaryChoicePopup { get; set; } = null!;

    /// <summary>Something has changed that the menu of a building shows, should it be open.</summary>
    public void RefreshZoneMenu()
    {
        if (CurrentMenu is ZoneMenu zoneMenu)
            zoneMenu.Refresh();
    }

    /// <summary>Something has changed that the cards of film ideas show, should they be open.</summary>
    public void RefreshPresetSelectionPopup()
    {
        if (CurrentMenu is PresetSelectionPopup popup)
            popup.Refresh();
    }

    protected override void InitializeInternal()
    {
        if (isInitialized)
            return;
        menuControllers = MenusOrder.Sort(Controllers);
        alwaysTicked = [.. TickedWhenCovered.SelectMany(type => Controllers.Select(each => each.menu).Where(type.IsInstanceOfType))];
        Header.Initialize();
        MainMenu.Initialize();
        foreach (var controller in menuControllers)
            controller.Initialize();
        isInitialized = true;
    }

    protected override void DisposeInternal()
    {
        if (!isInitialized)
            return;
        Header.Dispose();
        MainMenu.Dispose();
        foreach (var controller in menuControllers)
            controller.Dispose();
        isInitialized = false;
    }

    protected override void TickInternal(float deltaTime)
    {
        if (!isInitialized)
            return;
        Header.Tick(deltaTime);
        foreach (var menu in alwaysTicked)
            menu.Tick(deltaTime);
        if (IsBackKeyDown && TopMostMenu is null && !TutorialsService.IsAnyTutorialRunning)
            ShowCloseGamePopup();
    }

    protected override void OnMenuShowFinished(Menu menu)
    {
        if (isInitialized && menu is KinetraMenu opened)
        {
            var covered = FindBelow(menu);
            if (HideCameraIsValid(opened, covered))
            {
                CameraService.HideCamera();
                MainMenu.LoseFocus();
                MainMenu.HideInstantly();
            }
            if (HideHeaderIsValid(opened, covered))
                Header.Hide();
            else if (opened.ShowHeader)
                Header.ChangeSortingOrder(opened.SortingOrder + 1);
        }
        Listener.OnMenuOpen(menu);
    }

    protected override void OnMenuHideStarted(Menu menu)
    {
        if (!isInitialized || menu is not KinetraMenu closing)
            return;
        var uncovered = CurrentMenu;
        if (HideCameraIsValid(closing, uncovered))
        {
            CameraService.ShowCamera();
            MainMenu.GainFocus();
            MainMenu.ShowInstantly();
        }
        if (HideHeaderIsValid(closing, uncovered))
            Header.Show();
        if (menu is MarketingPopup)
            RefreshZoneMenu();
    }

    protected override void OnMenuHideFinished(Menu menu)
    {
        Listener.OnMenuClosed(menu);
        if (IsOnMainMenu)
            Listener.OnLastMenuClosed();
    }

    Menu? FindBelow(Menu menu) => MenusStack.SkipWhile(each => each != menu).ElementAtOrDefault(1);

    /// <summary>The lowest menu that covers the city hides it.</summary>
    static bool HideCameraIsValid(KinetraMenu menu, Menu? below) => menu.HideCamera && below is not KinetraMenu { HideCamera: true };

    /// <summary>The header goes only once, however many menus without it lie on each other.</summary>
    static bool HideHeaderIsValid(KinetraMenu menu, Menu? below) =>
        menu is { HideCamera: true, ShowHeader: false } && below is not KinetraMenu { HideCamera: true, ShowHeader: false };

    void ShowCloseGamePopup() => BinaryChoicePopup.Show(Engine.Texts.Get("UI_QUIT_DESC"), null, Engine.Application.Quit);
}
