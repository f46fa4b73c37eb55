using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.Modules.Films;

/// <summary>A film that the studio makes.</summary>
public sealed class FilmController(FilmModel model)
{
    public FilmModel model { get; } = model;

    public int ID => model.id;

    public bool IsRecording => model.state == eFilmState.RECORDING;

    public KinetraZoneController? Local => model.local;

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

    public eFilmState state { get; set; }

    /// <summary>The film set.</summary>
    public KinetraZoneController? local { get; set; }
}
