namespace orvanta.gameeditor;

/// <summary>The measures of the <see cref="GameEditor"/>: one set for a mouse and one for fingers, of which one is in use.</summary>
public sealed class GameEditorSettings(PlatformGameEditorSettings desktopUI, PlatformGameEditorSettings mobileUI)
{
    public PlatformGameEditorSettings desktopUI { get; } = desktopUI;

    public PlatformGameEditorSettings mobileUI { get; } = mobileUI;

    public PlatformGameEditorSettings currentPlatformSettings { get; private set; } = desktopUI;

    public int menuBarHeight => currentPlatformSettings.menuBarHeight;

    public int menuBarPadding => currentPlatformSettings.menuBarPadding;

    public int menuBarButtonWidth => currentPlatformSettings.menuBarButtonWidth;

    public int menuWidth => currentPlatformSettings.menuWidth;

    public int menuHeight => currentPlatformSettings.menuHeight;

    public int menuButtonW => currentPlatformSettings.menuButtonW;

    public int menuY => currentPlatformSettings.menuY;

    public int fontSize => currentPlatformSettings.fontSize;

    public int toggleSize => currentPlatformSettings.toggleSize;

    public void EnableMobileUI() => currentPlatformSettings = mobileUI;

    public void EnableDesktopUI() => currentPlatformSettings = desktopUI;
}

/// <summary>One set of the editor's measures, in pixels of the window.</summary>
public sealed class PlatformGameEditorSettings(Screen screen)
{
    public int menuBarHeight { get; init; } = 40;

    /// <summary>Between the edges of the window and the editor.</summary>
    public int menuBarPadding { get; init; } = 5;

    public int menuBarButtonWidth { get; init; } = 100;

    public int menuWidth { get; init; } = 250;

    /// <summary>A width that menus may give their buttons.</summary>
    public int menuButtonW { get; init; } = 100;

    public int fontSize { get; init; } = 15;

    /// <summary>The padding on each side of a toggle's box.</summary>
    public int toggleSize { get; init; } = 10;

    public int menuY => menuBarHeight + menuBarPadding;

    public int menuHeight => (int)screen.Height - menuBarHeight - 2 * menuBarPadding;
}
