using Autofac;

namespace Orvanta.Cameras;

/// <summary>Binds the service that leads a scene's camera; nobody else gets hold of the two components.</summary>
public class CameraModuleInstaller : Module
{
    public required CameraBounds3d WorldCamera { get; init; }

    public required CameraBounds3dZoom WorldCameraZoom { get; init; }

    protected override void Load(ContainerBuilder builder) =>
        builder.Register(_ => new CameraService(WorldCamera, WorldCameraZoom)).As<ICameraService>().SingleInstance();
}

public sealed class CameraGameInstaller : CameraModuleInstaller;
