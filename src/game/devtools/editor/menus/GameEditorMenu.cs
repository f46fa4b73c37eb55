using System.Numerics;
using Autofac;
using orvanta.gameeditor;
using Orvanta.Kinetra.DevTools;

namespace Orvanta.Core;

/// <summary>What the editor's menus share: one instance each, a scroll view, and the program's services while they are open.</summary>
public abstract class GameEditorMenu<TSelf>(string name, bool showInMenuBar = true) : IGameEditorMenu
    where TSelf : GameEditorMenu<TSelf>, new()
{
    Vector2 scrollViewPos;
    ILifetimeScope? container;

    public static TSelf instance => field ??= new TSelf();

    public string name { get; } = name;

    public bool showInMenuBar { get; } = showInMenuBar;

    protected static GameEditor Editor => GameEditor.instance ?? throw new InvalidOperationException("There is no editor.");

    public virtual void Enable()
    {
        scrollViewPos = Vector2.Zero;
        container = Editor.Engine.Scenes.Find<SceneContext>()?.Container;
    }

    public void Disable() => container = null;

    public abstract void DrawEditor();

    protected T Resolve<T>() where T : notnull =>
        (container ?? throw new InvalidOperationException($"The menu {name} has no services while it is closed.")).Resolve<T>();

    /// <param name="heightAbove">What the menu has drawn outside the scroll view.</param>
    protected GuiGroup ScrollView(float heightAbove = 0) => Gui.ScrollView(ref scrollViewPos, Editor.settings.menuHeight - heightAbove);
}
