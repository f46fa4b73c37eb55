using orvanta.buildings;

namespace Orvanta.Core.Game.Base.Model.Quests;

/// <summary>Measures the goals of <see cref="QuestsSystem"/> on what the shared frameworks hold.</summary>
public sealed class QuestGoals(
    UserController user,
    IStatisticsProvider statistics,
    IGameStaticModel staticModel,
    IWarehouse<Arena> arenas,
    IWarehouse<Progress> progress,
    IWarehouse<Building> buildings,
    IWarehouse<Character> characters,
    IWarehouse<Item> items)
{
    /// <summary>Null for a type that has no number, and for a progress record that is missing.</summary>
    public int? Measure(string checkType, string parameter) => checkType switch
    {
        "CHECK_RESOURCE_AMOUNT" => user.GetResourceAmount(parameter),
        "CHECK_RESOURCE_COLLECTION_AMOUNT" => progress.Find(parameter + "_COLLECTED")?.Data.currentLevel,
        "CHECK_PROGRESS_AMOUNT" => progress.Find(parameter)?.Data.currentLevel,
        "CHECK_BUILDING_LEVEL" => Highest(from building in buildings where building.Template.id == parameter select building.Data.level),
        "CHECK_CHARACTER_LEVEL" => Highest(from character in characters where character.Template.id == parameter select character.Level),
        "CHECK_ITEM_QUANTITY" => items.Count(item => item.Template.id == parameter),
        "CHECK_ARENA_LEVEL" => Math.Max(0, staticModel.Arenas.ToList().FindLastIndex(IsPlayersArena)),
        "CHECK_STATISTIC" => statistics.GetProgressValue(parameter, 0),
        _ => null,
    };

    /// <summary>Levels are kept from 0 and shown from 1.</summary>
    static int Highest(IEnumerable<int> levels) => levels.DefaultIfEmpty(-1).Max() + 1;

    bool IsPlayersArena(string id) => arenas.Find(id) is { } arena && arena.MinElo <= user.GetElo() && user.GetElo() < arena.MaxElo;
}
