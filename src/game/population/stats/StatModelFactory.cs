using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Stats;

public interface IStatModelFactory
{
    /// <summary>The stat of the class that fits the type; null for a type that doesn't exist.</summary>
    StatModel? Create(eStatType type, string statName, int value);
}

public sealed class StatModelFactory : IStatModelFactory
{
    public StatModel? Create(eStatType type, string statName, int value) => type switch
    {
        eStatType.UNKNOWN or eStatType.GENRE => new GenreStatModel(type, statName.ToEnumType<eGenreStat>(), value),
        eStatType.ACTOR => new ActorStatModel(type, statName.ToEnumType<eActorPerkStat>(), value),
        eStatType.DIRECTOR => new DirectorStatModel(type, statName.ToEnumType<eDirectorPerkStat>(), value),
        eStatType.BASE => new BaseStatModel(type, statName.ToEnumType<eBaseStat>(), value),
        _ => null,
    };
}
