using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.Modules.Films;

/// <summary>A film that the studio makes.</summary>
public sealed class FilmController(FilmModel model)
{
    public FilmModel model { get; } = model;

    public int ID => model.id;

    public string Name => model.name;

    public eGenreStat Genre => model.genre;

    public eThematicType MainThematic => model.mainThematic;

    public bool IsRecording => model.state == eFilmState.RECORDING;

    public KinetraZoneController? Local => model.local;

    public FilmResourcesSubController Resources { get; } = new();

    public float ProductionProgress => Resources.ProductionProgress;

    /// <summary>Seconds until everything is shot.</summary>
    public int RemainingRecordingTime { get; set; }

    public bool HasAnyActiveMarketingCampaign { get; set; }

    /// <summary>Whether somebody of the cast is before the camera right now.</summary>
    public bool IsAnyActorActing { get; set; }

    /// <summary>A film never goes back to an earlier state.</summary>
    public void SetState(eFilmState state)
    {
        if (state > model.state)
            model.state = state;
    }
}

public sealed class FilmModel(int id)
{
    public int id { get; } = id;

    public string name { get; set; } = "";

    public eFilmState state { get; set; }

    public eGenreStat genre { get; set; }

    public eThematicType mainThematic { get; set; }

    /// <summary>The film set.</summary>
    public KinetraZoneController? local { get; set; }
}
