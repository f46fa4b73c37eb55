using Autofac;

namespace Orvanta.Core;

/// <summary>Puts a new task service into the scene for each service that asks for one.</summary>
public sealed class TaskServiceInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.Register(context =>
    {
        var made = new TaskService();
        context.Resolve<Scene>().Add(new SceneObject(nameof(TaskService)) { made });
        return made;
    }).As<ITaskService>();
}
