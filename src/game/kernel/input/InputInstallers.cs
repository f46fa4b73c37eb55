/*
 * Autofac modules that each bind one interface for input or scene lookup to its implementation, so
 * that a scope can pick them singly.
 */
using Autofac;

namespace Orvanta.Core;

public sealed class SelectModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<ISelectService, SelectService>();
}

public sealed class SelectGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder) =>
        builder.BindSingle<ISelectServiceEventsListener, SelectServiceEventsListener>();
}

/// <summary>
/// InputService takes an ISelectService in its constructor, so that needs a binding too, such as
/// SelectModuleInstaller's.
/// </summary>
public sealed class InputModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<IInputService, InputService>();
}

public sealed class SceneFinderModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<ISceneFinderService, SceneFinderService>();
}
