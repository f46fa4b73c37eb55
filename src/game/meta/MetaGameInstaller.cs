using Autofac;
using Autofac.Core;
using orvanta.game.Achievements;
using Orvanta.Core.Gachas;
using Orvanta.Frameworks.Clans;
using Orvanta.Frameworks.CombatLog.Installers;
using Orvanta.Game.Installers;

namespace Orvanta.Core;

/// <summary>General frameworks that the game carries beside the studio. They live in the root scope, as their data do.</summary>
public sealed class MetaGameInstaller : Module
{
    static IModule[] Frameworks =>
    [
        new DIItemInstaller(),
        new DIInventoryServiceInstaller(),
        new DICharacterInstaller(),
        new DIChestInstaller(),
        new DIGachaInstaller(),
        new DISeasonsInstaller(),
        new DiCombatLogInstaller(),
        new DIInboxSystemInstaller(),
        new DiClanSystemInstaller(),
        new DIFriendSystemInstaller(),
        new DiAchievementSystemInstallerExampe(),
    ];

    protected override void Load(ContainerBuilder builder)
    {
        foreach (var framework in Frameworks)
            builder.RegisterModule(framework);
    }
}
