/*
 * Registers the tutorial services with Autofac. The default module adds a progress service, a
 * listener that ignores what it hears and, through the nested module, the tutorials service. The
 * game must still register an ITutorialSettingsProvider and a TutorialControllerFactory, because
 * the constructors ask for them.
 */
using Autofac;
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Tutorials;

public sealed class TutorialModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<ITutorialsService, TutorialsService>();
}

/// <summary>For a game that only brings its settings and its factory.</summary>
public sealed class DefaultTutorialGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<ITutorialProgressService, DefaultTutorialProgressService>();
        builder.BindSingle<ITutorialEventsListener, DefaultTutorialEventsListener>();
        builder.RegisterModule(new TutorialModuleInstaller());
    }
}

public sealed class DefaultTutorialEventsListener : ITutorialEventsListener
{
    public void OnTutorialStepCompleted(string tutorialId, int step) { }

    public void OnTutorialFinished(string tutorialId) { }
}
