/*
 * Registers the tutorials' services and controllers with Autofac. The services are bound as
 * singles, while the controllers are keyed by eKinetraTutorial. KinetraTutorialControllerFactory
 * looks them up by that key, so a tutorial can be created only if it has both an enum value and a
 * Bind line here.
 */
using Autofac;
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Tutorials;

/// <summary>Binds the studio's tutorials, each under its id.</summary>
public sealed class TutorialGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterModule(new TutorialModuleInstaller());
        builder.BindSingle<ITutorialSettingsProvider, TutorialSettingsProvider>();
        builder.BindSingle<ITutorialProgressService, DefaultTutorialProgressService>();
        builder.BindSingle<ITutorialEventsListener, TutorialEventsListener>();
        builder.BindSingle<TutorialHelper>();
        builder.BindSingle<KinetraAnalyticsService>();
        builder.BindSingle<TutorialControllerFactory, KinetraTutorialControllerFactory>();
        builder.BindSingle<StudioProgress>();

        Bind<Tutorial01>(eKinetraTutorial.Tutorial01);
        Bind<Tutorial02>(eKinetraTutorial.Tutorial02);
        Bind<Tutorial03>(eKinetraTutorial.Tutorial03);
        Bind<Tutorial04>(eKinetraTutorial.Tutorial04);
        Bind<Tutorial05>(eKinetraTutorial.Tutorial05);
        Bind<Tutorial06>(eKinetraTutorial.Tutorial06);
        Bind<Tutorial07>(eKinetraTutorial.Tutorial07);
        Bind<Tutorial08>(eKinetraTutorial.Tutorial08);
        Bind<Tutorial9_Investigations>(eKinetraTutorial.Tutorial09);
        Bind<Tutorial10_Marketing>(eKinetraTutorial.Tutorial10);
        Bind<Tutorial11_ContactList>(eKinetraTutorial.Tutorial11);
        Bind<Tutorial12_ThematicUpgrade>(eKinetraTutorial.Tutorial12);

        // Keyed as the base type, because the factory's index asks for TutorialController and
        // wouldn't find a controller registered only as T. Autofac itself derives the Func that
        // takes the view from this registration.
        void Bind<T>(eKinetraTutorial id) where T : TutorialController => builder.BindNew<T>().Keyed<TutorialController>(id);
    }
}
