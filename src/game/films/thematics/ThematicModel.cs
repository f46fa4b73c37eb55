using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Stats;

namespace Orvanta.Kinetra.Modules.Thematics;

public enum eThematicState { LOCKED, UNLOCKED, UPGRADING, FILMING }

/// <summary>How far the studio has come with one theme, and which film uses it.</summary>
public sealed class ThematicModel(ThematicStaticModel staticModel)
{
    public readonly ThematicStaticModel staticModel = staticModel;
    public int level = staticModel.initialLevel;
    public eThematicState state = staticModel.initialLevel > 0 ? eThematicState.UNLOCKED : eThematicState.LOCKED;

    /// <summary>Server time at which the running upgrade began.</summary>
    public int StartTimestamp { get; private set; }

    public int CurrentFilmID { get; private set; } = FilmModel.NoFilm;

    public bool IsAssignedToFilm => CurrentFilmID != FilmModel.NoFilm;

    public void LevelUp()
    {
        level = Math.Min(level + 1, staticModel.maxLevel);
        state = eThematicState.UNLOCKED;
    }

    public void StartLevelUp(int startTime)
    {
        StartTimestamp = startTime;
        state = eThematicState.UPGRADING;
    }

    public void SetFilmID(int id) => CurrentFilmID = id;

    public float GetUpgradeCost(int level) => staticModel.upgradeCost[Math.Min(level, staticModel.maxLevel)];

    /// <summary>How much more the critics expect of a film of this genre; 1 for a genre that the theme doesn't list.</summary>
    public float GetGenreQualityMultiplier(eGenreStat genre) => FindMultiplier(staticModel.genreQualityValue, genre);

    /// <summary>How many more people want to see a film of this genre; 1 for a genre that the theme doesn't list.</summary>
    public float GetMarketSizeMultiplier(eGenreStat genre) => FindMultiplier(staticModel.genreMarketSize, genre);

    public ThematicPersistentModel GeneratePersistentModel() =>
        new() { id = staticModel.id, level = level, state = state, startTimestamp = StartTimestamp };

    /// <summary>A film in production marks its themes again when it is loaded itself.</summary>
    public void Load(ThematicPersistentModel saved)
    {
        level = Math.Clamp(saved.level, 0, staticModel.maxLevel);
        state = saved.state == eThematicState.FILMING ? eThematicState.UNLOCKED : saved.state;
        StartTimestamp = saved.startTimestamp;
    }

    float FindMultiplier(float[] multipliers, eGenreStat genre) =>
        genre != eGenreStat.UNKNOWN && Array.IndexOf(staticModel.genreNames, genre.ToString()) is >= 0 and var index
            ? multipliers[index]
            : 1;
}
