using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.Modules.Films;

/// <summary>What has been decided about a film, and how far it is.</summary>
/// <param name="id">Good until the game is closed; a loaded film gets a new one.</param>
public sealed class FilmModel(int id)
{
    public const int NoFilm = -1;

    public int id { get; } = id;

    public string name { get; set; } = "";

    /// <summary>What campaigns and luck have brought, without the studio's bonuses.</summary>
    public int hype { get; set; }

    public eFilmState state { get; set; }

    public eGenreStat genre { get; set; }

    public eThematicType mainThematic { get; set; }

    /// <summary><see cref="eThematicType.UNKNOWN"/> for none.</summary>
    public eThematicType subThematic { get; set; }

    /// <summary>The film set.</summary>
    public LocalZoneController? local { get; set; }

    public MovieWorkerController? director { get; set; }

    /// <summary>One place for each role, the filled ones first. A film in production has no empty ones.</summary>
    public List<MovieWorkerController?> actors { get; set; } = [];

    /// <summary>Fixed when production starts.</summary>
    public float filmTotalProductionCost { get; set; }

    /// <summary>Server time.</summary>
    public int productionStartedTimestamp { get; set; }
}
