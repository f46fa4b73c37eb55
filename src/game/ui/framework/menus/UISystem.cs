using System.Numerics;

namespace Orvanta.Core;

/// <summary>
/// Keeps the open menus in a stack: the player works with the topmost, and can press nothing while menus move. The main menu
/// lies below them all and never is on the stack.
/// </summary>
/// <remarks>
/// The stack changes when a menu is asked for; what the player sees of it follows in the returned sequence.
/// </remarks>
public class UISystem : Component
{
    /// <summary>The layer that all menus are drawn in.</summary>
    public const string MenusLayer = "UI";

    /// <summary>Screens are laid out below a notch; without one, all moves up by so much.</summary>
    public const float NotchHeight = 80;

    const string BackButton = "BackButton";

    /// <summary>What a notch takes at least, of the screen's height.</summary>
    const float NotchShare = .05f;

    /// <summary>Width to height of the slimmest screens, which all have a notch.</summary>
    const double SlimScreen = .4621;

    Stack<OpenMenu> menusStack = [];
    int movingMenus;

    public int menusInitialSortOrder { get; init; } = 100;

    public required UIObject uiContainer { get; init; }

    public required UIObject menusContainer { get; init; }

    public required UIObject topBarRect { get; init; }

    public required Menu mainMenu { get; init; }

    /// <summary>The open menus, the topmost first.</summary>
    public IEnumerable<Menu> MenusStack => menusStack.Select(open => open.Menu);

    /// <summary>The menu that the player works with, from the moment it is asked for.</summary>
    public Menu? TopMostMenu => menusStack.TryPeek(out var top) ? top.Menu : null;

    /// <summary>The player wants to go back, and no lesson has locked that way: one that points at the close button hasn't.</summary>
    protected bool IsBackKeyDown =>
        InputModule.IsKeyDown(Key.Escape) && (!InputModule.isFilterEnabled || IsWayBack(InputModule.clickableObject!));

    FilteredInputModule InputModule { get; set; } = null!;

    [Inject]
    public void InjectDependencies(FilteredInputModule inputModule) => InputModule = inputModule;

    public void Initialize()
    {
        (menusStack, movingMenus) = ([], 0);
        AdjustForNotch();
        InitializeInternal();
        mainMenu.Initialize();
        mainMenu.HideInstantly();
    }

    /// <summary>Menus that are moving stop where they are: what waits for them would act on a game that is gone.</summary>
    public void Dispose()
    {
        Engine.Tweens.Kill(this);
        DisposeInternal();
        menusStack.Clear();
    }

    /// <summary>Listens to the back key, then lets the main menu and the topmost one live. Covered menus rest.</summary>
    public void Tick(float deltaTime)
    {
        if (IsBackKeyDown)
            TopMostMenu?.OnAndroidBackButtonClicked();
        mainMenu.Tick(deltaTime);
        TopMostMenu?.Tick(deltaTime);
        TickInternal(deltaTime);
    }

    public Sequence ShowMenu(Menu menu)
    {
        if (IsOnStack(menu) || menu.IsVisible)
            return Tell(Engine.Log.Info, "Menu is already somewhere in the menus stack. It can't be shown again.");
        if (menu.IsTransitioning)
            return Tell(Engine.Log.Info, "Menu is transitioning. The show commands will be ignored to not break the animations.");

        var order = menusStack.TryPeek(out var top) ? top.SortingOrder + 1 : menusInitialSortOrder;
        menusStack.Push(new OpenMenu(menu, order));
        Engine.Log.Info($"#UI# Added menu {menu} into the menus stack.");
        BeginMove();
        return Engine.Tweens.Sequence().Append(Begin).Append(menu.Show()).Append(End).SetTarget(this);

        void Begin()
        {
            menu.Object.IsActive = true;
            menu.ChangeSortOrder(MenusLayer, order);
            OnMenuShowStarted(menu);
        }

        void End()
        {
            menu.onCloseButtonClicked += OnMenuCloseButtonClicked;
            menu.GainFocus();
            EndMove();
            OnMenuShowFinished(menu);
        }
    }

    public Sequence HideMenu(Menu menu)
    {
        if (!IsOnStack(menu))
            return Tell(Engine.Log.Error, $"Menu {menu} is not on the menus stack. Ignoring the hide command.");
        if (menu.IsTransitioning || !menu.IsVisible)
            return Tell(Engine.Log.Error, $"Menu {menu} is transitioning. Ignoring hide command to avoid breaking the animations.");
        if (menu != TopMostMenu)
            return Tell(Engine.Log.Error, $"Menu {menu} is not the top most menu. Ignoring hide command. " +
                "You should close menus in order from top to bottom.");

        BeginMove();
        menusStack.Pop();
        Engine.Log.Info($"#UI# Removed menu {menu} from the menus stack");
        var sequence = Engine.Tweens.Sequence().Append(Begin).Append(menu.Hide()).Append(End).SetTarget(this);
        if (TopMostMenu is { } uncovered)
            sequence.Append(uncovered.GainFocus);
        return sequence;

        void Begin()
        {
            menu.onCloseButtonClicked -= OnMenuCloseButtonClicked;
            menu.LoseFocus();
            OnMenuHideStarted(menu);
        }

        void End()
        {
            OnMenuHideFinished(menu);
            menu.Object.IsActive = false;
            EndMove();
        }
    }

    public void HideTopMostMenu()
    {
        if (TopMostMenu is { } top)
            HideMenu(top);
    }

    public void OnMenuCloseButtonClicked(Menu menu)
    {
        if (menu != TopMostMenu)
        {
            Engine.Log.Error("#UI# Received close button event from a menu that's not at the top. Ignoring it.");
            return;
        }
        Engine.Log.Info("#UI# Received close button event from the top most menu. Hiding it.");
        HideTopMostMenu();
    }

    public void ShowMainMenu(Action? onFinished = null)
    {
        if (mainMenu.IsVisible)
        {
            onFinished?.Invoke();
            return;
        }
        mainMenu.Show().OnComplete(() =>
        {
            mainMenu.GainFocus();
            onFinished?.Invoke();
        });
    }

    public void HideMainMenu(Action? onFinished = null)
    {
        mainMenu.LoseFocus();
        mainMenu.Hide().OnComplete(() => onFinished?.Invoke());
    }

    public bool HasNotch() => HasLargeSafeAreaAtTop();

    public bool IsScreenIphoneXResolution() => Engine.Screen.Aspect <= SlimScreen;

    public bool HasLargeSafeAreaAtTop()
    {
        var (full, safe) = (Engine.Screen.Size, Engine.Screen.SafeSize);
        Engine.Log.Info($"#UI# Detected full rect as {full}. Safe area is {safe}");
        return CalculateSafeResolutionVerticalDelta() > NotchShare * full.Y;
    }

    public float CalculateSafeResolutionVerticalDelta() => Engine.Screen.Height - Engine.Screen.SafeSize.Y;

    public float CalculateSafeResolutionHorizontalDelta() => Engine.Screen.Width - Engine.Screen.SafeSize.X;

    protected virtual void AdjustForNotch()
    {
        var hasNotch = HasNotch();
        Engine.Log.Info(hasNotch ? "#UI# Adjusting UI for notch device." : "#UI# Adjusting ui for non-notch device.");
        var gained = hasNotch ? 0 : NotchHeight;
        Place(topBarRect, "header", new Vector2(0, gained));
        Place(menusContainer, "menus", new Vector2(0, gained / 2));
        menusContainer.Rect.Height = gained + uiContainer.Rect.SizeDelta.Y;
    }

    protected virtual void InitializeInternal() { }

    protected virtual void DisposeInternal() { }

    protected virtual void TickInternal(float deltaTime) { }

    protected virtual void OnMenuShowStarted(Menu menu) { }

    protected virtual void OnMenuShowFinished(Menu menu) { }

    protected virtual void OnMenuHideStarted(Menu menu) { }

    protected virtual void OnMenuHideFinished(Menu menu) { }

    void BeginMove()
    {
        movingMenus++;
        InputModule.Lock();
    }

    void EndMove()
    {
        if (--movingMenus == 0)
            InputModule.Unlock();
    }

    bool IsWayBack(string button) => button == BackButton || TopMostMenu?.IsClosedBy(button) == true;

    bool IsOnStack(Menu menu) => menusStack.Any(open => open.Menu == menu);

    void Place(UIObject bar, string name, Vector2 offset)
    {
        Engine.Log.Info($"#UI# Applying {name} offset {offset}");
        bar.Rect.AnchoredPosition = offset;
    }

    /// <summary>A refusal changes nothing; it only leaves a line in the log when its turn comes.</summary>
    Sequence Tell(Action<string> log, string message) => Engine.Tweens.Sequence().Append(() => log("#UI# " + message));

    /// <summary>A menu with the order it was given: two may be opened in one frame, before either is drawn.</summary>
    readonly record struct OpenMenu(Menu Menu, int SortingOrder);
}
