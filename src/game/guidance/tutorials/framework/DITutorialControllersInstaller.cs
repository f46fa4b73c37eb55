using Autofac;

namespace Orvanta.Core.Tutorials;

/// <summary>Binds the tutorials of a scene, each under the id of its progress.</summary>
public sealed class DITutorialControllersInstaller(params TutorialController[] tutorials) : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        foreach (var tutorial in tutorials)
            builder.RegisterInstance(tutorial).Keyed<TutorialController>(tutorial.progressId);
    }
}
