/*
 * Registers the service it was given as an instance, so the container hands out that same object.
 */
using Autofac;

namespace Orvanta.Kinetra.Modules.EditorShortcut;

/// <summary>Binds the scene's shortcuts.</summary>
public sealed class EditorShortcutModuleInstaller(EditorShortcutService editorShortcutService) : Module
{
    protected override void Load(ContainerBuilder builder) => builder.RegisterInstance(editorShortcutService);
}
