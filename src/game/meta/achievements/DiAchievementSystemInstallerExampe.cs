/*
 * Supplies the id containers that DiAchievementSystemInstaller.Load binds next to the system of
 * the chosen platform. Each maps one name by exact match; for null or another name it returns an
 * empty string, which AchievementSystem.FindNativeId turns into null, so nothing is reported.
 */
using Autofac;
using Orvanta.Core;
using Orvanta.Frameworks.Achievements;

namespace orvanta.game.Achievements;

/// <summary>Shows how a game brings its achievements: one container of ids for each platform.</summary>
public sealed class DiAchievementSystemInstallerExampe : DiAchievementSystemInstaller
{
    protected override void InstallAndroidContainer(ContainerBuilder builder) => builder.BindSingle<AndroidAchievementsContainer>();

    protected override void InstalliOSContainer(ContainerBuilder builder) => builder.BindSingle<iOSAchievementsContainer>();
}

public sealed class AndroidAchievementsContainer : IAchievementsContainer
{
    public string GetAchivementNativeId(string? name) => name == "ACHIEVEMENT_01" ? "<Games account Achievement Code here>" : "";
}

public sealed class iOSAchievementsContainer : IAchievementsContainer
{
    public string GetAchivementNativeId(string? name) => name == "ACHIEVEMENT_01" ? "<AppStore Achievement Code here>" : "";
}
