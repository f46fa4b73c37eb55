using Autofac;
using Orvanta.Core;
using Orvanta.StateMachines;

namespace Orvanta;

/// <summary>Binds what dialogs need in a scene without a city.</summary>
public sealed class TestDialogInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterModule<SelectModuleInstaller>();
        builder.BindSingle<ISelectServiceEventsListener, FakeSelectListener>();
        builder.BindNew<SubFSMLoader>();
    }

    /// <summary>There is nothing to select.</summary>
    public sealed class FakeSelectListener : ISelectServiceEventsListener
    {
        public void OnSceneObjectSelected(SceneObject sceneObject) { }
    }
}
