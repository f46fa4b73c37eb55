namespace orvanta.gameeditor;

/// <summary>A page of the <see cref="GameEditor"/>.</summary>
public interface IGameEditorMenu
{
    /// <summary>The menu's key, and the text of its button in the bar.</summary>
    string name { get; }

    /// <summary>A menu without a button in the bar can only be pushed by another menu.</summary>
    bool showInMenuBar { get; }

    /// <summary>The menu has become the open one.</summary>
    void Enable();

    void Disable();

    /// <summary>Draws the controls, in every frame while the menu is open.</summary>
    void DrawEditor();

    /// <summary>Draws into the world, in every frame while the menu is open.</summary>
    void DrawGizmos() { }
}
