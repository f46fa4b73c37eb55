/*
 * Finds the GameEditor among the scenes on start and registers each menu's shared instance with
 * it; without an editor, nothing is registered.
 */
using orvanta.gameeditor;

namespace Orvanta.Core;

/// <summary>Gives the editor its menus, in the order of its bar.</summary>
public sealed class GameEditorRegister : Component
{
    protected override void OnStart()
    {
        var editor = Engine.Scenes.Find<GameEditor>();
        // TestUI2 is listed although it has no button, because TestUI pushes it by name.
        IGameEditorMenu[] menus =
        [
            TestUIGameEditorMenu.instance,
            TestUIGameEditorMenu2.instance,
            CoreServerGameEditorMenu.instance,
            InAppGameEditorMenu.instance,
            PlayerInfoGameEditorMenu.instance,
        ];
        foreach (var menu in menus)
            editor?.RegisterMenu(menu);
    }
}
