using Autofac.Core;
using orvanta.gameeditor;
using Orvanta.Core;
using Orvanta.Kinetra.Game.HackShortcuts;
using Orvanta.Kinetra.Modules.EditorShortcut;

namespace Orvanta.Kinetra.DevTools;

/// <summary>What development mode adds to the program. In a player's game none of it is created.</summary>
public sealed class DeveloperTools(GameEngine engine)
{
    readonly SettingsHack settings = SettingsHack.Read(Path.Combine(engine.ContentFolder, "settings"));
    readonly EditorShortcutService shortcuts = new(new EditorShortcutHandler([Key.F1], () => engine.Scenes.Find<CheatPanel>()?.Toggle()));

    /// <summary>For the root scope.</summary>
    public IModule[] Installers =>
    [
        new DIGameEditorInstaller(new GameEditorSettings(desktopUI: new(engine.Screen), mobileUI: new(engine.Screen))),
        new EditorShortcutModuleInstaller(shortcuts),
        new SettingsHackInstaller(settings),
    ];

    /// <summary>The editor stands in the lasting scene, so that it also serves while a login fails.</summary>
    public void AddEditor()
    {
        engine.Scenes.Lasting.Add(new SceneObject(nameof(GameEditor)) { new GameEditor(), new GameEditorRegister() });
        engine.Scenes.Lasting.Add(new SceneObject("Shortcuts") { shortcuts, settings });
    }

    /// <summary>Adds the panel and every kind of <see cref="Hacks"/> that the scene doesn't have yet.</summary>
    public void AddCheats(Scene gameScene)
    {
        var present = gameScene.Roots.SelectMany(root => root.GetAllInChildren<Hacks>()).Select(hacks => hacks.GetType());
        var cheats = new SceneObject("Cheats") { new CheatPanel() };
        foreach (var kind in typeof(Hacks).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Hacks))).Except(present))
            cheats.Add((Hacks)Activator.CreateInstance(kind)!);
        gameScene.Add(cheats);
    }
}
