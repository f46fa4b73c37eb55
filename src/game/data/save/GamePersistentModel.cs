using Orvanta.Currency;
using Orvanta.Kinetra.Modules.Cities;
using Orvanta.Saves;

namespace Orvanta.Kinetra.Game;

/// <summary>All that a player has reached with their studio: one block for each feature.</summary>
public sealed class GamePersistentModel : GamePersistentModelBase
{
    public const int GAME_INIT_TIME = 1200;

    /// <summary>0 is no save of today's kind: a new one, or one that an old game wrote.</summary>
    public int version;

    /// <summary>Time of day in the city: hours times 100, plus minutes.</summary>
    public int gameTime = GAME_INIT_TIME;

    /// <summary>The city that opens at the start.</summary>
    public int currentCityLevel = 1;

    public Dictionary<int, KinetraCityPersistentModel> cities = [];
    public Dictionary<string, CurrencySaveModel> currencies = [];
    public StatisticsSaveModel statistics = new();
}
