using Autofac;
using Orvanta.Core;

namespace Orvanta.Frameworks.Achievements;

/// <summary>Binds the achievement system of a platform; a game derives from it to bring the ids of its achievements.</summary>
public abstract class DiAchievementSystemInstaller : Module
{
    /// <summary>Binds the iOS system and container instead of those for Android.</summary>
    public bool TargetsiOS { get; init; }

    protected override void Load(ContainerBuilder builder)
    {
        if (TargetsiOS)
        {
            InstalliOSystem(builder);
            InstalliOSContainer(builder);
        }
        else
        {
            InstallAndroidSystem(builder);
            InstallAndroidContainer(builder);
        }
    }

    protected abstract void InstallAndroidContainer(ContainerBuilder builder);

    protected abstract void InstalliOSContainer(ContainerBuilder builder);

    static void InstallAndroidSystem(ContainerBuilder builder) => builder.BindSingle<AndroidAchievementSystem>();

    static void InstalliOSystem(ContainerBuilder builder) => builder.BindSingle<iOSAchievementSystem>();
}
