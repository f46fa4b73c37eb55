/*
 * Gives each of these model types a store of its own that adds nothing to DataWarehouse. Their
 * Resolve is the inherited one, which returns true at once, so a registered model waits in
 * FailedElements only until the next resolving pass. A type whose models begin to point at others
 * needs an override.
 */
using orvanta.buildings;
using Orvanta.Core.Game.Base.Model.Quests;
using Orvanta.Core.Game.Base.Model.Seasons;
using Orvanta.Core.InApp;
using Orvanta.Frameworks.Clans;
using Orvanta.Frameworks.CombatLog.Model;

namespace Orvanta.Core;

// Models that point at no others.

public sealed class ArenasWarehouse(EngineLog log) : DataWarehouse<Arena>(log);

public sealed class BuildingWarehouse(EngineLog log) : DataWarehouse<Building>(log);

public sealed class ChestWarehouse(EngineLog log) : DataWarehouse<ChestModel>(log);

public sealed class ClanWarehouse(EngineLog log) : DataWarehouse<IClan>(log);

public sealed class CombatLogEntryWarehouse(EngineLog log) : DataWarehouse<ICombatLogEntry>(log);

public sealed class IncrementalSalesWarehouse(EngineLog log) : DataWarehouse<IIncrementalSale>(log);

public sealed class InventoryWarehouse(EngineLog log) : DataWarehouse<Inventory>(log);

public sealed class ItemWarehouse(EngineLog log) : DataWarehouse<Item>(log);

public sealed class ProgressWarehouse(EngineLog log) : DataWarehouse<Progress>(log);

/// <summary>
/// QuestsGroupsWarehouse looks its quests up by id in a quest warehouse, so a group stays
/// incomplete until they are registered.
/// </summary>
public sealed class QuestsWarehouse(EngineLog log) : DataWarehouse<Quest>(log);

public sealed class SeasonRewardsWarehouse(EngineLog log) : DataWarehouse<ISeasonReward>(log);

public sealed class StatisticsWarehouse(EngineLog log) : DataWarehouse<Statistic>(log);
