/*
 * Registers the combat log's warehouse and system through BindSingle, and its entries under
 * ICombatLogEntry, so callers resolve the interface, not the class.
 */
using Autofac;
using Orvanta.Core;
using Orvanta.Frameworks.CombatLog.Model;
using Orvanta.Frameworks.CombatLog.Systems;

namespace Orvanta.Frameworks.CombatLog.Installers;

public sealed class DiCombatLogInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<CombatLogEntryWarehouse>();
        builder.BindNew<CombatLogEntry>().As<ICombatLogEntry>();
        builder.BindSingle<CombatLogSystem>();
    }
}
