using Orvanta.Kinetra.DevTools;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace orvanta.gameeditor;

/// <summary>The developers' overlay that a long press opens: a bar of menus at the top, and the open menu below it at the left.</summary>
public sealed class GameEditor() : GuiOverlay(order: 1), IUpdated
{
    /// <summary>Per thread, so that games in one process each have their own. An editor claims whichever thread steps it.</summary>
    [ThreadStatic]
    static GameEditor? inUse;

    readonly Dictionary<string, IGameEditorMenu> menus = [];
    readonly List<IGameEditorMenu> menuBarMenus = [];
    readonly Stack<string> menuStack = new();
    readonly LongPress longPress = new();
    string currentMenuName = "";
    bool isGUIStyleApplied;

    /// <summary>This was its engine's first editor; a second one destroys itself.</summary>
    bool isFirst;

    public static GameEditor? instance => inUse is { IsAlive: true } editor ? editor : null;

    [Inject]
    public GameEditorSettings settings
    {
        get;
        private set
        {
            field = value;
            field.EnableMobileUI();
        }
    } = null!;

    public bool isShown { get; set; }

    public bool isMenuSelected => currentMenuName != "";

    public bool isLeftPaneOpen => isMenuSelected;

    [Inject]
    GameOptions Options { get; set; } = null!;

    /// <exception cref="ArgumentException">A menu of that name is registered already.</exception>
    public void RegisterMenu(IGameEditorMenu menu)
    {
        menus.Add(menu.name, menu);
        if (menu.showInMenuBar)
            menuBarMenus.Add(menu);
    }

    public IGameEditorMenu? GetCurrentMenu() => menus.GetValueOrDefault(currentMenuName);

    public void PushMenu(string menuName)
    {
        if (Refuses(menuName))
            return;
        if (isMenuSelected)
            menuStack.Push(currentMenuName);
        EnableMenu(menuName);
    }

    public void PopMenu()
    {
        if (menuStack.TryPop(out var below))
            EnableMenu(below);
    }

    public void GoBack() => PopMenu();

    /// <summary>Afterwards the stack holds only the menu that was open, if there was one.</summary>
    public void StartNewMenuStack(string menuName)
    {
        if (Refuses(menuName))
            return;
        menuStack.Clear();
        PushMenu(menuName);
    }

    public void ClearMenu()
    {
        menuStack.Clear();
        EnableMenu("");
    }

    /// <summary>Whether a pixel of the window lies on the editor.</summary>
    public bool InGameEditor(float x, float y) =>
        isShown && (y < settings.menuY || isMenuSelected && x < settings.menuWidth + settings.menuBarPadding);

    void IUpdated.Update(float delta)
    {
        inUse = this;
        if (Options.IsDevelopment && longPress.Update(Engine.Input, delta))
            Toggle();
        if (isShown)
            GetCurrentMenu()?.DrawGizmos();
    }

    protected override void OnAwake()
    {
        if (Engine.Scenes.FindAll<GameEditor>().Exists(other => other != this && other.isFirst))
            Object.Destroy();
        else
            (inUse, isFirst) = (this, true);
    }

    protected override void OnDestroy() => ClearMenu();

    protected override void OnGUI()
    {
        if (!isShown)
            return;
        if (!isGUIStyleApplied)
            ApplyStyle();
        DrawMenuBar();
        if (GetCurrentMenu() is not { } menu)
            return;
        using (Gui.Window(SKRect.Create(settings.menuBarPadding, settings.menuY, settings.menuWidth, settings.menuHeight)))
            menu.DrawEditor();
    }

    void ApplyStyle()
    {
        Skin.FontSize = settings.fontSize;
        Skin.WordWrap = true;
        Skin.TogglePadding = settings.toggleSize;
        isGUIStyleApplied = true;
    }

    void DrawMenuBar()
    {
        var padding = settings.menuBarPadding;
        using var bar = Gui.Bar(SKRect.Create(padding, padding, Engine.Screen.Width - 2 * padding, settings.menuBarHeight));
        foreach (var menu in menuBarMenus)
        {
            var isOpen = menu.name == currentMenuName;
            if (!Gui.Button(menu.name, settings.menuBarButtonWidth, isOpen ? ButtonKind.Main : ButtonKind.Second))
                continue;
            if (isOpen)
                ClearMenu();
            else
                StartNewMenuStack(menu.name);
        }
    }

    void Toggle() => isShown = !isShown;

    bool Refuses(string menuName)
    {
        if (menus.ContainsKey(menuName))
            return false;
        Engine.Log.Error($"The editor has no menu named \"{menuName}\".");
        return true;
    }

    void EnableMenu(string dispName)
    {
        GetCurrentMenu()?.Disable();
        currentMenuName = dispName;
        GetCurrentMenu()?.Enable();
    }
}
